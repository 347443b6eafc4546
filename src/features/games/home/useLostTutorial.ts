import { useEffect } from 'react';
import { FTUE_STEPS_KEYS } from '#/shared/constants';
import { clearActionCommand, findCommand } from '#/state/actionCommands';
import type { GameItem } from '#/state/games';
import { clearOnboarding } from '#/state/onboarding';
import { store, useAppSelector } from '#/state/store';

/**
 * Drops a game tutorial whose game is not on Home. Nothing could move it on, and it would hold up every later command.
 * The server gets no answer: the game may be back at the next start.
 */
export const useLostTutorial = (pagedGames: GameItem[][]) => {
  const isLost = useAppSelector(
    ({ currentOnboarding: { ftueStep, ftueGameId } }) =>
      ftueStep === FTUE_STEPS_KEYS.HIGHLIGHT_A_GAME &&
      pagedGames.length > 0 &&
      !pagedGames.some((page) => page.some(({ GAME_ID }) => GAME_ID === String(ftueGameId))),
  );
  useEffect(() => {
    if (!isLost) return;
    const command = findCommand(store.getState(), 'gameTutorial');
    if (command) store.dispatch(clearActionCommand(command));
    store.dispatch(clearOnboarding());
  }, [isLost]);
};
