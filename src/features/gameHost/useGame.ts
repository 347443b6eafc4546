import { useEffect, useRef, useState } from 'react';
import { SoundManager } from '../../services/audio/soundManager';
import { setGameId, setLastGameVisited } from '../../state/games';
import { store } from '../../state/store';
import { GameRoomService } from '../games/public';
import { onGameUnavailable } from './onGameUnavailable';
import type { Dispatcher } from './providers/GameInterface';
import { type OpenGame, readInitGame } from './readInitGame';
import { trackOpenedGamesAmount } from './trackOpenedGamesAmount';

const CROWD = 'crowdsTalking';

/**
 * Asks the server to let the player into a game, and again each time the player comes back to the app. Nothing while it is
 * asked, and while the player is away: the page is dropped then.
 */
export const useGame = (gameId: string, isAway: boolean) => {
  const [opened, setOpened] = useState<OpenGame>();
  const last = useRef<OpenGame>(undefined);
  const sender = useRef<Dispatcher>(null);

  useEffect(() => {
    SoundManager.pauseMusic();
    SoundManager.playSfx(CROWD, true, 0.7);
    store.dispatch(setGameId(gameId));
    store.dispatch(setLastGameVisited(gameId));
    trackOpenedGamesAmount(gameId);
    return () => SoundManager.fadeOut(CROWD);
  }, [gameId]);

  useEffect(() => {
    if (isAway) return undefined;
    let isAwaited = true;
    const enter = async () => {
      const reply = store.getState().token.token !== '' && (await GameRoomService.initGame(gameId));
      if (!isAwaited) return;
      SoundManager.fadeOut(CROWD);
      const next = reply ? readInitGame(gameId, reply, last.current) : undefined;
      if (next) next.game.dispatcher = (message) => sender.current?.(message);
      else onGameUnavailable(gameId);
      last.current = next;
      setOpened(next);
    };
    void enter();
    return () => {
      isAwaited = false;
      setOpened(undefined);
    };
  }, [gameId, isAway]);

  // The settings open over a running game, which may not speak again until the next spin.
  useEffect(() => {
    let known = store.getState().playerInfo;
    return store.subscribe(() => {
      const [before, now] = [known, store.getState().playerInfo];
      known = now;
      if (now.soundEffects !== before.soundEffects || now.music !== before.music) opened?.game.followSettings();
    });
  }, [opened]);

  return { opened: isAway ? undefined : opened, sender };
};
