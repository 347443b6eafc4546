// Compiles with Expo's preset, adding the local import plugin under test.
module.exports = { presets: ['babel-preset-expo'], env: { test: { plugins: ['./config/importsAsRequires'] } } };
