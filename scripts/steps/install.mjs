import { existsSync, readFileSync } from 'node:fs';
import { giveUp, run } from './run.mjs';

const packagesOf = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {});

const isInstalled = () => {
  const installed = packagesOf('node_modules/.package-lock.json');
  // Optional packages may be for another platform.
  return Object.entries(packagesOf('package-lock.json')).every(
    ([folder, { version, optional }]) => !folder || optional || installed[folder]?.version === version,
  );
};

/** npm does not retry a download that stalls. What has arrived by then is cached, so a second attempt is short. */
const install = async (attempts = 3) => {
  const { code } = await run('npm ci --include=dev --loglevel=error --fetch-timeout=30000');
  if (!code || attempts === 1) return code;
  console.log('Trying again.');
  return install(attempts - 1);
};

/** Runs `npm ci`, unless node_modules already matches package-lock.json. */
export const installMissing = async () => {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) giveUp(`This needs Node 20.19 or newer; this is ${process.version}.`);
  if (isInstalled()) return;
  console.log('Installing what is missing. The first time this takes about a minute.');
  if (await install()) giveUp('The packages could not be installed; npm says why above.');
};
