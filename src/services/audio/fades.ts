/*
 * Fades a player's volume in steps on a timer, with at most one timer per player in the shared
 * map. Anything else that sets the volume must call cancelFade first, or the next tick carries on
 * the old fade.
 */
import type { SoundPlayer } from '#/platform/sound';

const TICK_MS = 200;
const STEP = 0.1;

const running = new Map<SoundPlayer, ReturnType<typeof setInterval>>();

export const cancelFade = (player: SoundPlayer) => {
  clearInterval(running.get(player));
  running.delete(player);
};

/** Changes the volume by `step` every 200 ms until it reaches `end`. Cancels a running fade of this player. */
const fade = (player: SoundPlayer, step: number, end: number, onEnd: () => void) => {
  cancelFade(player);
  const tick = () => {
    // Rounded because 0.1 added up ten times gives 0.9999999999999999, which would miss the end
    // and cost an extra tick.
    const next = Math.round((player.getVolume() + step) * 100) / 100;
    const isLast = step > 0 ? next >= end : next <= end;
    player.setVolume(isLast ? end : next);
    if (!isLast) return;
    // The timer is cleared before onEnd, so the fade is over when the player stops.
    cancelFade(player);
    onEnd();
  };
  running.set(player, setInterval(tick, TICK_MS));
};

export const fadeToFull = (player: SoundPlayer) => fade(player, STEP, 1, () => {});

export const fadeToSilence = (player: SoundPlayer) => fade(player, -STEP, 0, () => player.stop());
