import { join } from 'node:path';
import { SOUNDS } from './sounds';

const ROOT = join(__dirname, '../..');

export const FOLDERS = {
  app: join(ROOT, 'src/shared/assets/common/sounds'),
  games: join(ROOT, 'backend/sounds'),
  /** Uncompressed, to listen to; not committed. */
  wav: join(ROOT, 'dist/sound'),
} as const;

export const folderOf = (name: string) => (SOUNDS[name]?.isForGames ? FOLDERS.games : FOLDERS.app);
