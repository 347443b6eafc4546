/** What the phones' JavaScript engine lacks, by its owner. `.oxlintrc.json` refuses the same names in `src/`. */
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

/** Takes them away, so that code which needs one fails here as it would on a phone. */
export const becomePhoneEngine = () => {
  for (const [owner, ...names] of MISSING) for (const name of names) Reflect.deleteProperty(owner, name);
};
