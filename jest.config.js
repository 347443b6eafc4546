const { editionFiles, writeBuildTexts, writePreloadList } = require('./config/edition');

writeBuildTexts();
writePreloadList();
module.exports = {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/src', '<rootDir>/backend'],
  testEnvironment: '<rootDir>/config/testEnvironment.js',
  setupFilesAfterEnv: ['<rootDir>/src/app/testWiring.ts'],
  moduleNameMapper: {
    // The preset's own mapping applies too late: libraries would get the native code.
    '^react-native$': 'react-native-web',
    '^#/(.*)$': '<rootDir>/src/$1',
    '^@edition/buildTexts$': editionFiles('buildTexts'),
    '^@edition/preloadList$': editionFiles('preloadList'),
    '^@edition/(.*)$': editionFiles('$1'),
  },
};
