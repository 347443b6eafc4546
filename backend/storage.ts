import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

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

/** One file per record. Files are replaced atomically, so that a crash leaves either the old or the new record. */
const inFolder = (root: string): Storage => {
  const fileOf = (name: string) => path.join(root, `${name}.json`);
  return {
    read(name) {
      const file = fileOf(name);
      let text: string;
      try {
        text = readFileSync(file, 'utf8');
      } catch {
        return null;
      }
      try {
        return JSON.parse(text) as unknown;
      } catch {
        renameSync(file, `${file}.broken`);
        console.warn(`${file} is no JSON. It was set aside as ${file}.broken.`);
        return null;
      }
    },
    save(records) {
      const changes = [...records].map(([name, record]) => ({ file: fileOf(name), record }));
      const written = changes.filter(({ record }) => record !== undefined);
      try {
        for (const { file, record } of written) {
          mkdirSync(path.dirname(file), { recursive: true, mode: 0o700 });
          writeFileSync(`${file}.new`, `${JSON.stringify(record, null, 2)}\n`, { mode: 0o600 });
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
      try {
        return readdirSync(path.join(root, folder))
          .filter(isRecord)
          .map((file) => `${folder}/${file.slice(0, -'.json'.length)}`);
      } catch {
        return [];
      }
    },
  };
};

export const openStorage = (folder?: string): Storage => (folder ? inFolder(path.resolve(folder)) : inMemory());
