import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { OTHER_FOLDER } from '../scripts/steps/otherFolder';
import { StartProblem } from './startProblem';

/** Records by name ("settings", "players/123"), kept as JSON. */
export type Storage = {
  read(name: string): unknown;
  /** Writes records, and removes those that are undefined. If one cannot be written, none is changed. */
  save(records: ReadonlyMap<string, unknown>): void;
  /** Names of the records in a folder. */
  list(folder: string): string[];
};

const inMemory = (): Storage => {
  const records = new Map<string, string>();
  return {
    read: (name) => JSON.parse(records.get(name) ?? 'null') as unknown,
    save(changes) {
      for (const [name, record] of changes) {
        if (record === undefined) records.delete(name);
        else records.set(name, JSON.stringify(record));
      }
    },
    list: (folder) => [...records.keys()].filter((name) => name.startsWith(`${folder}/`)),
  };
};

/** What can't be read is not missing: taken for it, it would be replaced by the next change. */
const unlessMissing = <Found>(place: string, read: () => Found) => {
  try {
    return read();
  } catch (error) {
    const { code, message } = error as NodeJS.ErrnoException;
    if (code === 'ENOENT') return undefined;
    const [reason] = message.split(', ');
    throw new StartProblem(
      `${place} can't be read: ${reason}. Mend it, or choose another folder: DATA_DIR=${OTHER_FOLDER} npm start`,
    );
  }
};

/**
 * One file per record. Files are replaced atomically, and only by what is on the disk (`flush`), so that a crash or a
 * power cut leaves either the old or the new record.
 */
const inFolder = (root: string): Storage => {
  const fileOf = (name: string) => path.join(root, `${name}.json`);
  return {
    read(name) {
      const file = fileOf(name);
      return unlessMissing(file, () => JSON.parse(readFileSync(file, 'utf8')) as unknown) ?? null;
    },
    save(records) {
      const changes = [...records].map(([name, record]) => ({ file: fileOf(name), record }));
      const written = changes.filter(({ record }) => record !== undefined);
      try {
        for (const { file, record } of written) {
          mkdirSync(path.dirname(file), { recursive: true, mode: 0o700 });
          writeFileSync(`${file}.new`, `${JSON.stringify(record, null, 2)}\n`, { mode: 0o600, flush: true });
        }
      } catch (error) {
        // What a full disk has taken of them would only fill it.
        for (const { file } of written) rmSync(`${file}.new`, { force: true });
        throw error;
      }
      for (const { file, record } of changes) {
        if (record === undefined) rmSync(file, { force: true });
        else renameSync(`${file}.new`, file);
      }
    },
    list(folder) {
      const isRecord = (file: string) => file.endsWith('.json');
      const place = path.join(root, folder);
      return (unlessMissing(place, () => readdirSync(place)) ?? [])
        .filter(isRecord)
        .map((file) => `${folder}/${file.slice(0, -'.json'.length)}`);
    },
  };
};

export const openStorage = (folder?: string): Storage => (folder ? inFolder(path.resolve(folder)) : inMemory());
