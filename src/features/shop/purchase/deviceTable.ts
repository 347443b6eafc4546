import { keyValue } from '#/platform/keyValue';

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

/** A table kept as one JSON text on the device. Its operations run one after another, so no change overwrites another. */
export const deviceTable = <Row>(key: string) => {
  type Table = Record<string, Row | undefined>;
  let queue: Promise<unknown> = Promise.resolve();

  const read = async (): Promise<Table> => {
    const text = await keyValue.getItem(key);
    if (text === null) return {};
    const table = parse(text);
    if (typeof table === 'object' && table !== null && !Array.isArray(table)) return table as Table;
    // Backed up under a second key: support may still recover a purchase from it.
    await keyValue.setItem(`${key}:unreadable`, text);
    await keyValue.removeItem(key);
    return {};
  };

  const inTurn = <Result>(work: (table: Table) => Result | Promise<Result>) => {
    const done = queue.then(read).then(work);
    queue = done.catch(() => {
      // The caller gets the failure; the queue goes on.
    });
    return done;
  };

  return {
    get: (id: string) => inTurn((table) => table[id]),
    /** The last added row that fits. */
    findLast: (fits: (row: Row) => boolean) =>
      inTurn((table) => Object.values(table).findLast((row) => row && fits(row))),
    /** `next` is given the stored row and returns the new one; undefined removes it. */
    change: (id: string, next: (row: Row | undefined) => Row | undefined) =>
      inTurn(async (table) => {
        const row = next(table[id]);
        if (row !== table[id]) await keyValue.setItem(key, JSON.stringify({ ...table, [id]: row }));
      }),
    keepOnly: (isKept: (row: Row) => boolean) =>
      inTurn(async (table) => {
        const kept = Object.entries(table).filter(([, row]) => row && isKept(row));
        if (kept.length < Object.keys(table).length)
          await keyValue.setItem(key, JSON.stringify(Object.fromEntries(kept)));
      }),
  };
};
