import { copyFileSync, mkdirSync, readdirSync, rmSync, symlinkSync } from 'node:fs';
import path from 'node:path';
import { edition } from '../../config/edition.js';
import { giveUp, run } from './run.mjs';

/** What a project gets of its own. Everything else is linked. */
const OWN = new Set(['ios', 'android', 'dist', '.expo', '.generated', '.git', 'package.json']);

/**
 * Generates the edition's native projects in a folder that looks like this one: `ios` and `android` here belong to the
 * developer, who may have set up signing in them. @returns {Promise<string>} the folder
 */
export const generateProjects = async () => {
  const folder = path.resolve('dist/projects', edition);
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  for (const name of readdirSync('.').filter((entry) => !OWN.has(entry)))
    symlinkSync(path.resolve(name), path.join(folder, name));
  copyFileSync('package.json', path.join(folder, 'package.json')); // Expo may write to it

  const { code, output } = await run(`cd "${folder}" && expo prebuild --no-install`, { quiet: true });
  if (code) giveUp(`${output}\nThe native projects could not be generated; the reason is above.`);
  return folder;
};
