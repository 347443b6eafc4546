import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

/** Records by name ("settings", "players/123"), kept as JSON. */
export type Storage = {
  read(name: string): unknown;
  write(name: string, record: unknown): void;
  remove(name: string): void;
  /** Names of the records in a folder. */
  list(folder: string): string[];
};

const inMemory = (): Storage => {
  const records = new Map<string, string>();
  return {
    read: (name) => JSON.parse(records.get(name) ?? 'null') as unknown,
    write: (name, record) => void records.set(name, JSON.stringify(record)),
    remove: (name) => void records.delete(name),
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
    write(name, record) {
      const file = fileOf(name);
      mkdirSync(path.dirname(file), { recursive: true, mode: 0o700 });
      writeFileSync(`${file}.new`, `${JSON.stringify(record, null, 2)}\n`, { mode: 0o600 });
      renameSync(`${file}.new`, file);
    },
    remove: (name) => rmSync(fileOf(name), { force: true }),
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
