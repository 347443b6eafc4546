import { installMissing } from './steps/install.mjs';
import { run } from './steps/run.mjs';

/** The package.json scripts to run, each with a pattern that its output must match: a check of no files would pass. */
const STEPS = { types: /^/, lint: /^/, imports: /\b[1-9]\d* modules/, assets: /^/, phones: /^/ };

await installMissing();

const results = await Promise.all(
  Object.entries(STEPS).map(async ([name, sign]) => {
    const startedAt = Date.now();
    const { code, output } = await run(`npm run --silent ${name}`, { quiet: true });
    const isFine = code === 0 && sign.test(output);
    if (!isFine) console.log(output);
    console.log(`${isFine ? 'fine  ' : 'FAILED'} ${name}, ${Math.round((Date.now() - startedAt) / 1000)} s`);
    return isFine;
  }),
);
process.exit(results.every(Boolean) ? 0 : 1);
