import { createSoundPlayer, type SoundPlayer } from '../../platform/sound';
import { EVENT_TYPES } from '../analytics/eventTypes';
import { MetricsFacade } from '../analytics/metricsFacade';

const looping = new Set<SoundPlayer>();

/** Makes players, and silences what loops while the app lies in the background. */
export const NativeSoundService = {
  /** Only loads the file; nothing is heard until the player is told to play. A file that cannot be loaded is reported. */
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
