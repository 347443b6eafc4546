/*
 * Keeps each game in a folder named by its id, which changes between the document folder and the
 * purgeable cache as its priority changes. A download fills a separate folder under
 * `arrivingGames`, which moves to the document folder once each listed file is written. Looking up
 * a game tries the document folder first, then the cache, and remembers the id in `lastOpened`,
 * which the priority methods check before they move anything.
 */
import { Directory, File, Paths } from 'expo-file-system';
import { BuildConfig, withScheme } from '#/shared/buildConfig';
import { fetchFile, fetchText } from './fetchFile';
import { ENTRY_PAGE, forDevice, isText, placeOf } from './placeOnDevice';
import type { GameStorage } from './types';

const SERVER = withScheme(BuildConfig.API_ROOT.split(',')[0]!);

/**
 * The id becomes part of a path that gets deleted and moved, so other characters throw: `../x`
 * fails at its first dot.
 */
const folderIn = (root: Directory, name: string, gameId: string) => {
  if (!/^[\w-]+$/.test(gameId)) throw new Error('This is no id of a game.');
  return new Directory(root, name, gameId);
};
/** The system may purge the cache folder to free space, but never the document folder. */
const kept = (gameId: string) => folderIn(Paths.document, 'games', gameId);
const cached = (gameId: string) => folderIn(Paths.cache, 'games', gameId);
const arriving = (gameId: string) => folderIn(Paths.cache, 'arrivingGames', gameId);

const remove = (folder: Directory) => {
  if (folder.exists) folder.delete();
};
/**
 * A missing source returns before the target is removed, so setting the same priority twice keeps
 * the existing copy.
 */
const move = (from: Directory, to: Directory) => {
  if (!from.exists) return;
  remove(to);
  to.parentDirectory.create({ intermediates: true, idempotent: true });
  from.moveSync(to.parentDirectory);
};

/** The game opened last. Its folder is never moved, since a page may be running from it. */
let lastOpened: string | undefined;

const hasBundledGames = () => {
  try {
    return new Directory(Paths.bundle, 'preBundledGameFiles').exists;
  } catch {
    return false;
  }
};

export const gameStorage: GameStorage = {
  get packageFolder() {
    if (!hasBundledGames()) return undefined;
    return Paths.bundle.uri.replace(/^asset:\/*/, 'file:///android_asset/').replace(/\/$/, '');
  },

  /** Downloads to a temporary folder and moves it when complete, so that an interruption leaves no partial game. */
  async downloadResource(gameId, onProgress) {
    const folder = arriving(gameId);
    remove(folder);
    const names = JSON.parse(await fetchText(`${SERVER}/games/files/${gameId}`)) as string[];
    for (const [at, name] of names.entries()) {
      const file = new File(folder, placeOf(name, names));
      const content = isText(name, names)
        ? forDevice(await fetchText(SERVER + name), name, names, SERVER)
        : await fetchFile(SERVER + name);
      file.create({ intermediates: true, overwrite: true });
      file.write(content);
      onProgress((at + 1) / names.length);
    }
    // The cached copy goes only now, so a failed download leaves it usable.
    remove(cached(gameId));
    move(folder, kept(gameId));
  },

  async getPathIsAvailable(gameId) {
    lastOpened = gameId;
    return [kept, cached].map((folderOf) => new File(folderOf(gameId), ENTRY_PAGE)).find((page) => page.exists)?.uri;
  },
  async setHighPreservationPriority(gameId) {
    if (gameId !== lastOpened) move(cached(gameId), kept(gameId));
  },
  async setLowPreservationPriority(gameId) {
    if (gameId !== lastOpened) move(kept(gameId), cached(gameId));
  },
};
