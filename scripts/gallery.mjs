/*
 * Exports one browser build per edition, then serves them together from a single Fastify server.
 * The root gives the gallery's own page, `/lists` tells which editions and entries there are, and
 * each edition's name leads to its build.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { editions as known } from '../config/edition.js';
import { installMissing } from './steps/install.mjs';
import { giveUp, run } from './steps/run.mjs';

// Serves the component gallery for the named editions, or for all: npm run gallery -- kez vo
const { HOST = '127.0.0.1', PORT = '4100' } = process.env;
const editions = process.argv.length > 2 ? process.argv.slice(2) : known;
const unknown = editions.find((edition) => !known.includes(edition));
if (unknown) giveUp(`There is no edition "${unknown}"; there are ${known.join(', ')}.`);

await installMissing();
/**
 * Loaded only now, because static imports are resolved before any code runs, and so before
 * `installMissing` could have put these packages in place.
 */
const { default: fastifyStatic } = await import('@fastify/static');
const { default: fastify } = await import('fastify');
for (const edition of editions) {
  console.log(`Building the gallery of edition "${edition}".`);
  const { code, output } = await run(`expo export -p web --output-dir dist/gallery/${edition}`, {
    quiet: true,
    env: { EDITION: edition, GALLERY: 'yes' },
  });
  if (code) giveUp(`${output}\nThe gallery could not be built; the reason is above.`);
}

/**
 * An entry is known by its file name without the ending: `Button.tsx` becomes `Button`.
 */
const entries = readdirSync('tools/gallery/entries').map((file) => file.replace(/\.tsx$/, ''));
const page = readFileSync('tools/gallery/index.html');

const server = fastify();
// File names contain a content hash, so all editions can be served from the same root.
await server.register(fastifyStatic, {
  root: editions.map((edition) => `${process.cwd()}/dist/gallery/${edition}`),
  index: false,
});
server.get('/', (_request, reply) => reply.type('text/html').send(page));
server.get('/lists', () => ({ editions, entries }));
server.get('/page-settings.js', (_request, reply) => reply.type('text/javascript').send(''));
for (const edition of editions) {
  // Read once at the start, so a page that is built again later shows only after a restart. With
  // `index: false` above, these routes are what serves the editions' pages.
  const html = readFileSync(`dist/gallery/${edition}/index.html`);
  server.get(`/${edition}`, (_request, reply) => reply.type('text/html').send(html));
}
try {
  console.log(`The gallery is open at ${await server.listen({ host: HOST, port: Number(PORT) })}`);
} catch {
  giveUp(`Port ${PORT} can't be used. Choose another: PORT=4101 npm run gallery`);
}
