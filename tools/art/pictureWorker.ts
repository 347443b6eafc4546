// A job for this worker process, which draws one picture at a time for all editions.
import { createHash } from 'node:crypto';
import { existsSync, rmSync } from 'node:fs';
import { packed, svg, type Picture } from './core/picture';
import { EDITION_NAMES, inEdition, type EditionName } from './editions';
import { fileOf, writeFile, type Folder, type Marks, type PlaceName } from './files';
import { picturesOf } from './pictures';

export interface Order {
  place: PlaceName;
  name: string;
  editions: EditionName[];
  /** The fingerprints of what the files already hold. */
  marks: Marks;
}

export interface Drawn {
  order: Order;
  marks: Marks;
  written: number;
}

const markOf = (markup: string, { scale = 1, smooth = false }: Picture) =>
  createHash('sha1').update(`${scale} ${smooth} ${markup}`).digest('hex').slice(0, 16);

/** A picture that comes out the same for every edition is written once, into the common folder. */
const draw = async ({ place, name, editions, marks }: Order) => {
  const picture = picturesOf(place)[name]!;
  const drawings = EDITION_NAMES.map((edition) =>
    inEdition(edition, () => {
      // Some sizes depend on the edition: the copy fixes them at this edition's values.
      const sized = { ...picture };
      return { sized, markup: svg(sized) };
    }),
  );
  const isCommon = drawings.every(({ markup }) => markup === drawings[0]!.markup);
  const folders: Folder[] = isCommon ? ['common'] : editions;
  const unwanted: Folder[] = isCommon ? EDITION_NAMES : ['common'];
  for (const folder of unwanted) rmSync(fileOf(place, folder, name), { force: true });
  const result: Marks = {};
  let written = 0;
  for (const folder of folders) {
    const file = fileOf(place, folder, name);
    const { sized, markup } = drawings[folder === 'common' ? 0 : EDITION_NAMES.indexOf(folder)]!;
    result[file] = markOf(markup, sized);
    if (marks[file] === result[file] && existsSync(file)) continue;
    // Sequential, because each process is meant to use one core.
    writeFile(file, await packed(name, sized, markup));
    written++;
  }
  return { marks: result, written };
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
