import { useEffect, useEffectEvent, useState } from 'react';
import { TimerRegistry } from '../../../shared/timerRegistry';
import { vipPassEnd } from '../../../state/consumables';
import type { GameRoom } from '../../../state/games';
import { store, useAppSelector } from '../../../state/store';
import { refreshActiveConsumables } from '../../offers/public';
import { fetchGameRooms } from '../fetchGameRooms';

/**
 * Follows the VIP pass of a player in a room. The room closes when the pass runs out, unless the player needs none; a new
 * pass opens it again, and so may the server's next list of rooms.
 */
export const useVipPass = (rooms: GameRoom[]) => {
  const passEnd = useAppSelector(({ consumables }) => vipPassEnd(consumables));
  const needsNoPass = useAppSelector(({ consumables }) => consumables.unlimitedVipAccess);
  const [lastPass, setLastPass] = useState(passEnd);
  const [ended, setEnded] = useState({ pass: 0, rooms });
  if (passEnd !== undefined && passEnd !== lastPass) setLastPass(passEnd);

  const onEnd = useEffectEvent(async (pass: number) => {
    if (pass <= ended.pass) return;
    // The pass may have been extended on the server; its new seconds then set banner and timer.
    if (passEnd !== undefined) await refreshActiveConsumables();
    if ((vipPassEnd(store.getState().consumables) ?? 0) > pass) return;
    setEnded({ pass, rooms });
    // The side menu must know too that the room is closed.
    void fetchGameRooms(true);
  });
  useEffect(() => {
    if (lastPass === undefined) return undefined;
    // The server may say that there is none any more before its time is up here.
    const timer = TimerRegistry.register(Math.max(0, (passEnd ?? 0) - Date.now()), () => void onEnd(lastPass));
    return () => TimerRegistry.unregister(timer);
  }, [passEnd, lastPass]);

  const isRunning = passEnd !== undefined && passEnd > ended.pass;
  return {
    /** In milliseconds since 1970; 0 without a pass. */
    timeRemaining: isRunning ? passEnd : 0,
    hasEnded: !isRunning && !needsNoPass && ended.pass > 0 && ended.rooms === rooms,
  };
};
