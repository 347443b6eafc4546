import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { buildPages } from './steps/buildPages.mjs';
import { needChromium } from './steps/chromium.mjs';
import { installMissing } from './steps/install.mjs';
import { run } from './steps/run.mjs';

const RULES = 'test-results/rules.json';
const PHONES = 'test-results/phones.json';
const JOURNEYS = 'test-results/journeys.json';

/** Reads a run's result file. A run that crashed before writing it counts as one failure. */
const resultsOf = (file, count) => {
  try {
    return count(JSON.parse(readFileSync(file, 'utf8')));
  } catch {
    return { passed: 0, failed: 1 };
  }
};

await installMissing();
await needChromium();
rmSync('test-results', { recursive: true, force: true });
mkdirSync('test-results');

// One Jest run after the other: on a busy machine a large worker needs longer to exit than Jest waits for it.
const [rulesRun] = await Promise.all([run(`jest --maxWorkers=75% --json --outputFile=${RULES}`), buildPages()]);
const phonesRun = await run(`jest -c jest.phones.config.js --maxWorkers=75% --json --outputFile=${PHONES}`);
const journeysRun = await run('playwright test');

const [rules, phones] = [RULES, PHONES].map((file) =>
  resultsOf(file, (results) => ({
    passed: results.numPassedTests,
    failed: results.numFailedTests + results.numRuntimeErrorTestSuites,
  })),
);
const journeys = resultsOf(JOURNEYS, ({ stats, errors }) => ({
  passed: stats.expected + stats.flaky,
  failed: stats.unexpected + errors.length,
}));
const passed = rules.passed + phones.passed + journeys.passed;
const failed = rules.failed + phones.failed + journeys.failed;
console.log(`${passed} passed, ${failed} failed`);
process.exit(failed || rulesRun.code || phonesRun.code || journeysRun.code ? 1 : 0);
