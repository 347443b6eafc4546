import skip from '@edition/images/FTUE/skip_button.png';
import { Pressable, StyleSheet } from 'react-native';
import { Picture } from '../../../components/image/Picture';
import { FTUE_STEPS_KEYS } from '../../../shared/constants';
import { clearOnboarding } from '../../../state/onboarding';
import { useAppDispatch, useAppSelector } from '../../../state/store';
import { skipTutorialGame } from './skipTutorialGame';
import { findTutorialCommand } from './tutorialCommand';

const { INITIAL, CLICKED_ON_SPINNER } = FTUE_STEPS_KEYS;

/** Lets a new player leave the tutorial. While the spin button is highlighted, the highlight has a button of its own. */
export const SkipTutorialButton = () => {
  const dispatch = useAppDispatch();
  const step = useAppSelector(({ currentOnboarding }) => currentOnboarding.ftueStep) ?? INITIAL;
  if (step <= INITIAL || step === CLICKED_ON_SPINNER) return null;
  return (
    <Pressable
      role="button"
      aria-label="Skip"
      style={styles.button}
      onPress={() => skipTutorialGame(step, () => dispatch(clearOnboarding()), findTutorialCommand())}
    >
      <Picture source={skip} style={styles.picture} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: { position: 'absolute', top: 10, left: 10, width: 100, height: 30, zIndex: 100 },
  picture: { width: '100%', height: '100%' },
});
