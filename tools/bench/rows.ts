import { SPANS } from '#/app/moments';

type Pair<Value = number> = { app: Value; shell: Value };

export type Results = {
  /** Milliseconds until the page can be used. */
  starts: Record<'shell' | keyof typeof SPANS, number>;
  /** Milliseconds from the first press on a button until its popup begins to show. */
  popups: Record<string, number>;
  /** Compressed size in bytes of the start-up scripts. */
  code: Pair;
  /** The share of frames that came in time while the list was scrolled. */
  smooth: Pair;
  /** The same while the daily wheel spins. */
  wheel: number;
  /** Bytes in use after the first rounds, and after all of them. */
  memory: Pair<Record<'early' | 'late', number>>;
};

/** The performance budgets. Times depend on the machine, so they are multiples of the empty app's. */
const BUDGETS = {
  popup: 0.7,
  code: 550_000,
  smooth: 0.95,
  /** How much more the memory may grow than the empty app's. A leak of 3 kB a round breaks it. */
  growth: 0.015,
};

const seconds = (ms: number) => `${(ms / 1000).toFixed(2)} s`;
const kilobytes = (bytes: number) => `${Math.round(bytes / 1000)} kB`;
const megabytes = (bytes: number) => `${(bytes / 1_000_000).toFixed(1)} MB`;
const percent = (share: number) => `${(share * 100).toFixed(1)} %`;
const times = (ratio: number) => `${ratio.toFixed(2)} x`;

/** Formats the results as table rows, each with its budget. */
export const toRows = ({ starts, popups, code, smooth, wheel, memory }: Results) => {
  const row = (name: string, show: (value: number) => string, { app, shell }: Pair, budget = '', isKept = true) => ({
    name,
    app: show(app),
    'empty app': show(shell),
    ratio: times(app / shell),
    budget,
    verdict: isKept ? '' : 'OVER',
  });
  const wait = (name: string, app: number, most: number) =>
    row(name, seconds, { app, shell: starts.shell }, times(most), app / starts.shell <= most);
  const growthOf = ({ early, late }: typeof memory.app) => late / early - 1;
  const growth = { app: growthOf(memory.app), shell: growthOf(memory.shell) };
  const isFlat = growth.app - growth.shell <= BUDGETS.growth;
  return [
    wait('start screen can be used after', starts.startScreen, SPANS.startScreen),
    wait('lobby can be used after', starts.lobby, SPANS.lobby),
    ...Object.entries(popups).map(([name, ms]) => wait(`first press on ${name} is answered after`, ms, BUDGETS.popup)),
    row('start-up code, packed', kilobytes, code, kilobytes(BUDGETS.code), code.app <= BUDGETS.code),
    row('smooth frames while scrolling', percent, smooth, percent(BUDGETS.smooth), smooth.app >= BUDGETS.smooth),
    {
      ...row(
        'smooth frames of the daily wheel',
        percent,
        { app: wheel, shell: 1 },
        percent(BUDGETS.smooth),
        wheel >= BUDGETS.smooth,
      ),
      'empty app': '',
      ratio: '',
    },
    row('memory after all rounds', megabytes, { app: memory.app.late, shell: memory.shell.late }),
    { ...row('  more than after the first', percent, growth, `+ ${percent(BUDGETS.growth)}`, isFlat), ratio: '' },
  ];
};
