/** A game's files as paths on the server, its entry page first. */
type Names = readonly string[];

/** Saved at the root of the game's folder: the web view may read only the page's folder and those below it. */
export const ENTRY_PAGE = 'index.html';

const PLAIN_PATH = /^(\/[\w@-][\w@.-]*)+$/;
/** Matches a path on the game's server, in quotes or in `url(...)`. */
const ADDRESS = /(["'`(])(\/(?:games|cdn)\/[\w@./-]*)/g;

/** A file's path within the game's folder. The list is untrusted, so a path that could escape the folder throws. */
export const placeOf = (name: string, names: Names) => {
  if (!PLAIN_PATH.test(name)) throw new Error('A game lists a file that cannot lie in its folder.');
  return name === names[0] ? ENTRY_PAGE : name.slice(1);
};

export const isText = (name: string, names: Names) => name === names[0] || /\.(js|css)$/.test(name);

/**
 * Rewrites the URLs in a page, script or style sheet for use on the device. Those of downloaded files become relative,
 * since the folder may be moved; all others (spins, sounds) point to the server.
 */
export const forDevice = (text: string, name: string, names: Names, server: string) => {
  // URLs in a style sheet are relative to the sheet, those in a script to the page.
  const toTop = name.endsWith('.css') ? '../'.repeat(placeOf(name, names).split('/').length - 1) : './';
  const isDownloaded = (address: string) => names.some((listed) => `${listed}/`.startsWith(`${address}/`));
  return text.replace(
    ADDRESS,
    (_all, quote: string, address: string) =>
      quote + (isDownloaded(address) ? toTop + address.slice(1) : server + address),
  );
};
