import { writeFileSync } from 'node:fs';
import { availableParallelism, loadavg } from 'node:os';
import { chromium } from '@playwright/test';
import { makeServer } from '../../backend/server';
import { codeSize, memoryOfRounds, popupTimes, scroll, smoothFrames, startTimes } from './measures';
import { lookAtPage, meetApp, offerWheel, playRound, spinWheel } from './players';
import { type Results, toRows } from './rows';

const { PAGES, SHELL_PAGES, CHROMIUM, STARTS = '5', ROUNDS = '50' } = process.env;
const RESULTS = 'dist/bench/results.json';

const serve = async (pages?: string) => {
  const server = await makeServer({ pages });
  return { address: await server.listen({ host: '127.0.0.1', port: 0 }), close: () => server.close() };
};

const measure = async (): Promise<Results> => {
  const [app, shell] = [await serve(PAGES), await serve(SHELL_PAGES)];
  const browser = await chromium.launch({ executablePath: CHROMIUM });
  try {
    const { visitor, player } = await meetApp(browser, app.address);
    const visits = {
      shell: { address: shell.address, moment: 'shell' },
      startScreen: { address: app.address, moment: 'startScreen', storageState: visitor },
      lobby: { address: app.address, moment: 'lobby', storageState: player },
    };
    const both = async <Result>(look: (name: 'lobby' | 'shell') => Promise<Result>) => ({
      app: await look('lobby'),
      shell: await look('shell'),
    });
    const rounds = { lobby: playRound, shell: lookAtPage };
    return {
      starts: await startTimes(browser, visits, Number(STARTS)),
      popups: await popupTimes(browser, visits.lobby, Number(STARTS)),
      code: await both((name) => codeSize(browser, visits[name])),
      smooth: await both((name) => smoothFrames(browser, visits[name], scroll)),
      memory: await both((name) => memoryOfRounds(browser, visits[name], Number(ROUNDS), rounds[name])),
      // Measured last, because from here on the wheel covers the lobby.
      wheel: await offerWheel(app.address).then(() => smoothFrames(browser, visits.lobby, spinWheel)),
    };
  } finally {
    await Promise.all([browser.close(), app.close(), shell.close()]);
  }
};

const print = (rows: Record<string, string>[]) => {
  const names = Object.keys(rows[0]!);
  const lines = [names.map((name) => (name === 'name' || name === 'verdict' ? '' : name)), ...rows.map(Object.values)];
  const widths = names.map((_name, column) => Math.max(...lines.map((line) => String(line[column]).length)));
  for (const line of lines)
    console.log(
      line.map((text: string, at) => (at ? text.padStart(widths[at]!) : text.padEnd(widths[0]!))).join('   '),
    );
};

const bench = async () => {
  const before = loadavg()[0]!;
  const results = await measure();
  print(toRows(results));
  const cores = availableParallelism();
  if (before > cores / 2)
    console.log(`The machine was busy (load ${before.toFixed(1)} on ${cores} cores): try again later.`);
  writeFileSync(RESULTS, `${JSON.stringify({ at: new Date(), load: before, cores, ...results }, null, 2)}\n`);
  console.log(`All figures are in ${RESULTS}.`);
};

bench().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
