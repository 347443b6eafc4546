// Fails if the code imports a picture or sound that an edition lacks, if an edition's assets are too large, or if a
// picture is clipped by its own edge or older than its drawing.
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';
import { cutEdges } from './cutOff';
import { drawingsOf, wholeMark } from './drawings';
import { drawnName, PLACE_NAMES, readDrawn } from './files';
import { picturesOf } from './pictures';

const ROOT = path.join(__dirname, '../..');
const ASSETS = path.join(ROOT, 'src/shared/assets');

/**
 * A folder that doesn't exist counts as empty, since an edition need not have every kind of asset.
 * The recursive listing also names subfolders, hence the last filter.
 */
const filesIn = (folder: string) =>
  (existsSync(folder) ? (readdirSync(folder, { recursive: true }) as string[]) : [])
    .map((name) => path.join(folder, name))
    .filter((file) => statSync(file).isFile());

/**
 * Each entry beside `common` is taken for an edition, so a stray file or folder here would be
 * reported as one that lacks pictures.
 */
const editions = readdirSync(ASSETS).filter((name) => name !== 'common');

/** Names under `@edition/images` and `@edition/sounds`, each with the file that uses it. */
type Asked = [name: string, by: string][];

const inCode = filesIn(path.join(ROOT, 'src'))
  .filter((file) => /\.tsx?$/.test(file) && !file.endsWith('.d.ts'))
  .flatMap((file): Asked => {
    // Captures the path after the alias up to the file's extension, as in
    // `images/Lobby_Assets/Background.jpg`. It searches plain text, so a path in a comment counts
    // too, and one put together at run time isn't found.
    const names = readFileSync(file, 'utf8').matchAll(/@edition\/((?:images|sounds)\/[^'"`\n]+\.\w+)/g);
    return [...names].map(([, name = '']) => [name, path.relative(ROOT, file)]);
  });

const PRELOADED = 'config/preloadList.json';
const preloaded = (JSON.parse(readFileSync(path.join(ROOT, PRELOADED), 'utf8')) as string[]).map(
  (name): Asked[number] => [`images/${name}`, PRELOADED],
);

/**
 * One entry per name. Later ones win, so a message names a source file rather than the preload
 * list if both ask.
 */
const asked = new Map([...preloaded, ...inCode]);

/**
 * A file in either the edition's own folder or the common one is enough.
 */
const lacking = editions.flatMap((edition) =>
  [...asked]
    .filter(([name]) => ![edition, 'common'].some((folder) => existsSync(path.join(ASSETS, folder, name))))
    .map(([name, by]) => `${edition} lacks ${name}, which ${by} asks for.`),
);

const MB = 1_000_000;
const LIMITS = { images: 8 * MB, sounds: 2.5 * MB };

const weight = (folder: string) => filesIn(folder).reduce((sum, file) => sum + statSync(file).size, 0);

const heavy = editions.flatMap((edition) =>
  Object.entries(LIMITS).flatMap(([kind, limit]) => {
    // Common files count towards every edition: 6.5 MB of its own and 2 MB in common make 8.5,
    // which is over the limit for images.
    const size = weight(path.join(ASSETS, edition, kind)) + weight(path.join(ASSETS, 'common', kind));
    return size > limit ? [`${edition} has ${(size / MB).toFixed(1)} MB of ${kind}; ${limit / MB} MB are enough.`] : [];
  }),
);

const cutOff = async () => {
  const pictures = [ASSETS, path.join(ROOT, 'backend/pictures')]
    .flatMap(filesIn)
    .filter((file) => file.endsWith('.png'));
  const cuts = await Promise.all(pictures.map(async (file) => ({ file, edges: await cutEdges(file) })));
  return cuts
    .filter(({ edges }) => edges.length > 0)
    .map(({ file, edges }) => `${path.relative(ROOT, file)} is cut off by its edge: ${edges.join(', ')}.`);
};

/**
 * Compares the mark noted when a picture was drawn with that of its present drawings. A picture
 * without a noted mark counts as stale as well.
 */
const stale = () => {
  const drawn = readDrawn();
  return PLACE_NAMES.flatMap((place) =>
    Object.entries(picturesOf(place))
      .filter(([name, picture]) => drawn[drawnName(place, name)] !== wholeMark(drawingsOf(picture)))
      .map(([name]) => `${drawnName(place, name)} is older than its drawing: npm run art`),
  );
};

const main = async () => {
  const faults = [...lacking, ...heavy, ...(await cutOff()), ...stale()];
  // Without this, a moved source folder would leave nothing to look for and the check would pass.
  if (inCode.length === 0) faults.push('No picture is asked for: is the code where it was?');
  for (const fault of faults) console.error(fault);
  console.log(`${asked.size} pictures and sounds for each of ${editions.length} editions`);
  // Sets the code instead of exiting at once, so that pending output is still written.
  process.exitCode = faults.length ? 1 : 0;
};

void main();
