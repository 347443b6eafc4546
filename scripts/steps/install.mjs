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

/** Runs `npm ci`, unless node_modules already matches package-lock.json. */
export const installMissing = async () => {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) giveUp(`This needs Node 20.19 or newer; this is ${process.version}.`);
  if (isInstalled()) return;
  console.log('Installing what is missing. The first time this takes about a minute.');
  const { code } = await run('npm ci --include=dev --loglevel=error');
  if (code) giveUp('The packages could not be installed; npm says why above.');
};
