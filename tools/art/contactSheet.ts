// Contact sheets of the finished files: look at them after every change.
import { existsSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { word } from './core/lettering';
import { render, svg } from './core/picture';
import { at, box } from './core/shapes';
import { EDITION_NAMES, type EditionName } from './editions';
import { fileOf, OUTPUT, PLACE_NAMES, shownFile, type PlaceName } from './files';
import { areasOf, picturesOf } from './pictures';

const WIDTH = 1600;
const MARGIN = 20;
const GAP = 16;
const CAPTION = 18;
/** Larger pictures are scaled down. */
const LARGEST = { width: 300, height: 180 };
/** Seven in a row. */
const NARROW = { width: 206, height: 140 };
const GROUND = '#34303c';

interface Cell {
  image: Buffer;
  width: number;
  height: number;
  caption: string;
}

const cellOf = async (file: string, caption: string, largest = LARGEST): Promise<Cell> => {
  const { data, info } = await sharp(file)
    .resize({ ...largest, fit: 'inside', withoutEnlargement: true })
    .png()
    .toBuffer({ resolveWithObject: true });
  return { image: data, width: info.width, height: info.height, caption };
};

interface Section {
  title: string;
  cells: Cell[];
}

/** Pictures in rows, under the title of their section. */
const sheet = async (sections: Section[], file: string) => {
  const placed: { input: Buffer; left: number; top: number }[] = [];
  let texts = '';
  let y = MARGIN;
  for (const { title, cells } of sections) {
    texts += at(MARGIN, y + 16, word(title, 17, { anchor: 'start' }));
    y += 30;
    let [x, tallest] = [MARGIN, 0];
    for (const { image, width, height, caption } of cells) {
      const room = Math.max(width, caption.length * 6.2);
      if (x + room > WIDTH - MARGIN) {
        y += tallest + CAPTION + GAP;
        [x, tallest] = [MARGIN, 0];
      }
      placed.push({ input: image, left: x, top: y });
      texts += at(x, y + height + 13, word(caption, 11, { anchor: 'start', weight: 500, fill: '#c8c2d4' }));
      x += Math.ceil(room) + GAP;
      tallest = Math.max(tallest, height);
    }
    y += tallest + CAPTION + 2 * GAP;
  }
  const ground = { width: WIDTH, height: y, draw: () => box(0, 0, WIDTH, y, 0, GROUND) + texts };
  await render(ground, svg(ground))
    .composite(placed)

    .png()
    .toFile(file);
};

const sectionsOf = (place: PlaceName, edition: EditionName, only: string) =>
  Promise.all(
    Object.entries(areasOf(place)).map(async ([title, pictures]): Promise<Section> => {
      const names = Object.keys(pictures).filter((name) => name.startsWith(only) && !name.includes('@'));
      const files = names.flatMap((name) => {
        const file = shownFile(place, edition, name);
        return file ? [{ file, name }] : [];
      });
      return { title, cells: await Promise.all(files.map(({ file, name }) => cellOf(file, name))) };
    }),
  );

/** The same picture in all editions that have their own. */
const sideBySide = async (place: PlaceName, only: string) => {
  const names = Object.keys(picturesOf(place)).filter(
    (name) => name.startsWith(only) && EDITION_NAMES.some((edition) => existsSync(fileOf(place, edition, name))),
  );
  const rows = names.map(async (name): Promise<Section> => {
    const editions = EDITION_NAMES.filter((edition) => existsSync(fileOf(place, edition, name)));
    const cells = editions.map((edition) => cellOf(fileOf(place, edition, name), edition, NARROW));
    return { title: name, cells: await Promise.all(cells) };
  });
  if (rows.length) await sheet(await Promise.all(rows), join(OUTPUT, `editions-${place}.png`));
};

/** One sheet for each edition and place, with the pictures whose names start with `only`. */
export const drawSheets = async (editions: readonly EditionName[], only: string) => {
  mkdirSync(OUTPUT, { recursive: true });
  if (editions.length > 1) await Promise.all(PLACE_NAMES.map((place) => sideBySide(place, only)));
  await Promise.all(
    editions.flatMap((edition) =>
      PLACE_NAMES.map(async (place) => {
        const sections = (await sectionsOf(place, edition, only)).filter(({ cells }) => cells.length);
        if (sections.length) await sheet(sections, join(OUTPUT, `${edition}-${place}.png`));
      }),
    ),
  );
};
