import { isDeepStrictEqual } from 'node:util';

/** An item as a player was sent it. `sentAt` is missing in older records. */
export type Shown<Item> = Item & { sentAt?: number };

const MOST_ITEMS = 200;

/**
 * Adds what a player is sent now to the list of what they were shown. What an item was before stays too: a payment for
 * it may be confirmed much later.
 */
export const withShown = <Item extends { id: unknown }>(shown: Shown<Item>[], items: Item[], now: number) => {
  const isNew = (item: Item) => {
    const last = shown.findLast(({ id }) => id === item.id);
    return !last || !isDeepStrictEqual({ ...last, sentAt: 0 }, { ...item, sentAt: 0 });
  };
  const added = items.filter(isNew).map((item) => Object.assign(structuredClone(item), { sentAt: now }));
  return [...shown, ...added].slice(-MOST_ITEMS);
};

/** What a player had been shown at this time, the latest first. */
export const shownAt = <Item>(shown: Shown<Item>[], time: number) =>
  shown.filter(({ sentAt = 0 }) => sentAt <= time).toReversed();
