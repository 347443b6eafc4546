import { buildPages } from './steps/buildPages.mjs';
import { installMissing } from './steps/install.mjs';
import { checkPort } from './steps/port.mjs';

await checkPort();
await installMissing();
process.env.PAGES = await buildPages();
process.env.TEST_USERS ??= 'yes';
await import('tsx');
await import('../backend/main.ts');
