/*
 * Lists what the app has to fetch to keep a game on the phone: its page, the shared script and
 * style sheet, and the pictures of its theme, its art and the common folder.
 */
import { readdir } from 'node:fs/promises';
import path from 'node:path';
import type { FastifyInstance } from 'fastify';
import { findGame, type Game } from '../games';
import { lookOf } from '../games/looks';
import { IMAGES, IMAGES_PATH, PICTURE_FOLDERS } from '../pictures';
import { Refusal } from '../refusal';
import { GAMES_PATH, gamePageOf } from './gamePages';

const SLOTS = '/games/slots';

const picturesIn = async (folder: string) => {
  const root = path.join(PICTURE_FOLDERS.at(-1)!, IMAGES, SLOTS, folder);
  // Entries carry a bare name, so the path below the root is rebuilt from parentPath: a/b.png in
  // "common" ends in /games/slots/common/a/b.png. A missing folder makes this reject, and the
  // whole request with it.
  const entries = await readdir(root, { recursive: true, withFileTypes: true });
  return entries
    .filter((entry) => entry.isFile())
    .map(({ parentPath, name }) => `${SLOTS}/${folder}/${path.relative(root, path.join(parentPath, name))}`)
    .map((name) => IMAGES_PATH + name.replaceAll(path.sep, '/'));
};

const filesOf = async (game: Game) => {
  const { art, theme } = lookOf(game);
  const pictures = await Promise.all([theme, `games/${art}`, 'common'].map(picturesIn));
  return [gamePageOf(game), `${GAMES_PATH}/game.js`, `${GAMES_PATH}/game.css`, ...pictures.flat()];
};

/** The files that the app downloads for an on-demand game. */
export const serveGameFiles = (server: FastifyInstance) => {
  server.get<{ Params: { id: string } }>(`${GAMES_PATH}/files/:id`, async ({ params }) => {
    const game = findGame(params.id);
    // Games that are not on demand get the same 404 as unknown ids.
    if (!game?.isDownloaded) throw new Refusal('There is no such game.', 404);
    return filesOf(game);
  });
};
