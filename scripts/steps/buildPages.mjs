import { existsSync, readdirSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import path from 'node:path';
import { edition } from '../../config/edition.js';
import { giveUp, run } from './run.mjs';

const SOURCES = ['src', 'public', 'config', 'package-lock.json', 'index.ts', 'app.config.ts', 'metro.config.js'];

/** The latest modification time of a file or folder tree. A folder's own time reveals deleted files. */
const changedAt = (place) => {
  const found = statSync(place, { throwIfNoEntry: false });
  if (!found?.isDirectory()) return found?.mtimeMs ?? 0;
  return Math.max(found.mtimeMs, ...readdirSync(place).map((name) => changedAt(path.join(place, name))));
};

/**
 * Exports become plain values instead of getters, so the lobby opens a tenth sooner. Only in the browser: the phones'
 * libraries import each other in circles and need the getters.
 */
export const PLAIN_EXPORTS = { EXPO_UNSTABLE_LIVE_BINDINGS: '0' };

/** Rebuilds the edition's browser build if a source is newer than it. @returns {Promise<string>} its folder */
export const buildPages = async () => {
  const folder = path.resolve('dist', edition);
  const page = path.join(folder, 'index.html');
  const startedAt = Date.now();
  if (existsSync(page) && Math.max(...SOURCES.map(changedAt)) <= statSync(page).mtimeMs) return folder;

  console.log(`Building the pages of edition "${edition}".`);
  // Builds into a temporary folder, so that a failed or interrupted build leaves no partial output.
  const fresh = `${folder}-${process.pid}`;
  process.once('exit', () => rmSync(fresh, { recursive: true, force: true }));
  const { code, output } = await run(`expo export -p web --output-dir ${path.relative('.', fresh)}`, {
    quiet: true,
    env: PLAIN_EXPORTS,
  });
  if (code) giveUp(`${output}\nThe pages could not be built; the reason is above.`);
  utimesSync(path.join(fresh, 'index.html'), startedAt / 1000, startedAt / 1000);
  rmSync(folder, { recursive: true, force: true });
  renameSync(fresh, folder);
  return folder;
};
