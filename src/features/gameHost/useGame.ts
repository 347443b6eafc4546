import { useEffect, useRef, useState } from 'react';
import { GameRoomService } from '#/features/games/public';
import { SoundManager } from '#/services/audio/soundManager';
import { setGameId, setLastGameVisited } from '#/state/games';
import { store } from '#/state/store';
import { onGameUnavailable } from './onGameUnavailable';
import type { Dispatcher } from './providers/GameInterface';
import { type OpenGame, readInitGame } from './readInitGame';
import { trackOpenedGamesAmount } from './trackOpenedGamesAmount';

const CROWD = 'crowdsTalking';

/**
 * Requests a game from the server, and again on each return from the background. `opened` is undefined during the
 * request and while the app is in the background, which unmounts the page.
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

  // Subscribes to the settings: they open over a running game, which may send no message until the next spin.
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
