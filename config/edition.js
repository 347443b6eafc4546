/** The edition being built: its build configuration and the paths of its assets. Shared by Metro, Jest and Expo. */
const fs = require('node:fs');
const path = require('node:path');
const { parseEnv } = require('node:util');

const fileOf = (name) => path.join(__dirname, `${name}.env`);
/** Each edition has an `.env` file here. `common.env` is shared by all, `local.env` is for this machine. */
const editions = fs
  .readdirSync(__dirname)
  .filter((file) => file.endsWith('.env') && !['common.env', 'local.env'].includes(file))
  .map((file) => file.slice(0, -'.env'.length));
const edition = process.env.EDITION || 'dmu';
if (!editions.includes(edition)) {
  console.error(`There is no edition "${edition}"; there are ${editions.join(', ')}.`);
  process.exit(1);
}

const read = (name) => (fs.existsSync(fileOf(name)) ? parseEnv(fs.readFileSync(fileOf(name), 'utf8')) : {});

/**
 * The back-end that was chosen for this machine, if one was. The one in an edition's own file is for its phones: the
 * browser build shall not play there by accident. @returns {string | undefined}
 */
const chosenApiRoot = () => {
  const [root] = (process.env.API_ROOT || read('local').API_ROOT || '').replace(/\/+$/, '').split(',');
  if (!root || root.includes('${LOCAL_BACKEND}')) return undefined;
  return root.includes('://') ? root : `https://${root}`;
};

/**
 * Merges the `.env` files: common, then the edition's, then local. A release leaves out what was set on this machine: it
 * would ship with the server of the last test. @returns {Record<string, string>}
 */
const buildConfig = () => {
  const { ENVIRONMENT, API_ROOT } = process.env;
  const own = { ...read('common'), ...read(edition) };
  const local = { ...read('local'), ...(ENVIRONMENT && { ENVIRONMENT }), ...(API_ROOT && { API_ROOT }) };
  const isRelease = (local.ENVIRONMENT ?? own.ENVIRONMENT) === 'PROD';
  const settings = { ...own, ...(isRelease ? { ENVIRONMENT: 'PROD' } : local), APPLICATION_TARGET: edition };
  const filledIn = (value) => value.replaceAll('${LOCAL_BACKEND}', settings.LOCAL_BACKEND);
  return Object.fromEntries(Object.entries(settings).map(([key, value]) => [key, filledIn(value)]));
};

/** Modules under `@edition/` that are generated for each build. */
const generated = {
  buildConfig: path.join(__dirname, `../.generated/${edition}.json`),
  preloadList: path.join(__dirname, `../.generated/${edition}-preloadList.js`),
};

/** Candidate paths of an `@edition/` import, in order of priority. */
const editionFiles = (name) =>
  name in generated
    ? [generated[name]]
    : [edition, 'common'].map((folder) => path.join(__dirname, '../src/shared/assets', folder, name));

const write = (file, text) => {
  if (fs.existsSync(file) && fs.readFileSync(file, 'utf8') === text) return;
  fs.mkdirSync(path.dirname(file), { recursive: true });
  fs.writeFileSync(file, text);
};
const writeBuildConfig = () => write(generated.buildConfig, JSON.stringify(buildConfig()));

/** Generates the module that lists those pictures of `preloadList.json` which this edition has. */
const writePreloadList = () => {
  const pictures = require('./preloadList.json').map((name) => `images/${name}`);
  const found = pictures.filter((name) => editionFiles(name).some((file) => fs.existsSync(file)));
  write(generated.preloadList, `export default [${found.map((name) => `require('@edition/${name}')`).join(',')}];`);
};

module.exports = { edition, editions, buildConfig, chosenApiRoot, writeBuildConfig, writePreloadList, editionFiles };
