const { editionFiles, writeBuildTexts } = require('./config/edition');

writeBuildTexts();
module.exports = {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/src', '<rootDir>/backend'],
  testEnvironment: '<rootDir>/config/testEnvironment.js',
  moduleNameMapper: {
    // The preset's own line comes too late: libraries would get the phones' code.
    '^react-native$': 'react-native-web',
    '^@edition/buildTexts$': editionFiles('buildTexts'),
    '^@edition/(.*)$': editionFiles('$1'),
  },
};
