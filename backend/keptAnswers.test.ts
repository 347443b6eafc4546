/** @jest-environment node */
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import type { FastifyInstance } from 'fastify';
import { HEADER } from '#/services/http/httpConstants';
import { Endpoints } from '#/shared/endpoints';
import { MISSIONS_ACTIONS } from '#/shared/MissionsConstants';
import { testMission } from './missions/testMission';
import type { Player } from './player';
import { makeServer } from './server';

/**
 * Without `fields` the request is a GET; with them, even if empty, it is a POST. `id` is the
 * request id. Its default stays the same, so sending the same request twice makes a copy unless a
 * test passes another id.
 */
type Ask = { url: string; fields?: Record<string, string>; token?: string; id?: string; header?: string };

let data: string;
let server: FastifyInstance;
// Each test has its own data folder. A test that makes a second server on the same folder plays a
// restart: only what was written to files is still known.
beforeEach(async () => {
  data = mkdtempSync(path.join(tmpdir(), 'answers-'));
  server = await makeServer({ data });
});
afterEach(() => rmSync(data, { recursive: true }));

const send = async ({ url, fields, token = '', id = 'first', header = HEADER.TOKEN }: Ask) => {
  const headers = { [header]: token, [HEADER.REQUEST_ID]: id };
  const reply = await server.inject({ method: fields ? 'POST' : 'GET', url, payload: fields, headers });
  return { status: reply.statusCode, body: reply.json<Record<string, unknown>>() };
};
/**
 * The guest login is itself subject to the request id, so two different players need two different
 * ids.
 */
const signIn = async (id: string) => {
  const { body } = await send({ url: Endpoints.GUEST_LOGIN, fields: {}, id });
  return { token: String(body.sessionId), playerId: String(body.playerId) };
};
/**
 * Calls the operator's API without a request id. The tests use it to change a player or the
 * settings between a request and its copy.
 */
const operate = (method: 'GET' | 'PUT' | 'PATCH', call: string, payload?: object) =>
  server.inject({ method, url: `/console/api/${call}`, payload });
const record = async (playerId: string) => (await operate('GET', `players/${playerId}`)).json<Player>();

const REDEEM = { url: Endpoints.PURCHASE_OFFER, fields: { rid: '7' } };
const offers = [{ rid: '7', rname: 'Purse', cat_name: 'Hotel', rewardtype: 'coins', lpts: 60, amount: 900 }];

test('a copy gets the first answer, at once or after a restart, and the next request is done', async () => {
  const { token, playerId } = await signIn('a');
  await operate('PUT', 'settings', { rewards: { offers } });
  await operate('PATCH', `players/${playerId}`, { loyalty: 150 });

  // Both are sent before either is awaited, so the copy can arrive while the first is still being
  // handled.
  const [first, copy] = await Promise.all([send({ ...REDEEM, token }), send({ ...REDEEM, token })]);
  // One purchase of 60 points leaves 90 of 150. A copy that was carried out too would leave 30.
  expect(first.body).toMatchObject({ 0: { success: true }, 3: { 2: '90' } });
  server = await makeServer({ data });
  expect([copy, await send({ ...REDEEM, token })]).toEqual([first, first]);
  expect((await record(playerId)).loyalty).toBe(90);

  // A new id is a new purchase, which takes the balance from 90 to 30. The third request is then
  // refused, since 30 points do not pay for 60.
  await send({ ...REDEEM, token, id: 'second' });
  const refused = await send({ ...REDEEM, token, id: 'third' });
  expect(refused.body).toMatchObject({ success: false, 3: { 2: '30' } });
  // There are enough points now, but the copy must repeat the old refusal. The balance of 150
  // shows that nothing was bought.
  await operate('PATCH', `players/${playerId}`, { loyalty: 150 });
  expect(await send({ ...REDEEM, token, id: 'third' })).toEqual(refused);
  expect((await record(playerId)).loyalty).toBe(150);
});

test('a copy of a refused claim stays refused, with its status', async () => {
  const { token, playerId } = await signIn('a');
  const url = `${Endpoints.MISSIONS_PLAYER}/${playerId}?action=${MISSIONS_ACTIONS.CLAIM_MISSION_REWARD}&missionId=1`;
  const refused = await send({ url, fields: {}, token });
  expect(refused).toMatchObject({ status: 409, body: { success: false } });
  // From here on the mission's reward can be claimed, so a copy that was carried out again would
  // succeed. Only the new id below gets status 200.
  await operate('PATCH', `players/${playerId}`, {
    missions: [testMission(1, 'REWARD', { value: 12, percentage: 100 })],
  });
  expect(await send({ url, fields: {}, token })).toEqual(refused);
  expect(await send({ url, fields: {}, token, id: 'second' })).toMatchObject({ status: 200 });
});

test('an id counts for its own player, its own request and a few minutes', async () => {
  const [ada, bob] = [await signIn('a'), await signIn('b')];
  expect(ada.playerId).not.toBe(bob.playerId);
  const hasMusic = async ({ playerId }: typeof ada) => (await record(playerId)).settings.music;
  // All four requests have the same id and address, and differ only in the player. Each player's
  // second one is a copy: carried out, it would switch the music on again, and the check below
  // would fail.
  for (const { token } of [ada, bob, ada, bob]) await send({ url: Endpoints.TOGGLE_MUSIC, token });
  expect([await hasMusic(ada), await hasMusic(bob)]).toEqual([false, false]);
  // The id is the same again but the request is another, so it must take effect.
  await send({ url: Endpoints.TOGGLE_SOUND, token: ada.token });
  expect((await record(ada.playerId)).settings.soundEffects).toBe(false);
  // Three minutes later the id no longer counts, so the same request toggles the music back on.
  await operate('PUT', 'settings', { clockOffsetMs: 180_000 });
  await send({ url: Endpoints.TOGGLE_MUSIC, token: ada.token });
  expect(await hasMusic(ada)).toBe(true);
});

