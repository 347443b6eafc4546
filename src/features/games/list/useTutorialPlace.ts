import { FTUE_STEPS_KEYS } from '#/shared/constants';
import { useAppSelector } from '#/state/store';
import { LobbyLayoutMetrics } from '#/theme/lobbyMetrics';
import type { Column } from './generateGameListData';

const { gameWidth } = LobbyLayoutMetrics;

/**
 * How far the list is scrolled during the game tutorial's first step, which lights up a game. Undefined at other times,
 * and in a list without that game.
 */
export const useTutorialPlace = (gameList: Column[], width: number) => {
  const gameId = useAppSelector(({ currentOnboarding: { ftueStep, ftueGameId } }) =>
    ftueStep === FTUE_STEPS_KEYS.HIGHLIGHT_A_GAME ? String(ftueGameId) : undefined,
  );
  const at = gameId ? gameList.findIndex(({ top, bottom }) => [top.GAME_ID, bottom?.GAME_ID].includes(gameId)) : -1;
  if (at < 0 || width === 0) return undefined;
  return Math.max(0, Math.min(at * gameWidth, gameList.length * gameWidth - width));
};
