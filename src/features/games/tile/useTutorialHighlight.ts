import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import { measureInApp } from '#/platform/measure';
import { sendFtueEvent } from '#/services/analytics/sendFtueEvent';
import { getText } from '#/services/texts/getText';
import { FTUE_STEPS_KEYS } from '#/shared/constants';
import { setOnboardingFtueStep, setOnboardingHighlightedPosition } from '#/state/onboarding';
import type { RootState } from '#/state/slices';
import { store, useAppSelector } from '#/state/store';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

const { HIGHLIGHT_A_GAME, SHOW_IN_GAME } = FTUE_STEPS_KEYS;

const FOLLOW_MS = 200;

const isTutorialGame = ({ currentOnboarding: { ftueStep, ftueGameId } }: RootState, gameId: string) =>
  ftueStep === HIGHLIGHT_A_GAME && String(ftueGameId) === gameId;

/**
 * Highlights the tile of the game tutorial's game. Returns the tile's ref and its press handler, which advances the
 * tutorial when `open` calls `onTurn`.
 */
export const useTutorialHighlight = (gameId: string, icon: string, open: (onTurn: () => void) => void) => {
  const tile = useRef<View>(null);
  const isHighlighted = useAppSelector((state) => isTutorialGame(state, gameId));
  const play = () =>
    open(() => {
      if (!isTutorialGame(store.getState(), gameId)) return;
      sendFtueEvent('GAME_TUTORIAL_NEXT_STEP', { step: HIGHLIGHT_A_GAME });
      store.dispatch(setOnboardingFtueStep(SHOW_IN_GAME));
    });
  // The stored highlight calls `play` through a ref, so that it never holds a stale closure.
  const latestPlay = useRef(play);
  useEffect(() => {
    latestPlay.current = play;
  });

  useEffect(() => {
    if (!isHighlighted) return undefined;
    let last = '';
    const highlight = () =>
      measureInApp(tile.current, (x, y, width, height) => {
        const place = [x, y, width, height].join();
        // Out of sight, the highlight would only darken the lobby.
        const middle = x + width / 2;
        const isInSight = middle > 0 && middle < getDeviceWidthHeight().width;
        if (place === last || !isInSight || !isTutorialGame(store.getState(), gameId)) return;
        last = place;
        const tooltip = { message: getText('TAP_START'), customStyles: { height: rf(60) } };
        const position = { x, y, width, height, hasImage: icon, func: () => latestPlay.current() };
        store.dispatch(setOnboardingHighlightedPosition(position, tooltip));
      });
    highlight();
    // Repeated, because the list may still be on its way to this game.
    const following = setInterval(highlight, FOLLOW_MS);
    return () => clearInterval(following);
  }, [isHighlighted, gameId, icon]);
  return { tile, play };
};
