const { getDefaultConfig } = require('expo/metro-config');
const { writeBuildTexts, writePreloadList, editionFiles } = require('./config/edition');

writeBuildTexts();
writePreloadList();
const config = getDefaultConfig(__dirname);

/** `npm run gallery` builds the gallery in the app's place. */
const placeOf = (name) => (process.env.GALLERY && name === './src/app/main' ? './tools/gallery/main' : name);

/** `@edition/...` is the chosen edition's file, else the common one. */
config.resolver.resolveRequest = (context, asked, platform) => {
  const name = placeOf(asked);
  const [first, last = first] = name.startsWith('@edition/') ? editionFiles(name.slice('@edition/'.length)) : [name];
  try {
    return context.resolveRequest(context, first, platform);
  } catch {
    return context.resolveRequest(context, last, platform);
  }
};
module.exports = config;
