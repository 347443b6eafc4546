/** Browsers release the wake lock themselves when the page is hidden. Some lack the API. */
export const keepAwake = () => {
  const lock = navigator.wakeLock?.request('screen').catch(() => undefined);
  return () => void lock?.then((granted) => granted?.release());
};
