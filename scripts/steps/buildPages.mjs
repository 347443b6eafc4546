import { existsSync, readdirSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import path from 'node:path';
import { edition } from '../../config/edition.js';
import { giveUp, run } from './run.mjs';

const SOURCES = ['src', 'public', 'config', 'package-lock.json', 'index.ts', 'app.config.ts', 'metro.config.js'];

/** When a file or folder last changed, with all that is in it. A folder's own time tells of files that are gone. */
const changedAt = (place) => {
  const found = statSync(place, { throwIfNoEntry: false });
  if (!found?.isDirectory()) return found?.mtimeMs ?? 0;
  return Math.max(found.mtimeMs, ...readdirSync(place).map((name) => changedAt(path.join(place, name))));
};

/** Makes the browser build of the chosen edition, if a source is newer than it. @returns {Promise<string>} its folder */
export const buildPages = async () => {
  const folder = path.resolve('dist', edition);
  const page = path.join(folder, 'index.html');
  const startedAt = Date.now();
  if (existsSync(page) && Math.max(...SOURCES.map(changedAt)) <= statSync(page).mtimeMs) return folder;

  console.log(`Building the pages of edition "${edition}".`);
  // Made beside the old build, so that a build that fails or is stopped leaves nothing half done.
  const fresh = `${folder}-${process.pid}`;
  process.once('exit', () => rmSync(fresh, { recursive: true, force: true }));
  const { code, output } = await run(`expo export -p web --output-dir ${path.relative('.', fresh)}`, { quiet: true });
  if (code) giveUp(`${output}\nThe pages could not be built; the reason is above.`);
  utimesSync(path.join(fresh, 'index.html'), startedAt / 1000, startedAt / 1000);
  rmSync(folder, { recursive: true, force: true });
  renameSync(fresh, folder);
  return folder;
};