test('an answer belongs to its player, whichever header names the session', async () => {
  const [ada, bob] = [await signIn('a'), await signIn('b')];
  const claim = { url: Endpoints.CLAIM_TIMED_BONUS, header: HEADER.SESSION_ID };
  const first = await send({ ...claim, token: ada.token });
  await send({ ...claim, token: bob.token });
  // Each player has the 100,000 coins of a new account and one bonus of 10,000. Had Bob been given
  // Ada's answer, his balance would lack the bonus.
  expect([await record(ada.playerId), await record(bob.playerId)]).toMatchObject([
    { coins: 110_000 },
    { coins: 110_000 },
  ]);
  // The same session, named by the other header, still counts as the same player, so this is a
  // copy.
  expect(await send({ ...claim, token: ada.token, header: HEADER.TOKEN })).toEqual(first);
});

test('copies of many payments get their answers, the last ones after a restart too, and the record stays small', async () => {
  const { token, playerId } = await signIn('a');
  // With no waiting time, each new id can claim at once, and each claim adds 7 coins.
  await operate('PUT', 'settings', { timedBonus: { coins: 7, everySeconds: 0 } });
  const claim = (at: number) => send({ url: Endpoints.CLAIM_TIMED_BONUS, token, id: String(at) });
  const answers = [];
  for (let at = 0; at < 45; at += 1) answers.push(await claim(at));
  expect(readFileSync(path.join(data, 'players', `${playerId}.json`), 'utf8').length).toBeLessThan(15_000);
  // While the server runs, all 45 answers can be repeated. After the restart below, only the last
  // ten are asked for, which leaves room to keep fewer in the file.
  for (const [at, answer] of answers.entries()) expect(await claim(at)).toEqual(answer);
  server = await makeServer({ data });
  for (let at = 35; at < 45; at += 1) expect(await claim(at)).toEqual(answers[at]);
  // 45 claims make 315 coins; the 55 copies added nothing.
  expect((await record(playerId)).coins).toBe(100_000 + 45 * 7);
});

test('reads are always answered anew', async () => {
  const { token, playerId } = await signIn('a');
  // Each call has the same id, yet the second must show the 5 coins set in between and not the
  // first answer.
  const profile = () => send({ url: Endpoints.GET_PLAYER_PROFILE, token });
  await profile();
  await operate('PATCH', `players/${playerId}`, { coins: 5 });
  expect((await profile()).body).toMatchObject({ 3: { 0: '5' } });
});

test('calls without a session are done once too: an account, a guest, and a deletion that ends the session', async () => {
  const fields = { email: 'ada@test.example', password: 'secret-1' };
  const account = await send({ url: Endpoints.CREATE_USER, fields });
  expect(account.body).toMatchObject({ success: true });
  expect(await send({ url: Endpoints.CREATE_USER, fields })).toEqual(account);

  const guest = await signIn('a');
  expect(await signIn('a')).toEqual(guest);
  const deletion = { url: Endpoints.DELETE_PLAYER_ACCOUNT, token: guest.token };
  const deleted = await send(deletion);
  expect(deleted.body).toMatchObject({ 0: { success: true } });
  // The first deletion ended the session that this token names, so the copy can only be answered
  // from what was kept.
  expect(await send(deletion)).toEqual(deleted);
  // Only the account is left: its copy made no second one, and the guest is gone.
  expect((await operate('GET', 'players')).json()).toHaveLength(1);
});

test('what is kept in files holds no session token, stays small, and does not reach the console', async () => {
  const { token, playerId } = await signIn('a');
  const size = () => readFileSync(path.join(data, 'players', `${playerId}.json`), 'utf8').length;
  await send({ url: Endpoints.INIT_APP, fields: {}, token });
  const before = size();
  for (let at = 0; at < 50; at += 1) await send({ url: Endpoints.INIT_APP, fields: {}, token, id: String(at) });
  // Fifty different requests add less than 1000 characters, so these answers cannot all be in the
  // file in full.
  expect(size() - before).toBeLessThan(1000);
  for (let at = 0; at < 50; at += 1) await send({ url: Endpoints.CLAIM_TIMED_BONUS, token, id: String(at) });
  expect(size() - before).toBeLessThan(50_000);
  // Once the kept answers are too old, the next claim is enough to shrink the file again.
  await operate('PUT', 'settings', { clockOffsetMs: 180_000 });
  await send({ url: Endpoints.CLAIM_TIMED_BONUS, token });
  expect(size() - before).toBeLessThan(2000);

  // Looks through the JSON files of all subfolders, not just the player's own.
  for (const name of readdirSync(data, { recursive: true, encoding: 'utf8' }).filter((file) => file.endsWith('.json')))
    expect(readFileSync(path.join(data, name), 'utf8')).not.toContain(token);
  expect(await record(playerId)).not.toHaveProperty('lastAnswers');
});
