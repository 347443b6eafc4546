import { createSoundPlayer, type SoundPlayer } from '#/platform/sound';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';

const looping = new Set<SoundPlayer>();

/** Creates sound players, and pauses the looping ones while the app is in the background. */
export const NativeSoundService = {
  /** Despite its name, only loads the file and returns its player. A load failure is reported. */
  playSound({ url, loop }: { url: number; loop: boolean }) {
    const onFail = (reason: string) => {
      looping.delete(player);
      MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, { error: reason });
    };
    const player = createSoundPlayer(url, { loops: loop, onFail });
    if (loop) looping.add(player);
    return player;
  },
  pauseAllLoopingSounds() {
    for (const player of looping) player.pause();
  },
  resumeAllLoopingSounds() {
    for (const player of looping) player.resume();
  },
};
