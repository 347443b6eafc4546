const { editionFiles, writeBuildTexts, writePreloadList } = require('./config/edition');

writeBuildTexts();
writePreloadList();
module.exports = {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/src', '<rootDir>/backend'],
  testEnvironment: '<rootDir>/config/testEnvironment.js',
  setupFilesAfterEnv: ['<rootDir>/src/app/testWiring.ts'],
  // Each test file leaves its modules behind in its worker.
  workerIdleMemoryLimit: '700MB',
  moduleNameMapper: {
    // The preset's own line comes too late: libraries would get the phones' code.
    '^react-native$': 'react-native-web',
    '^@edition/buildTexts$': editionFiles('buildTexts'),
    '^@edition/preloadList$': editionFiles('preloadList'),
    '^@edition/(.*)$': editionFiles('$1'),
  },
};
