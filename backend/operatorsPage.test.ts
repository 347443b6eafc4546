/** @jest-environment node */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { Endpoints } from '#/shared/endpoints';
import { openBackend } from './backend';
import type { Router } from './router';
import { makeServer, ROUTES } from './server';
import { testGuest } from './testGuest';

/** The page that tells an operator what a server of their own must answer. */
const page = readFileSync(path.join(__dirname, '../docs/your-own-back-end.md'), 'utf8');

/**
 * Endpoints may be written with or without a leading slash, so one is ensured before comparing.
 * Matching the start also accepts routes that go on with parameters.
 */
const isAsked = (url: string) => Object.values(Endpoints).some((start) => url.startsWith(start.replace(/^\/?/, '/')));

/** The app's calls that a file of routes answers: "GET /v2/getUrls". */
const callsOf = (register: (router: Router) => void) => {
  const calls: string[] = [];
  const on = (method: string) => (url: string) =>
    isAsked(url) && calls.push(`\`${method} ${url.replace(/\(.*\)/, '')}\``);
  const methods = { get: on('GET'), post: on('POST'), delete: on('DELETE') };
  register({ backend: openBackend({}), page: () => {}, anyone: methods, service: methods, signedIn: methods } as never);
  return calls;
};

test('the page lists every call by the file that answers it', () => {
  const lines = readdirSync(path.join(__dirname, 'routes')).flatMap((file) => {
    if (file.endsWith('.test.ts')) return [];
    const members = Object.values(require(`./routes/${file}`) as object) as (typeof ROUTES)[number][];
    // Exports that are not in ROUTES, such as helpers, are not called.
    const calls = members.filter((member) => ROUTES.includes(member)).flatMap(callsOf);
    return calls.length ? [`- \`${file}\`: ${calls.join(', ')}`] : [];
  });
  // Order counts too: the page must list files as the folder does, and calls in the order of their
  // registration.
  expect(page.split('\n').filter((line) => /^- `\w+\.ts`/.test(line))).toEqual(lines);
});

test('the example of a reply has the form of a real one', async () => {
  const server = await makeServer();
  const { ask } = await testGuest(server);
  const [, method, url] = /answer to `(\w+) (\S+)`/.exec(page)!;
  const [, example] = /```json\n(.*?)```/s.exec(page)!;
  expect(method).toBe('GET');
  // The example is compared by value, so a changed default in the reply requires a change of the
  // page.
  expect((await ask(url!)).body).toEqual(JSON.parse(example!));
  await server.close();
});
