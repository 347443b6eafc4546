/** @jest-environment node */
import fs, { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { Endpoints } from '#/shared/endpoints';
import { SIGN_ON } from './routes/signOn';
import { makeServer } from './server';
import { StartProblem } from './startProblem';
import { testGuest } from './testGuest';

/**
 * Each test has its own folder, so that spoiled files and links don't reach the next test.
 */
let data: string;
beforeEach(() => {
  data = mkdtempSync(path.join(tmpdir(), 'players-'));
});
afterEach(() => rmSync(data, { recursive: true }));

test('players, their sessions, mails and settings survive a stop without a goodbye', async () => {
  const before = await makeServer({ data });
  const { sessionId, playerId } = await testGuest(before);
  await before.inject({ method: 'PATCH', url: `/console/api/players/${playerId}`, payload: { coins: 77 } });
  await before.inject({ method: 'PUT', url: '/console/api/settings', payload: { facebookAppId: '5' } });

  // The first server was not closed, so the second one knows just what had reached the disk by
  // then.
  const after = await makeServer({ data });
  const reply = await after.inject({ url: '/v2/getplayerprofile/', headers: { authentication: sessionId } });
  // The session of the first server opens the profile, which shows in one reply that session,
  // player and changed coins were kept.
  expect(reply.json()).toMatchObject({ 0: { playerId }, 3: { 0: '77' } });
  expect((await after.inject('/v2/getFbAppId')).json()).toEqual({ 0: '5' });
});

test('stored records let nobody in', async () => {
  const { sessionId, restartToken } = await testGuest(await makeServer({ data }));
  // Records also lie in subfolders, such as `players`. The folders themselves are left out, since
  // they can't be read as text.
  const files = readdirSync(data, { recursive: true, withFileTypes: true }).filter((entry) => entry.isFile());
  const stored = files.map((file) => readFileSync(path.join(file.parentPath, file.name), 'utf8')).join('\n');
  // Shows that the player's record is among the texts, without which the two absences below would
  // prove nothing.
  expect(stored).toContain('"playerId"');
  expect(stored).not.toContain(sessionId);
  expect(stored).not.toContain(restartToken);
});

test('a record of an earlier version gets what was added since', async () => {
  const { playerId } = await testGuest(await makeServer({ data }));
  const file = path.join(data, 'players', `${playerId}.json`);
  // The record loses nearly all its fields. The defaults must fill them in, also inside
  // `settings`, without touching the stored `music: false`.
  writeFileSync(file, JSON.stringify({ id: playerId, coins: 3, settings: { music: false } }));

  const players = (await (await makeServer({ data })).inject('/console/api/players')).json<object[]>();
  expect(players).toMatchObject([{ id: playerId, coins: 3, level: 1, settings: { music: false, soundEffects: true } }]);
});

// Each row has a name, a way to spoil the file and the start of the reason expected in the error.
// The first row needs a folder without `accounts.json`, as `mkdirSync` fails on an existing path;
// a guest alone leaves none.
test.each([
  ['a folder in its place', (file: string) => mkdirSync(file), /accounts\.json can't be read: EISDIR/],
  ['half of it', (file: string) => writeFileSync(file, '{"email:ada@te'), /accounts\.json can't be read: Unterminated/],
  ['nothing in it', (file: string) => writeFileSync(file, ''), /accounts\.json can't be read: Unexpected end/],
])('a file that cannot be read ends the start: %s', async (_how, spoil, sentence) => {
  await testGuest(await makeServer({ data }));
  spoil(path.join(data, 'accounts.json'));
  // The promise is kept, not awaited, so that both expectations look at the same failed start.
  const start = makeServer({ data });
  await expect(start).rejects.toThrow(sentence);
  await expect(start).rejects.toBeInstanceOf(StartProblem);
});

const MEMBER = { email: 'ada@test.example', password: 'secret1' };
type Ask = [url: string, fields?: Record<string, string>];

// `full` is the record whose write fails, where "player" means the guest's own file. `change`
// builds the request from the query of the mailed link, which the first two rows ignore.
test.each<{ what: string; full: string; isMember: boolean; change: (link: URLSearchParams) => Ask }>([
  {
    what: 'linking a guest',
    full: 'player',
    isMember: false,
    change: () => [Endpoints.LINK_GUEST_ACCOUNT_EMAIL, MEMBER],
  },
  { what: 'a deletion', full: 'accounts', isMember: true, change: () => [Endpoints.DELETE_PLAYER_ACCOUNT] },
  {
    what: 'a new password by the mailed link',
    full: 'sessions',
    isMember: true,
    change: (link) => [Endpoints.RECOVER_PASSWORD, { id: link.get('i')!, token: link.get('t')!, password: 'secret2' }],
  },
])('$what on a full disk has not happened, and can be tried again', async ({ full, isMember, change }) => {
  const server = await makeServer({ data });
  const { ask, playerId } = await testGuest(server);
  if (isMember) await ask(Endpoints.LINK_GUEST_ACCOUNT_EMAIL, MEMBER);
  if (isMember) await ask(Endpoints.FORGOT_PASSWORD, MEMBER);
  const mails = (await server.inject('/console/api/mails')).json<{ text: string }[]>();
  // With no mail this is an empty query.
  const request = change(new URLSearchParams(mails[0]?.text.split('?')[1]));
  // Reads the console's view of a server, by default the running one, so that the same question
  // can be put to a restarted one.
  const state = async (of = server) =>
    Promise.all(['players', 'sessions'].map(async (list) => (await of.inject(`/console/api/${list}`)).json<unknown>()));
  const before = await state();

  // Other files of the same change can be written.
  symlinkSync('/dev/full', path.join(data, `${full === 'player' ? `players/${playerId}` : full}.json.new`));
  const logged = jest.spyOn(console, 'error').mockImplementation();
  // Linux answers a write to `/dev/full` with "no space left", so saving fails at the temporary
  // file, before a record is replaced.
  expect((await ask(...request)).status).toBe(500);
  expect(logged).toHaveBeenCalledTimes(1);
  logged.mockRestore();
  // The change must be undone in the running server's memory as well as be absent from the disk,
  // which the new server reads.
  expect([await state(), await state(await makeServer({ data }))]).toEqual([before, before]);

  // The same request works now without any tidying here, because the failed save removed its
  // `.new` files, the link among them.
  const { status, body } = await ask(...request);
  // A reply without a `success` field counts as a success, so the status decides there.
  expect([status, body.success ?? true]).toEqual([200, true]);
  // Shows that the change is visible in these lists, so the equality above was a real test.
  expect(await state()).not.toEqual(before);
});

test('a stop between the files of a sign-up leaves no log-in without a player', async () => {
  const server = await makeServer({ data });
  const logged = jest.spyOn(console, 'error').mockImplementation();
  // Taken before the spy replaces it, so that the first call can still do the real work.
  const { renameSync } = fs;
  const rename = jest.spyOn(fs, 'renameSync');
  // The first file is put in place and the second rename throws, which stops the sign-up halfway
  // through its files.
  rename.mockImplementationOnce(renameSync).mockImplementationOnce(() => {
    throw new Error('stopped');
  });
  const reply = await server.inject({ method: 'POST', url: SIGN_ON, payload: { ...MEMBER, action: 'create' } });
  expect(reply.statusCode).toBe(500);
  rename.mockRestore();
  logged.mockRestore();

  const { ask } = await testGuest(await makeServer({ data }));
  // Creating the same member succeeds only if the address has no log-in, so the half-done sign-up
  // must not have left one.
  expect((await ask(Endpoints.CREATE_USER, MEMBER)).body).toMatchObject({ success: true });
});

test('nor does a stop in the middle of a reset', async () => {
  const server = await makeServer({ data });
  // Makes the address taken, so that creating the member again at the end depends on the reset
  // having removed the log-in.
  await (await testGuest(server)).ask(Endpoints.LINK_GUEST_ACCOUNT_EMAIL, MEMBER);
  const logged = jest.spyOn(console, 'error').mockImplementation();
  const { rmSync: remove } = fs;
  const removal = jest.spyOn(fs, 'rmSync');
  // One file is really removed and the next removal throws, which leaves the reset half done.
  removal.mockImplementationOnce(remove).mockImplementationOnce(() => {
    throw new Error('stopped');
  });
  expect((await server.inject({ method: 'POST', url: '/console/api/reset' })).statusCode).toBe(500);
  removal.mockRestore();
  logged.mockRestore();

  const { ask } = await testGuest(await makeServer({ data }));
  expect((await ask(Endpoints.CREATE_USER, MEMBER)).body).toMatchObject({ success: true });
});

test('a reset needs no room on the disk, since it is what makes room', async () => {
  const server = await makeServer({ data });
  const { ask } = await testGuest(server);
  await ask(Endpoints.LINK_GUEST_ACCOUNT_EMAIL, MEMBER);
  // A write to any of these records would now fail, so the reset has to remove them instead of
  // saving empty ones.
  for (const name of ['accounts', 'sessions', 'sales', 'settings'])
    symlinkSync('/dev/full', path.join(data, `${name}.json.new`));
  expect((await server.inject({ method: 'POST', url: '/console/api/reset' })).statusCode).toBe(200);

  // A new server answers from the disk, so these replies don't depend on what the first one holds
  // in memory.
  const after = await makeServer({ data });
  expect((await after.inject('/console/api/players')).json()).toEqual([]);
  const known = await after.inject({ method: 'POST', url: Endpoints.CHECK_IF_EMAIL_EXISTS, payload: MEMBER });
  expect(known.json()).toBe(false);
});
