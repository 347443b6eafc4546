/** @jest-environment node */
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { makeServer } from './server';
import { testGuest } from './testGuest';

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

  const after = await makeServer({ data });
  const reply = await after.inject({ url: '/v2/getplayerprofile/', headers: { authentication: sessionId } });
  expect(reply.json()).toMatchObject({ 0: { playerId }, 3: { 0: '77' } });
  expect((await after.inject('/v2/getFbAppId')).json()).toEqual({ 0: '5' });
});

test('stored records let nobody in', async () => {
  const { sessionId, restartToken } = await testGuest(await makeServer({ data }));
  const files = readdirSync(data, { recursive: true, withFileTypes: true }).filter((entry) => entry.isFile());
  const stored = files.map((file) => readFileSync(path.join(file.parentPath, file.name), 'utf8')).join('\n');
  expect(stored).toContain('"playerId"');
  expect(stored).not.toContain(sessionId);
  expect(stored).not.toContain(restartToken);
});

test('a record of an earlier version gets what was added since, and a broken one is set aside', async () => {
  const { playerId } = await testGuest(await makeServer({ data }));
  const file = path.join(data, 'players', `${playerId}.json`);
  writeFileSync(file, JSON.stringify({ id: playerId, coins: 3, settings: { music: false } }));
  writeFileSync(path.join(data, 'players', '1.json'), '{"id": "1", "coi');
  const warn = jest.spyOn(console, 'warn').mockImplementation();

  const players = (await (await makeServer({ data })).inject('/console/api/players')).json<object[]>();
  expect(players).toMatchObject([{ id: playerId, coins: 3, level: 1, settings: { music: false, soundEffects: true } }]);
  expect(readdirSync(path.join(data, 'players'))).toContain('1.json.broken');
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});
