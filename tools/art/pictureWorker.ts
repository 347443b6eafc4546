// A job for this worker process, which draws one picture at a time for all editions.
import { existsSync, rmSync } from 'node:fs';
import { packed } from './core/picture';
import { drawingsOf, markOf, wholeMark } from './drawings';
import { EDITION_NAMES, type EditionName } from './editions';
import { fileOf, writeFile, type Folder, type Marks, type PlaceName } from './files';
import { picturesOf } from './pictures';

export interface Order {
  place: PlaceName;
  name: string;
  editions: EditionName[];
  /** The fingerprints of what the files already hold. */
  marks: Marks;
  /** The picture's mark in the record that is committed with the files. */
  known?: string;
}

export interface Drawn {
  order: Order;
  marks: Marks;
  whole: string;
  written: number;
}

/** A picture that comes out the same for every edition is written once, into the common folder. */
const draw = async ({ place, name, editions, marks, known }: Order) => {
  const drawings = drawingsOf(picturesOf(place)[name]!);
  const whole = wholeMark(drawings);
  const isCommon = drawings.every(({ markup }) => markup === drawings[0]!.markup);
  const folders: Folder[] = isCommon ? ['common'] : editions;
  const unwanted: Folder[] = isCommon ? EDITION_NAMES : ['common'];
  for (const folder of unwanted) rmSync(fileOf(place, folder, name), { force: true });
  const result: Marks = {};
  let written = 0;
  for (const folder of folders) {
    const file = fileOf(place, folder, name);
    const drawing = drawings[folder === 'common' ? 0 : EDITION_NAMES.indexOf(folder)]!;
    result[file] = markOf(drawing);
    if ((marks[file] === result[file] || known === whole) && existsSync(file)) continue;
    // Sequential, because each process is meant to use one core.
    writeFile(file, await packed(name, drawing.sized, drawing.markup));
    written++;
  }
  return { marks: result, whole, written };
};

process.on('message', (order: Order) => {
  draw(order).then(
    (result) => process.send?.({ order, ...result } satisfies Drawn),
    (error: unknown) => {
      console.error(error);
      process.exit(1);
    },
  );
});
