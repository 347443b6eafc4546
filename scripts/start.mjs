/*
 * Prepares the environment and then runs the back-end in this same process, so the variables must
 * be set before its import.
 */
import { chosenApiRoot } from '../config/edition.js';
import { buildPages } from './steps/buildPages.mjs';
import { checkDataFolder } from './steps/dataFolder.mjs';
import { installMissing } from './steps/install.mjs';
import { checkPort } from './steps/port.mjs';

await checkPort();
await checkDataFolder();
await installMissing();
process.env.PAGES = await buildPages();
// A value that is already set is kept.
process.env.TEST_USERS ??= 'yes';
process.env.API_ROOT = chosenApiRoot() ?? '';
await import('tsx');
await import('../backend/main.ts');
