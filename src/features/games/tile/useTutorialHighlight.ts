import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';
import { sendFtueEvent } from '../../../services/analytics/sendFtueEvent';
import { getText } from '../../../services/texts/getText';
import { TEXT_KEY } from '../../../services/texts/textKeys';
import { FTUE_STEPS_KEYS } from '../../../shared/constants';
import { setOnboardingFtueStep, setOnboardingHighlightedPosition } from '../../../state/onboarding';
import { store, useAppSelector } from '../../../state/store';
import { responsiveFontSize as rf } from '../../../theme/responsiveSize';

const { HIGHLIGHT_A_GAME, SHOW_IN_GAME } = FTUE_STEPS_KEYS;
/**
 * A new player's tutorial asks for one game to be pressed: its tile says where it stands, so that it can be lit while all
 * else is dark. Gives the tile's reference, and what a press does: `open` says when the game's turn has come.
 */
export const useTutorialHighlight = (gameId: string, icon: string, open: (onTurn: () => void) => void) => {
  const tile = useRef<View>(null);
  const isHighlighted = useAppSelector(
    ({ currentOnboarding: { ftueStep, ftueGameId } }) => ftueStep === HIGHLIGHT_A_GAME && String(ftueGameId) === gameId,
  );
  const play = () =>
    open(() => {
      if (!isHighlighted) return;
      sendFtueEvent('GAME_TUTORIAL_NEXT_STEP', { step: HIGHLIGHT_A_GAME });
      store.dispatch(setOnboardingFtueStep(SHOW_IN_GAME));
    });

  const highlight = useEffectEvent(() =>
    tile.current?.measureInWindow((x, y, width, height) => {
      const tooltip = { message: getText(TEXT_KEY.TAP_START), customStyles: { height: rf(60) } };
      const position = { x, y, width, height, hasImage: icon, func: play };
      store.dispatch(setOnboardingHighlightedPosition(position, tooltip));
    }),
  );
  useEffect(() => {
    if (isHighlighted) highlight();
  }, [isHighlighted]);
  return { tile, play };
};
