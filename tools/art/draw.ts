// Draws the pictures of the app and of the local back-end: `npm run art`, or a part of them with
// `npm run art -- --edition kez --only Start/`. Contact sheets of what was asked for go to dist/art.
import { fork } from 'node:child_process';
import { rmSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { drawSheets } from './contactSheet';
import { EDITION_NAMES, type EditionName } from './editions';
import {
  drawnName,
  fileOf,
  FOLDERS,
  PLACE_NAMES,
  readDrawn,
  readMarks,
  writeDrawn,
  writeMarks,
  type Marks,
} from './files';
import { picturesOf } from './pictures';
import type { Drawn, Order } from './pictureWorker';
import { writeSlotIndex } from './served/slots/slotIndex';

const editionsOf = (names: string[]): EditionName[] => {
  const unknown = names.find((name) => !(EDITION_NAMES as string[]).includes(name));
  if (unknown) throw new Error(`There is no edition "${unknown}".`);
  return names.length ? (names as EditionName[]) : EDITION_NAMES;
};

/** One worker process per core; each gets its next order when it has finished the last. */
const drawAll = (orders: Order[]) =>
  new Promise<Drawn[]>((resolve, reject) => {
    const waiting = orders.toReversed();
    const results: Drawn[] = [];
    const workers = Array.from({ length: Math.min(availableParallelism(), orders.length) }, () => {
      const worker = fork(join(__dirname, 'pictureWorker.ts'));
      let current: Order | undefined;
      const next = () => {
        current = waiting.pop();
        if (current) worker.send(current);
        else worker.disconnect();
      };
      worker.on('message', (drawn) => {
        results.push(drawn as Drawn);
        next();
        if (results.length === orders.length) resolve(results);
      });
      worker.on('exit', () => {
        if (!current) return;
        reject(new Error(`${current.name} could not be drawn.`));
        for (const other of workers) other.kill();
      });
      next();
      return worker;
    });
    if (!orders.length) resolve(results);
  });

/** Removes files that were drawn earlier but are no longer in the table of pictures. */
const removeStale = (marks: Marks) => {
  const named = new Set(
    PLACE_NAMES.flatMap((place) =>
      Object.keys(picturesOf(place)).flatMap((name) => FOLDERS.map((folder) => fileOf(place, folder, name))),
    ),
  );
  for (const file of Object.keys(marks).filter((marked) => !named.has(marked))) {
    rmSync(file, { force: true });
    delete marks[file];
  }
};

const main = async () => {
  const { values } = parseArgs({
    options: {
      edition: { type: 'string', multiple: true, default: [] },
      only: { type: 'string', default: '' },
      place: { type: 'string', default: '' },
    },
  });
  const started = Date.now();
  const editions = editionsOf(values.edition);
  const marks = readMarks();
  const known = readDrawn();
  const orders = PLACE_NAMES.filter((place) => place.startsWith(values.place)).flatMap((place) =>
    Object.keys(picturesOf(place))
      .filter((name) => name.startsWith(values.only))
      .map((name): Order => ({ place, name, editions, marks: {}, known: known[drawnName(place, name)] })),
  );
  for (const order of orders) {
    for (const folder of FOLDERS) {
      const file = fileOf(order.place, folder, order.name);
      if (marks[file]) order.marks[file] = marks[file];
    }
  }
  const drawn = await drawAll(orders);
  Object.assign(marks, ...drawn.map((result) => result.marks));
  removeStale(marks);
  writeMarks(marks);
  if (editions === EDITION_NAMES) {
    for (const { order, whole } of drawn) known[drawnName(order.place, order.name)] = whole;
    const names = new Set(
      PLACE_NAMES.flatMap((place) => Object.keys(picturesOf(place)).map((name) => drawnName(place, name))),
    );
    writeDrawn(Object.fromEntries(Object.entries(known).filter(([name]) => names.has(name))));
  }
  await writeSlotIndex();
  const files = drawn.reduce((sum, { written }) => sum + written, 0);
  if (files || values.only || values.edition.length) await drawSheets(editions, values.only);
  console.log(`${files} files written in ${Math.round((Date.now() - started) / 1000)} s`);
};

main().catch((error: unknown) => {
  console.error(error);
  process.exitCode = 1;
});
