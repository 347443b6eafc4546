import { useEffect, useRef, useState } from 'react';
import { GameRoomService } from '#/features/games/public';
import type { useAppState } from '#/features/start/public';
import { APP_STATE } from '#/platform/appState';
import { SoundManager } from '#/services/audio/soundManager';
import { setGameId, setLastGameVisited } from '#/state/games';
import { store } from '#/state/store';
import { onGameUnavailable } from './onGameUnavailable';
import type { Dispatcher } from './providers/GameInterface';
import { type OpenGame, readInitGame } from './readInitGame';
import { trackOpenedGamesAmount } from './trackOpenedGamesAmount';

type AppState = ReturnType<typeof useAppState>;

const CROWD = 'crowdsTalking';

/** A game that loses this many pages is too much for the phone, and would load for ever. */
const MAX_LOST_PAGES = 3;

const isInBackground = ({ prev, current }: AppState) =>
  prev !== '' && (current === APP_STATE.BACKGROUND || current === APP_STATE.INACTIVE);

/**
 * Requests a game from the server, and again on each return from the background and when the system has ended its page.
 * `opened` is undefined during the request and while the app is in the background, which unmounts the page.
 */
export const useGame = (gameId: string, appState: AppState) => {
  const isAway = isInBackground(appState);
  const [lostPages, setLostPages] = useState(0);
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
    // Depends on the whole state: a busy phone reports an absence when it is over, and the page did not survive it.
    if (isInBackground(appState)) return undefined;
    if (lostPages >= MAX_LOST_PAGES) return onGameUnavailable(gameId);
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
  }, [gameId, appState, lostPages]);

  const onLost = () => setLostPages((count) => count + 1);

  // Subscribes to the settings: they open over a running game, which may send no message until the next spin.
  useEffect(() => {
    let known = store.getState().playerInfo;
    return store.subscribe(() => {
      const [before, now] = [known, store.getState().playerInfo];
      known = now;
      if (now.soundEffects !== before.soundEffects || now.music !== before.music) opened?.game.followSettings();
    });
  }, [opened]);

  return { opened: isAway ? undefined : opened, isAway, sender, onLost };
};
