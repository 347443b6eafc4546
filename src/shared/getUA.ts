/** The user agent, with a fallback for phones, which have none (and under Jest no `navigator` at all). */
export const getUA = () => (globalThis.navigator as Navigator | undefined)?.userAgent || 'React Native';
