const { editionFiles, writeBuildTexts, writePreloadList } = require('./config/edition');

writeBuildTexts();
writePreloadList();
module.exports = {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/src', '<rootDir>/backend'],
  testEnvironment: '<rootDir>/config/testEnvironment.js',
  setupFilesAfterEnv: ['<rootDir>/src/app/testWiring.ts'],
  // A worker left to grow takes longer to free its memory than the half second that Jest waits for its end.
  workerIdleMemoryLimit: '300MB',
  moduleNameMapper: {
    // The preset's own line comes too late: libraries would get the phones' code.
    '^react-native$': 'react-native-web',
    '^@edition/buildTexts$': editionFiles('buildTexts'),
    '^@edition/preloadList$': editionFiles('preloadList'),
    '^@edition/(.*)$': editionFiles('$1'),
  },
};
