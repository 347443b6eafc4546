import { chosenApiRoot } from '../config/edition.js';
import { checkDataFolder } from './steps/dataFolder.mjs';
import { installMissing } from './steps/install.mjs';
import { anyFreePort, checkPort } from './steps/port.mjs';
import { run } from './steps/run.mjs';

await checkPort();
await checkDataFolder();
await installMissing();
const metro = await anyFreePort();

/** Keeps Expo from downloading a debugger. */
const HEADLESS = { EXPO_UNSTABLE_HEADLESS: '1' };
/** Output lines to hide. Metro prints its own address, which is not the one to open. */
const CHATTER = 'Waiting on|Logs for your project|expo-iap|^$';

// The back-end restarts when one of its files changes, and proxies unknown paths to Metro.
await Promise.race([
  run(`expo start --localhost --port ${metro} 2>&1 | grep --line-buffered -vE '${CHATTER}'`, { env: HEADLESS }),
  run('tsx watch --clear-screen=false backend/main.ts', {
    env: { METRO: `http://127.0.0.1:${metro}`, TEST_USERS: 'yes', API_ROOT: chosenApiRoot() ?? '' },
  }),
]);
process.exit(1);
