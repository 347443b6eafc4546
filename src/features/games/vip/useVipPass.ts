import { useEffect, useEffectEvent, useState } from 'react';
import { TimerRegistry } from '../../../shared/timerRegistry';
import { vipPassEnd } from '../../../state/consumables';
import type { GameRoom } from '../../../state/games';
import { useAppSelector } from '../../../state/store';
import { fetchGameRooms } from '../fetchGameRooms';

/**
 * Follows the VIP pass of a player in a room. The room closes when the pass runs out, unless the player needs none; a new
 * pass opens it again, and so may the server's next list of rooms.
 */
export const useVipPass = (rooms: GameRoom[]) => {
  const passEnd = useAppSelector(({ consumables }) => vipPassEnd(consumables));
  const needsNoPass = useAppSelector(({ consumables }) => consumables.unlimitedVipAccess);
  const [ended, setEnded] = useState<{ passEnd: number; rooms: GameRoom[] }>();

  const onEnd = useEffectEvent((end: number) => {
    setEnded({ passEnd: end, rooms });
    // The side menu must know too that the room is closed.
    void fetchGameRooms(true);
  });
  useEffect(() => {
    if (passEnd === undefined) return undefined;
    const timer = TimerRegistry.register(Math.max(0, passEnd - Date.now()), () => onEnd(passEnd));
    return () => TimerRegistry.unregister(timer);
  }, [passEnd]);

  const isRunning = passEnd !== undefined && passEnd > (ended?.passEnd ?? 0);
  return {
    /** In milliseconds since 1970; 0 without a pass. */
    timeRemaining: isRunning ? passEnd : 0,
    hasEnded: !isRunning && !needsNoPass && ended?.rooms === rooms,
  };
};
