import { spawn } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';

const SETTINGS = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  PATH: path.resolve('node_modules/.bin') + path.delimiter + process.env.PATH,
};
const running = new Set();

/** Kills each running command's process group, so that its children end too. */
const endAll = () => {
  for (const { pid } of running) {
    try {
      process.kill(-pid, 'SIGTERM');
    } catch {
      // Ignored: the process has already exited.
    }
  }
};
process.on('exit', endAll);

const stop = () => process.exit(130);
/** Adds or removes the signal handlers. While a command runs, Ctrl-C ends both it and this script. */
const catchSignals = (change) => ['SIGINT', 'SIGTERM', 'SIGHUP'].forEach((signal) => process[change](signal, stop));

/** The pid of npm, which may have started this script through a shell. */
const npm = () => {
  const shell = `/proc/${process.ppid}/stat`;
  const found = existsSync(shell) && /^\d+ \((?:ba|da)?sh\) \w (\d+)/.exec(readFileSync(shell, 'utf8'));
  return found ? Number(found[1]) : process.ppid;
};

// Ctrl-C reaches every process of a terminal, but npm forwards no other signal: poll whether it is still running.
if (process.env.npm_lifecycle_event) {
  const first = npm();
  setInterval(() => npm() !== first && process.kill(process.pid, 'SIGTERM'), 500).unref();
}

/**
 * Runs a command line, without input, and tells how it ended.
 * @param {string} command
 * @param {{ quiet?: boolean, env?: Record<string, string> }} [options] quiet: what it prints comes back as `output`
 * @returns {Promise<{ code: number, output: string }>}
 */
export const run = (command, { quiet = false, env = {} } = {}) =>
  new Promise((resolve) => {
    const print = quiet ? 'pipe' : 'inherit';
    const child = spawn(command, {
      shell: true,
      detached: true,
      stdio: ['ignore', print, print],
      env: { ...process.env, ...SETTINGS, ...env },
    });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream?.setEncoding('utf8').on('data', (text) => {
        output += text;
      });
    }
    if (running.size === 0) catchSignals('on');
    running.add(child);
    child.once('close', (code) => {
      running.delete(child);
      if (running.size === 0) catchSignals('off');
      resolve({ code: code ?? 1, output });
    });
  });

/** Exits with an error message instead of a stack trace. */
export const giveUp = (sentence) => {
  console.error(sentence);
  process.exit(1);
};
