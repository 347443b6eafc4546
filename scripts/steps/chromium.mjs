import { accessSync, constants, existsSync } from 'node:fs';
import { homedir } from 'node:os';
import path from 'node:path';
import { giveUp, run } from './run.mjs';

/** First the programs without a window: they need half the time for the same journey. */
const NAMES = [
  'chromium-headless-shell',
  'chrome-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
];
const { ProgramFiles, 'ProgramFiles(x86)': ProgramFilesX86, LOCALAPPDATA } = process.env;
/** Where the installers of macOS and Windows put it. */
const INSTALLED = [
  ...['', homedir()].flatMap((home) =>
    ['Google Chrome', 'Chromium'].map((name) => `${home}/Applications/${name}.app/Contents/MacOS/${name}`),
  ),
  ...[ProgramFiles, ProgramFilesX86, LOCALAPPDATA].map((folder) => `${folder}/Google/Chrome/Application/chrome.exe`),
];
const INSTALL = 'apt-get install -y -qq';

const canRun = (file) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** Path of the browser for the journeys: `CHROMIUM` if set, else one on PATH or where installers put it. */
export const chromium = () => {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  const onPath = NAMES.flatMap((name) => folders.map((folder) => path.join(folder, name)));
  return process.env.CHROMIUM || [...onPath, ...INSTALLED].find(canRun);
};

/** Ensures that Chromium is available, installing it when run as root on Debian. */
export const needChromium = async () => {
  const { CHROMIUM } = process.env;
  if (CHROMIUM && !canRun(CHROMIUM)) giveUp(`CHROMIUM names "${CHROMIUM}", which is no program.`);
  if (!chromium() && process.getuid?.() === 0 && existsSync('/etc/debian_version')) {
    console.log('Installing Chromium, in which the journeys are played.');
    const env = { DEBIAN_FRONTEND: 'noninteractive' };
    const install = `apt-get update -qq && (${INSTALL} chromium-headless-shell || ${INSTALL} chromium)`;
    const { code, output } = await run(install, { quiet: true, env });
    if (code) console.error(output);
  }
  if (!chromium())
    giveUp(
      'The journeys need Chromium or Chrome: install one, or name the program, as in CHROMIUM=/path/to/chrome npm test.',
    );
};
