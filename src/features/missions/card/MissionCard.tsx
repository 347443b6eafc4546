/*
 * Draws one mission as a stack of pictures and texts inside a pressable card. The mission and the
 * assets map decide the look through `generateMissionCardDataRendering`, while
 * `useMissionsActions` supplies the press handler, the busy flag and the hint of a locked card.
 * Layers are listed from back to front, so the flying coins come last and cover the rest. The
 * tutorial state from the store dims cards and holds back their motion.
 */
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { ANIMATION_TYPE } from '#/components/animation/animations';
import { LottieAnimation } from '#/components/animation/LottieAnimation';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { TimeRemainingText } from '#/components/countdown/TimeRemainingText';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { StrokedText } from '#/components/text/StrokedText';
import { getText } from '#/services/texts/getText';
import { counterTypes, normalizeTimestamp } from '#/shared/countdown';
import {
  hasGameIdsAndRunningStatus,
  hasGrandType,
  hasMysteryRewardType,
  hasRunningStatus,
  isPaid,
} from '#/shared/MissionHelpers';
import type { Mission } from '#/shared/missionTypes';
import type { AssetsMap } from '#/state/assetsPackage';
import { useAppSelector } from '#/state/store';
import { tabletPhone } from '#/theme/deviceChoice';
import { hp, responsiveFontSize as rf } from '#/theme/responsiveSize';
import { cardOpacity } from './cardOpacity';
import { cardPlaces as places, pictureFrameOf } from './cardPlaces';
import { CardReward } from './CardReward';
import { generateMissionCardDataRendering } from './generateMissionCardDataRendering';
import { ProgressBar } from './ProgressBar';
import { useCollectAnimation } from './useCollectAnimation';
import { useMissionsActions } from './useMissionsActions';
import { useMissionsAnimations } from './useMissionsAnimations';

/** Outline colours of the texts, matched to the pictures behind them. */
const STROKES = { running: '#255ADC', waiting: '#643A9F', textBox: '#9c1f1f' };

/**
 * `index` is the card's place in the row and matters for the dimming alone. In the tutorial's
 * START_MISSION step the card at 1 keeps opacity 1, while the card at 2 gets 0.2.
 */
type Props = { mission: Mission; index: number; missionsAssets: AssetsMap };

/** One mission: its goal, time, progress and reward. A press starts it, opens its game or collects. */
export const MissionCard = ({ mission, index, missionsAssets }: Props) => {
  const tutorial = useAppSelector((state) => state.tutorial);
  // `showsLockedHint` changes the lower half of the card: the text box grows, the text may take
  // five lines instead of two, and the reward is left out to make room.
  const { onPress, isBusy, showsLockedHint } = useMissionsActions(mission);
  // Undefined until the mission is paid, so the value also decides whether the coins are mounted
  // at all.
  const collectProgress = useCollectAnimation(isPaid(mission));
  const isGrand = hasGrandType(mission.missionType);
  const isRunning = hasRunningStatus(mission);
  // An active tutorial switches both motions off, whatever the mission's state. `pulse` is a style
  // in either case and rests at scale 1, whereas `pop` is undefined when off, hence the `pop?.`
  // further down.
  const { pulse, pop } = useMissionsAnimations({
    pulses: isRunning && !tutorial.activeTutorial,
    pops: hasGameIdsAndRunningStatus(mission) && !tutorial.activeTutorial,
  });
  // Pictures in the result may be undefined: a grand mission has no title picture, and an unknown
  // counter has none either.
  const look = generateMissionCardDataRendering(mission, missionsAssets);
  // Titles are pictures, so their lines cannot be counted; the tall one is recognised by comparing
  // the asset itself. It serves the collect-bonus and the complete-mission counters alike, and
  // moves the title from 45% up to 40%.
  const hasTwoLines = look.Text === missionsAssets.COLLECT_BONUS_TEXT;
  // Shared by the countdown and the reward, so both outlines change together when the mission
  // starts running.
  const strokeColor = isRunning ? STROKES.running : STROKES.waiting;

  return (
    <Animated.View
      style={[places.card, isGrand && places.grandCard, pulse, { opacity: cardOpacity(tutorial, isGrand, index) }]}
    >
      <Pressable
        role="button"
        aria-label={`${mission.counter.goalMessage ?? 'Mission'}, ${mission.missionStatus.toLowerCase()}`}
        testID={`mission-card-${mission.missionId}`}
        aria-busy={isBusy}
        disabled={isBusy}
        onPress={onPress}
        style={dimWhenPressed([places.pressArea, isBusy && styles.busy])}
      >
        {isGrand && <Picture source={look.GrandPrizeCard} resizeMode="stretch" style={places.grandFrame} />}
        <Picture source={look.BackgroundCard} resizeMode="stretch" style={places.background} />
        <Picture source={look.FrameCard} resizeMode="stretch" style={places.frame} />
        <View style={places.countdown}>
          <TimeRemainingText
            prefix={getText('TIME_REMAINING_PREFIX')}
            until={normalizeTimestamp(mission.endTimestamp)}
            counterType={isGrand ? counterTypes.MISSION_GRAND_CARD : counterTypes.MISSION_CARD}
            strokeColor={strokeColor}
            style={styles.countdown}
          />
        </View>
        <View style={styles.subject}>
          <Animated.View style={[pictureFrameOf(mission), pop?.picture]}>
            <Picture source={look.Image} style={places.picture} />
          </Animated.View>
          <Animated.View style={[places.title, hasTwoLines && places.twoLineTitle, pop?.title]}>
            <Picture source={look.Text} style={StyleSheet.absoluteFill} />
          </Animated.View>
        </View>
        <Picture source={missionsAssets.CARD_SHADOW} resizeMode="stretch" style={places.textBoxShadow} />
        <Picture
          source={look.BottomCard}
          resizeMode="stretch"
          style={[places.textBox, showsLockedHint && places.expandedTextBox]}
        />
        <ProgressBar mission={mission} missionsAssets={missionsAssets} />
        {!showsLockedHint && (
          <CardReward look={look} isMystery={hasMysteryRewardType(mission.reward)} strokeColor={strokeColor} />
        )}
        <View style={[places.text, showsLockedHint && places.expandedText]}>
          <StrokedText strokeColor={STROKES.textBox} strokeWidth={0.5}>
            <FontText weight={700} italic numberOfLines={showsLockedHint ? 5 : 2} style={styles.text}>
              {showsLockedHint ? getText('LOCKED_DESCRIPTION') : look.Description}
            </FontText>
          </StrokedText>
        </View>
        {collectProgress && (
          <LottieAnimation
            animationType={ANIMATION_TYPE.COLLECT_COINS_ANIMATION}
            progress={collectProgress}
            containerStyle={places.coins}
          />
        )}
      </Pressable>
    </Animated.View>
  );
};

/**
 * The zIndex of 0 gives `subject` a stacking order of its own. When the pop raises the picture to
 * zIndex 1, it passes the title in the same layer but stays below the text box, which is drawn
 * later.
 */
const styles = StyleSheet.create({
  busy: { opacity: 0.6 },
  countdown: { fontWeight: '700', fontSize: rf(tabletPhone(12, 7)) },
  /** Picture and title swap places within this layer. Both reach beyond the card, where they must take no presses. */
  subject: { ...StyleSheet.absoluteFill, zIndex: 0, pointerEvents: 'none' },
  text: { fontSize: hp(2.7), lineHeight: hp(3.6), textAlign: 'center' },
});
