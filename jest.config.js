const { editionFiles, writeBuildConfig, writePreloadList } = require('./config/edition');

writeBuildConfig();
writePreloadList();
module.exports = {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/src', '<rootDir>/backend'],
  // The longest tests need most of Jest's own 5 s on a fast machine.
  testTimeout: 30_000,
  testEnvironment: '<rootDir>/config/testEnvironment.js',
  setupFilesAfterEnv: ['<rootDir>/src/app/testWiring.ts'],
  moduleNameMapper: {
    // The preset's own mapping applies too late: libraries would get the native code.
    '^react-native$': 'react-native-web',
    '^#/(.*)$': '<rootDir>/src/$1',
    '^@edition/buildConfig$': editionFiles('buildConfig'),
    '^@edition/preloadList$': editionFiles('preloadList'),
    '^@edition/(.*)$': editionFiles('$1'),
  },
};
