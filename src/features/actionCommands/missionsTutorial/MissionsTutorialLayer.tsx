import { Pressable, StyleSheet, View } from 'react-native';
import { SkipButton } from '#/components/button/SkipButton';
import { Picture } from '#/components/image/Picture';
import { useMissionsAssets } from '#/features/missions/public';
import type { AssetKey } from '#/shared/assetsKeys';
import { MissionTutorialStepsKeys } from '#/shared/MissionsConstants';
import { useAppSelector } from '#/state/store';
import { tabletPhone } from '#/theme/deviceChoice';
import { screenHeight } from './screenMetrics';
import { STEP_POSITIONS } from './stepPositions';
import { TUTORIAL_NAME } from './tutorialState';
import { useMissionsTutorial } from './useMissionsTutorial';

const { CHECK_OUT, COMPLETED } = MissionTutorialStepsKeys;

/** The overlay of the missions tutorial: the current step's bubble and spotlight, and the skip button. */
export const MissionsTutorialLayer = () => {
  const { skipTutorial, handleFeedForwardTutorial } = useMissionsTutorial();
  const { activeTutorial, tutorialName, tutorialStep: step } = useAppSelector(({ tutorial }) => tutorial);
  const image = useMissionsAssets()[`TUTORIAL_TOOLTIP_STEP_${step + 1}` as AssetKey];
  if (!activeTutorial || tutorialName !== TUTORIAL_NAME.MISSIONS_TUTORIAL) return null;

  const { TOOLTIP, ...shadows } = STEP_POSITIONS[step] ?? {};
  return (
    <View pointerEvents="box-none" style={styles.layer}>
      {/* At the first step the player presses the lobby's own missions button. */}
      <View pointerEvents={step === CHECK_OUT ? 'none' : 'auto'} style={StyleSheet.absoluteFill}>
        <Pressable
          testID={`missions-tutorial-step-${step}`}
          onPress={handleFeedForwardTutorial}
          style={StyleSheet.absoluteFill}
        >
          {image && <Picture source={image} style={[styles.image, TOOLTIP]} />}
          {Object.entries(shadows).map(([side, box]) => (
            <View key={side} style={[styles.shadow, box]} />
          ))}
        </Pressable>
      </View>
      {step !== COMPLETED && (
        <SkipButton testID="missions-tutorial-skip-button" place={styles.skip} onPress={skipTutorial} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  /** Over the lobby's bars, whose `zIndex` phones compare with this one, and below popups. */
  layer: { ...StyleSheet.absoluteFill, zIndex: 100 },
  image: { position: 'absolute', zIndex: 1 },
  shadow: { position: 'absolute', backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  /** Between the top bar and the grand mission's ribbon. */
  skip: { top: tabletPhone(0.11, 0.14) * screenHeight, width: 0.2 * screenHeight, height: 0.06 * screenHeight },
});
