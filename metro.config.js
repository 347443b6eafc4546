const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { writeBuildConfig, writePreloadList, editionFiles } = require('./config/edition');

writeBuildConfig();
writePreloadList();
const config = getDefaultConfig(__dirname);

/** `npm run gallery` and `npm run bench` build another entry point instead of the app. */
const { GALLERY, SHELL_ONLY } = process.env;
const main = (GALLERY && './tools/gallery/main') || (SHELL_ONLY && './tools/bench/shell/main') || './src/app/main';
const placeOf = (name) => (name === './src/app/main' ? main : name);

/** The browser's `Animated` loads two list components with all their code, though the app animates no list. */
const isAnimatedList = (name, platform) =>
  platform === 'web' && /^\.\/components\/Animated(Flat|Section)List$/.test(name);

const candidates = (name) => {
  if (name.startsWith('#/')) return [path.join(__dirname, 'src', name.slice('#/'.length))];
  return name.startsWith('@edition/') ? editionFiles(name.slice('@edition/'.length)) : [name];
};

/** `#/...` resolves to a file of `src/`, `@edition/...` to the chosen edition's file, else the common one. */
config.resolver.resolveRequest = (context, asked, platform) => {
  if (isAnimatedList(asked, platform)) return { type: 'empty' };
  const [first, last = first] = candidates(placeOf(asked));
  try {
    return context.resolveRequest(context, first, platform);
  } catch {
    return context.resolveRequest(context, last, platform);
  }
};

/** While developing, a picture's name is part of a query: one with an `&` in it would be cut off there. */
const wholeName = (url) =>
  url.replace(/(?<=[?&]unstable_path=)[^?]+\.\w+(?=\?|$)/, (file) => file.replaceAll('&', '%26'));
const { rewriteRequestUrl } = config.server;
config.server.rewriteRequestUrl = (url) => rewriteRequestUrl(wholeName(url));
module.exports = config;
