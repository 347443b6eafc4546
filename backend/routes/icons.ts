import type { FastifyInstance } from 'fastify';
import { findGame } from '../games';
import { findPicture, IMAGES, IMAGES_PATH } from '../pictures';

const FOLDER = '/games/1x1';

/** The app asks for a game's icon by the game's id; the files are named after what they show. */
export const serveIcons = (server: FastifyInstance) => {
  server.get<{ Params: { id: string } }>(`${IMAGES_PATH}${FOLDER}/:id(^[\\w-]+).png`, (request, reply) => {
    const names = [request.params.id, findGame(request.params.id)?.icon];
    const found = findPicture(names.flatMap((name) => (name ? [`${IMAGES}${FOLDER}/${name}.png`] : [])));
    return found ? reply.header('cache-control', 'no-cache').sendFile(found.name, found.folder) : reply.callNotFound();
  });
};
