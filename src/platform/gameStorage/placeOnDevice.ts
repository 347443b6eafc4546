/** A game's files are listed by their addresses on the server, its page first. */
type Names = readonly string[];

/** At the top of the game's folder: the web view may read only what lies beside and below the page. */
export const ENTRY_PAGE = 'index.html';

const PLAIN_PATH = /^(\/[\w@-][\w@.-]*)+$/;
/** An address of the game's server, in quotes or in `url(...)`. */
const ADDRESS = /(["'`(])(\/(?:games|cdn)\/[\w@./-]*)/g;

/** Where a file lies in the game's folder. The list comes from outside, and must not lead out of that folder. */
export const placeOf = (name: string, names: Names) => {
  if (!PLAIN_PATH.test(name)) throw new Error('A game lists a file that cannot lie in its folder.');
  return name === names[0] ? ENTRY_PAGE : name.slice(1);
};

export const isText = (name: string, names: Names) => name === names[0] || /\.(js|css)$/.test(name);

/**
 * A page, script or style sheet for use on the device. Addresses of what was downloaded become relative, since the folder
 * may be moved; all others (spins, sounds) get the server's address.
 */
export const forDevice = (text: string, name: string, names: Names, server: string) => {
  // A style sheet's addresses count from the sheet, a script's from the page.
  const toTop = name.endsWith('.css') ? '../'.repeat(placeOf(name, names).split('/').length - 1) : './';
  const isDownloaded = (address: string) => names.some((listed) => `${listed}/`.startsWith(`${address}/`));
  return text.replace(
    ADDRESS,
    (_all, quote: string, address: string) =>
      quote + (isDownloaded(address) ? toTop + address.slice(1) : server + address),
  );
};
