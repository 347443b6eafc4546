const { getDefaultConfig } = require('expo/metro-config');
const { writeBuildTexts, editionFiles } = require('./config/edition');

writeBuildTexts();
const config = getDefaultConfig(__dirname);

/** `@edition/...` is the chosen edition's file, else the common one. */
config.resolver.resolveRequest = (context, name, platform) => {
  const [first, last = first] = name.startsWith('@edition/') ? editionFiles(name.slice('@edition/'.length)) : [name];
  try {
    return context.resolveRequest(context, first, platform);
  } catch {
    return context.resolveRequest(context, last, platform);
  }
};
module.exports = config;
