// The pictures' folders, and the record of what was last drawn into each file.
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { EDITION_NAMES, type EditionName } from './editions';

const ROOT = join(__dirname, '../..');

/** Contact sheets and other files that are not committed. */
export const OUTPUT = join(ROOT, 'dist/art');

/** The folder of an edition; `common` holds what does not differ between editions. */
export type Folder = EditionName | 'common';
export const FOLDERS: readonly Folder[] = [...EDITION_NAMES, 'common'];

const PLACES = {
  app: (folder: Folder) => join(ROOT, 'src/shared/assets', folder, 'images'),
  backend: (folder: Folder) => join(ROOT, 'backend/pictures', folder),
};
export type PlaceName = keyof typeof PLACES;
export const PLACE_NAMES = Object.keys(PLACES) as PlaceName[];

export const fileOf = (place: PlaceName, folder: Folder, name: string) => join(PLACES[place](folder), name);

export const writeFile = (file: string, content: string | Buffer) => {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, content);
};

/** The file that an edition shows: its own, else the common one. */
export const shownFile = (place: PlaceName, edition: EditionName, name: string) =>
  [fileOf(place, edition, name), fileOf(place, 'common', name)].find(existsSync);

/** For each file, a fingerprint of what was drawn into it. */
export type Marks = Record<string, string>;

const MARKS = join(OUTPUT, 'drawn.json');
export const readMarks = (): Marks => (existsSync(MARKS) ? (JSON.parse(readFileSync(MARKS, 'utf8')) as Marks) : {});
export const writeMarks = (marks: Marks) => writeFile(MARKS, JSON.stringify(marks));

/** The marks of all pictures as they were when their files were made, by place and name. Committed with the files. */
const DRAWN = join(__dirname, 'drawn.json');
export const readDrawn = () => (existsSync(DRAWN) ? (JSON.parse(readFileSync(DRAWN, 'utf8')) as Marks) : {});
export const writeDrawn = (marks: Marks) => {
  const sorted = Object.fromEntries(Object.entries(marks).toSorted(([a], [b]) => (a < b ? -1 : 1)));
  writeFile(DRAWN, `${JSON.stringify(sorted, null, 2)}\n`);
};
export const drawnName = (place: PlaceName, name: string) => `${place}/${name}`;
