import type { Player } from '../player';
import type { Settings } from '../settings';

const RESET_AFTER_MS = 86_400_000;

/** How many videos are left, and for how long. The count starts again a day after its first paid viewing. */
export const videoStock = ({ videos: { perDay } }: Settings, { videos }: Player, now: number) => {
  if (videos.resetAt > 0 && videos.resetAt <= now) Object.assign(videos, { watched: 0, resetAt: 0 });
  if (videos.watched > 0 && videos.resetAt === 0) videos.resetAt = now + RESET_AFTER_MS;
  return {
    left: Math.max(perDay - videos.watched, 0),
    secondsUntilReset: Math.max(Math.ceil((videos.resetAt - now) / 1000), 0),
  };
};
