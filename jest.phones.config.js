const { moduleNameMapper: webMapper } = require('./jest.config');

const { '^react-native$': _web, ...moduleNameMapper } = webMapper;

/** Libraries that ship their sources, which Babel must compile. */
const COMPILED =
  'react-native|@react-native|expo|@expo|@react-navigation|standard-navigation|@reduxjs|immer|react-redux|react-error-boundary';

const project = (os) => ({
  preset: `jest-expo/${os}`,
  roots: ['<rootDir>/phone'],
  testEnvironment: '<rootDir>/config/phoneTestEnvironment.js',
  moduleNameMapper,
  setupFiles: [
    '<rootDir>/phone/support/natives.ts',
    '<rootDir>/node_modules/@react-native-google-signin/google-signin/jest/build/jest/setup.js',
  ],
  transformIgnorePatterns: [`/node_modules/(?!(${COMPILED}))`, '/node_modules/@react-native/babel-preset/'],
});

/** Journeys through the native-side code, with the iOS and the Android preset. */
module.exports = { projects: ['ios', 'android'].map(project), testTimeout: 240_000 };
