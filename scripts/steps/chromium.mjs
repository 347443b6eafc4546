import { accessSync, constants, existsSync } from 'node:fs';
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
const INSTALL = 'apt-get install -y -qq';

const canRun = (file) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** Path of the browser for the journeys: `CHROMIUM` if set, else one on PATH. */
export const chromium = () => {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  return process.env.CHROMIUM || NAMES.flatMap((name) => folders.map((folder) => path.join(folder, name))).find(canRun);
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
