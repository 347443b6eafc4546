import { useEffect, useEffectEvent, useState } from 'react';
import { fetchGameRooms } from '#/features/games/fetchGameRooms';
import { refreshActiveConsumables } from '#/features/offers/public';
import { TimerRegistry } from '#/shared/timerRegistry';
import { vipPassEnd } from '#/state/consumables';
import type { GameRoom } from '#/state/games';
import { store, useAppSelector } from '#/state/store';

/**
 * Tracks the VIP pass while the player is in a room. The room closes when the pass expires, unless the player has
 * unlimited access. A new pass reopens it, and so can the next rooms reply.
 */
export const useVipPass = (rooms: GameRoom[]) => {
  const passEnd = useAppSelector(({ consumables }) => vipPassEnd(consumables));
  const needsNoPass = useAppSelector(({ consumables }) => consumables.unlimitedVipAccess);
  const [lastPass, setLastPass] = useState(passEnd);
  const [ended, setEnded] = useState({ pass: 0, rooms });
  if (passEnd !== undefined && passEnd !== lastPass) setLastPass(passEnd);

  const onEnd = useEffectEvent(async (pass: number) => {
    if (pass <= ended.pass) return;
    // The pass may have been extended on the server; the refresh then updates the banner and the timer.
    if (passEnd !== undefined) await refreshActiveConsumables();
    if ((vipPassEnd(store.getState().consumables) ?? 0) > pass) return;
    setEnded({ pass, rooms });
    // Refetched so that the side menu shows the room as locked too.
    void fetchGameRooms(true);
  });
  useEffect(() => {
    if (lastPass === undefined) return undefined;
    // Fires at once if the server reports the pass as gone before its local end time.
    const timer = TimerRegistry.register(Math.max(0, (passEnd ?? 0) - Date.now()), () => void onEnd(lastPass));
    return () => TimerRegistry.unregister(timer);
  }, [passEnd, lastPass]);

  const isRunning = passEnd !== undefined && passEnd > ended.pass;
  return {
    /** Unix time in milliseconds; 0 without a pass. */
    timeRemaining: isRunning ? passEnd : 0,
    hasEnded: !isRunning && !needsNoPass && ended.pass > 0 && ended.rooms === rooms,
  };
};
