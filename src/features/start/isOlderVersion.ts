const parts = (version: string) => version.split('.').map((part) => parseInt(part, 10));

/**
 * Compares versions like "1.9.2" part by part. A missing part counts as 0; a pair with a non-numeric part is skipped.
 */
export const isOlderVersion = (version: string, minimum: string) => {
  if (version === minimum) return false;
  const [mine, wanted] = [parts(version), parts(minimum)];
  for (let at = 0; at < Math.max(mine.length, wanted.length); at += 1) {
    const [a, b] = [mine[at], wanted[at]];
    if (a === undefined && b !== 0) return true;
    if (b === undefined && a !== 0) return false;
    if (a! < b!) return true;
    if (a! > b!) return false;
  }
  return false;
};
