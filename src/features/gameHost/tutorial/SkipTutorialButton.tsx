import { StyleSheet } from 'react-native';
import { SkipButton } from '#/components/button/SkipButton';
import { FTUE_STEPS_KEYS } from '#/shared/constants';
import { useAppSelector } from '#/state/store';
import { skipTutorialGame } from './skipTutorialGame';

const { INITIAL, CLICKED_ON_SPINNER } = FTUE_STEPS_KEYS;

/** The game screen's skip button. Hidden while the spin button is highlighted: `OnboardingLayer` has its own. */
export const SkipTutorialButton = () => {
  const step = useAppSelector(({ currentOnboarding }) => currentOnboarding.ftueStep) ?? INITIAL;
  if (step <= INITIAL || step === CLICKED_ON_SPINNER) return null;
  return <SkipButton place={styles.place} onPress={() => skipTutorialGame(step)} />;
};

const styles = StyleSheet.create({ place: { top: 10, width: 100, height: 30, zIndex: 100 } });
