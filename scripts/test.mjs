import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { buildPages } from './steps/buildPages.mjs';
import { needChromium } from './steps/chromium.mjs';
import { installMissing } from './steps/install.mjs';
import { run } from './steps/run.mjs';

const RULES = 'test-results/rules.json';
const JOURNEYS = 'test-results/journeys.json';

/** What a run wrote; a run that broke off before it could write counts as one failure. */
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

// Half of the cores for the rules and components, so that the pages can be built meanwhile.
const [rulesRun] = await Promise.all([run(`jest --maxWorkers=50% --json --outputFile=${RULES}`), buildPages()]);
const journeysRun = await run('playwright test');

const rules = resultsOf(RULES, (results) => ({
  passed: results.numPassedTests,
  failed: results.numFailedTests + results.numRuntimeErrorTestSuites,
}));
const journeys = resultsOf(JOURNEYS, ({ stats, errors }) => ({
  passed: stats.expected + stats.flaky,
  failed: stats.unexpected + errors.length,
}));
const passed = rules.passed + journeys.passed;
const failed = rules.failed + journeys.failed;
console.log(`${passed} passed, ${failed} failed`);
process.exit(failed || rulesRun.code || journeysRun.code ? 1 : 0);
