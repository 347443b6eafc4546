/** Built-ins that the phones' JavaScript engine lacks. `.oxlintrc.json` bans the same names in `src/`. */
const MISSING: [owner: object, ...names: string[]][] = [
  [Array.prototype, 'toSorted'],
  [Array, 'fromAsync'],
  [Object, 'groupBy'],
  [Map, 'groupBy'],
  [Map.prototype, 'getOrInsert', 'getOrInsertComputed'],
  [RegExp, 'escape'],
  [Uint8Array, 'fromBase64', 'fromHex'],
  [Uint8Array.prototype, 'toBase64', 'toHex', 'setFromBase64', 'setFromHex'],
  [ArrayBuffer.prototype, 'resize', 'transfer'],
  [JSON, 'rawJSON'],
  [Math, 'sumPrecise'],
  [Object.getPrototypeOf(Object.getPrototypeOf([].values())), 'map', 'filter', 'take', 'drop', 'flatMap', 'reduce'],
  [Object.getPrototypeOf(Object.getPrototypeOf([].values())), 'toArray', 'forEach', 'some', 'every', 'find'],
  [globalThis, 'Iterator', 'FinalizationRegistry', 'Temporal', 'Atomics'],
];

/** Deletes those built-ins, so that code which uses one fails here as it would on a phone. */
export const becomePhoneEngine = () => {
  for (const [owner, ...names] of MISSING) for (const name of names) Reflect.deleteProperty(owner, name);
};
