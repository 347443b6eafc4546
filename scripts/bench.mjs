/*
 * Builds the app and an empty shell as browser pages, then hands both folders to the benchmark
 * through environment variables.
 */
import { buildPages, PLAIN_EXPORTS } from './steps/buildPages.mjs';
import { chromium, needChromium } from './steps/chromium.mjs';
import { installMissing } from './steps/install.mjs';
import { giveUp, run } from './steps/run.mjs';

const SHELL = 'dist/bench/shell';

await installMissing();
await needChromium();
const pages = await buildPages();
console.log('Building an empty app to compare with.');
const { code, output } = await run(`expo export -p web --output-dir ${SHELL}`, {
  quiet: true,
  env: { ...PLAIN_EXPORTS, SHELL_ONLY: 'yes' },
});
if (code) giveUp(`${output}\nThe empty app could not be built; the reason is above.`);

// Set before the imports, because the benchmark runs in this same process. `tsx` comes first so
// that Node can load TypeScript.
Object.assign(process.env, { PAGES: pages, SHELL_PAGES: SHELL, CHROMIUM: chromium() });
await import('tsx');
await import('../tools/bench/main.ts');
