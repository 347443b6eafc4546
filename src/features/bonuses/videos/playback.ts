/** 65,400 as 1:05 */
export const millisToMinutesAndSeconds = (millis: number) => {
  const seconds = Math.round(millis / 1000);
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
};

/** Per cent of the video. The last report comes a little before the end, so 99 counts as all. */
export const playedPercent = (seconds: number, duration: number) => {
  const percent = duration > 0 ? (seconds / duration) * 100 : 0;
  return percent >= 99 ? 100 : percent;
};

const HOST = /^https?:\/\/(?:[^/?#\\]*@)?([^/?#:\\]+)/i;

/** The id in a YouTube address, empty if it names none. Undefined for any other address. */
export const youTubeIdOf = (url: string) => {
  const host = HOST.exec(url)?.[1]?.toLowerCase();
  if (host !== 'youtube.com' && !host?.endsWith('.youtube.com')) return undefined;
  return url.split('v=')[1]?.split('&')[0] ?? '';
};
