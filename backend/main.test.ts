/** @jest-environment node */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

const folder = mkdtempSync(path.join(tmpdir(), 'main-'));
const running: ChildProcess[] = [];
/**
 * A process ended by a signal also has a null exit code. For that one `kill` returns false, so
 * nobody waits for an exit event that has already passed.
 */
const kill = async (process: ChildProcess) => {
  if (process.exitCode === null && process.kill('SIGKILL')) await once(process, 'exit');
};
afterAll(async () => {
  await Promise.all(running.map(kill));
  rmSync(folder, { recursive: true });
});

/** Starts a back-end as the scripts do, and waits for what it says first. */
const start = async (data: string, ...options: string[]) => {
  const env = { ...process.env, PORT: '0', DATA_DIR: data };
  // The extra options come before the main file, so a module passed with `--import` can patch
  // built-ins before the back-end loads them.
  const started = spawn(process.execPath, [...options, '--import', 'tsx', path.join(__dirname, 'main.ts')], { env });
  running.push(started);
  const said = await Promise.race([started.stdout, started.stderr].map((stream) => once(stream, 'data')));
  return { started, said: String(said) };
};

test('a data folder has one back-end at a time, and is free again after a kill', async () => {
  // 12 characters ten times make a name of 120, more than the path of a Unix socket can usually
  // hold.
  const data = path.join(folder, 'a-long-name-'.repeat(10));
  const first = await start(data);
  expect(first.said).toContain('http://127.0.0.1:');

  // The link is a second path to the same folder, so a claim that compared only the paths as
  // written would let both run.
  const link = path.join(folder, '.data2');
  symlinkSync(data, link);
  const second = await start(link);
  expect(second.said).toBe(
    `Another back-end keeps its players in "${link}". Choose another: PORT=0 DATA_DIR=.data3 npm start\n`,
  );

  // SIGKILL lets no exit handler run, so the claim must end with the process itself. The two
  // starts that follow compete for the folder, and exactly one may win.
  await kill(first.started);
  const both = await Promise.all([start(data), start(link)]);
  expect(both.filter(({ said }) => said.includes('http://127.0.0.1:'))).toHaveLength(1);
}, 120_000);

/** As on some folders that are shared with a container: sockets work there, but their rights can't be changed. */
const FIXED_RIGHTS = `data:text/javascript,
  import fs from 'node:fs';
  import { syncBuiltinESMExports } from 'node:module';
  process.binding('pipe_wrap').Pipe.prototype.fchmod = () => -22;
  fs.chmod = (_file, _mode, done) => done(new Error('EINVAL'));
  syncBuiltinESMExports();`;

test('a disk that refuses to change the rights of a socket is no reason to stop', async () => {
  const data = path.join(folder, 'shared');
  const first = await start(data, '--import', FIXED_RIGHTS);
  expect(first.said).toContain('http://127.0.0.1:');
  // The second process runs without the patch and must still notice the first one's claim.
  expect((await start(data)).said).toContain('Another back-end');
}, 120_000);
