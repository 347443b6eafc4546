/*
 * Pins down the rounding and address rules that the video screen relies on.
 */
import { millisToMinutesAndSeconds, playedPercent, youTubeIdOf } from './playback';

// 59,600 ms are rounded to 60 seconds before minutes are split off, so they never read 0:60.
test.each([
  [0, '0:00'],
  [59_600, '1:00'],
  [65_400, '1:05'],
])('%i ms read %s', (millis, text) => expect(millisToMinutesAndSeconds(millis)).toBe(text));

test.each([
  [15, 30, 50],
  [29.8, 30, 100],
  [5, 0, 0],
])('%d of %d seconds fill %d per cent of the bar', (seconds, duration, percent) =>
  expect(playedPercent(seconds, duration)).toBe(percent),
);

// Only the host counts: a lookalike name, or youtube.com before an @ or in the path, gives
// undefined.
test.each([
  ['https://www.youtube.com/watch?v=abc&t=4', 'abc'],
  ['https://YouTube.com:443/watch?v=abcv=def', 'abc'],
  ['https://notyoutube.com/watch?v=abc', undefined],
  ['https://youtube.com@example.com/watch?v=abc', undefined],
  ['https://example.com/youtube.com/a.mp4?v=2', undefined],
])('%s has the YouTube id %s', (url, id) => expect(youTubeIdOf(url)).toBe(id));
