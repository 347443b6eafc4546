/** Browsers let the screen sleep again by themselves when the page is hidden. Some have no such wish to grant. */
export const keepAwake = () => {
  const lock = navigator.wakeLock?.request('screen').catch(() => undefined);
  return () => void lock?.then((granted) => granted?.release());
};
