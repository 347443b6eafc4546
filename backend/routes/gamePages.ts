import { readFile } from 'node:fs/promises';
import path from 'node:path';
import files from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { findGame, type Game } from '../games';
import { lookOf } from '../games/looks';
import { IMAGES_PATH } from '../pictures';
import { Refusal } from '../refusal';

export const GAMES_PATH = '/games';
export const gamePageOf = ({ id }: Game) => `${GAMES_PATH}/play/${id}`;

const PAGE = path.join(__dirname, '../games/page');

/** Bundled on each request, which takes a few milliseconds, so that source changes show at once. */
const built = async (entry: string) => {
  const { build } = await import('esbuild');
  const { outputFiles } = await build({
    entryPoints: [path.join(PAGE, entry)],
    bundle: true,
    write: false,
    // Keeps its variables out of the page's global scope, where they could clash.
    format: 'iife',
    target: ['chrome110', 'safari16.4'],
    external: ['/games/*', '/cdn/*'],
  });
  return outputFiles[0]!.text;
};

const escaped = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** A game's HTML page, with its name and pictures. It fetches the player's data later. */
const pageOf = async (game: Game) => {
  const { art, theme, tint } = lookOf(game);
  const values: Record<string, string> = {
    name: game.name,
    provider: game.provider,
    pictures: `${IMAGES_PATH}/games/slots`,
    art,
    theme,
    tint: `${tint}deg`,
  };
  const html = await readFile(path.join(PAGE, 'page.html'), 'utf8');
  return html.replace(/\{\{(\w+)\}\}/g, (_all, name: string) => escaped(values[name]!));
};

/** The demo games' pages, with their sounds, fonts and pictures. */
export const serveGames = async (server: FastifyInstance) => {
  server.get<{ Params: { id: string } }>(`${GAMES_PATH}/play/:id`, async ({ params }, reply) => {
    const game = findGame(params.id);
    if (!game) throw new Refusal('There is no such game.', 404);
    return reply
      .type('text/html; charset=utf-8')
      .header('cache-control', 'no-cache')
      .send(await pageOf(game));
  });
  for (const [name, entry, type] of [
    ['game.js', 'main.ts', 'text/javascript'],
    ['netent.js', 'netEntInclusion.ts', 'text/javascript'],
    ['game.css', 'page.css', 'text/css'],
  ] as const)
    server.get(`${GAMES_PATH}/${name}`, async (_request, reply) =>
      reply
        .type(`${type}; charset=utf-8`)
        .header('cache-control', 'no-cache')
        .send(await built(entry)),
    );

  const folders = {
    sounds: path.join(__dirname, '../sounds'),
    letters: path.dirname(require.resolve('@expo-google-fonts/poppins/800ExtraBold/Poppins_800ExtraBold.ttf')),
  };
  for (const [name, root] of Object.entries(folders))
    await server.register(files, { root, prefix: `${GAMES_PATH}/${name}/`, decorateReply: false, maxAge: '1h' });
};
