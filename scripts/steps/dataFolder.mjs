import { accessSync, constants, mkdirSync } from 'node:fs';
import path from 'node:path';
import { inUseMessage, isInUse } from './claimFolder.mjs';
import { OTHER_FOLDER } from './otherFolder.js';
import { giveUp } from './run.mjs';

const { DATA_DIR = '.data' } = process.env;

/** Exits if players cannot be saved, or another back-end has the folder. Call it before building, to fail fast. */
export const checkDataFolder = async () => {
  try {
    // A start as another user may have left the inner folder behind.
    for (const folder of [DATA_DIR, path.join(DATA_DIR, 'players')]) {
      mkdirSync(folder, { recursive: true, mode: 0o700 });
      accessSync(folder, constants.R_OK | constants.W_OK | constants.X_OK);
    }
  } catch {
    giveUp(
      `DATA_DIR is "${DATA_DIR}", where players can't be saved. Choose another: DATA_DIR=${OTHER_FOLDER} npm start`,
    );
  }
  if (await isInUse(DATA_DIR)) giveUp(inUseMessage(DATA_DIR));
};
