/*
 * Draws the timed bonus button and turns a press into a claim. `useTimedBonus` supplies the state:
 * the time left selects the label and the picture, and a running claim plays the animation and
 * dims the timer. A press starts the claim and the caller's coin animation together, without
 * waiting for the reply. The timer's place on screen goes to the store under the key that marks
 * where the coins start.
 */
import collect from '@edition/images/Timed_Bonus_Assets/Timer_COLLECT.png';
import waiting from '@edition/images/Timed_Bonus_Assets/Timer_WAITING.png';
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { TimeRemainingText } from '#/components/countdown/TimeRemainingText';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import type { NineSliceMetadata } from '#/components/image/NineSliceMetadata';
import { closeSideMenu } from '#/features/lobby/closeSideMenu';
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import { measureInApp } from '#/platform/measure';
import { setPosition } from '#/state/interface';
import { store } from '#/state/store';
import { useThemeContext } from '#/theme/ThemeContext';
import { AnimatedApp } from './AnimatedApp';
import { useTimedBonus } from './useTimedBonus';

const collectNineSlice: NineSliceMetadata = {
  dimensions: { width: 142, height: 56 },
  optical: { top: 14, left: 10, right: 1, bottom: 14 },
};
/**
 * Shares the size and optical edges of the collect picture, and adds content insets because this
 * picture has the countdown inside it.
 */
const waitingNineSlice: NineSliceMetadata = {
  ...collectNineSlice,
  content: { top: 19, left: 30, right: 1, bottom: 19 },
};

/** The layout key of the flying coins' start position. */
const chestComponentName = 'BottomBarChest';

type Props = { isBlocked: boolean; startAnimationCallback?: () => void };

/** The timed bonus chest. A press claims the bonus when it is ready; until then it shows a countdown. */
export const Chest = ({ isBlocked, startAnimationCallback }: Props) => {
  const theme = useThemeContext().BottomBar;
  const { timeLeft, claimingBonus, claim, isClaiming, isReady } = useTimedBonus();
  // Three cases: 0 means ready, a positive time means waiting, and undefined means no bonus. The
  // strict comparison keeps undefined from counting as ready; then neither timer picture is drawn,
  // though the label is still that of waiting.
  const hasBonus = timeLeft === 0;

  const onPress = () => {
    // Asks for the current state instead of using `claimingBonus`, which dates from the last
    // render and would let a quick second press through.
    if (isClaiming()) return;
    closeSideMenu();
    // A press during the countdown ends here, having done no more than close the side menu.
    if (!isReady()) return;
    // Not awaited, so that the coins start with the press; a failed claim is reported by the hook.
    void claim();
    startAnimationCallback?.();
  };

  const timer = useRef<View>(null);
  const reportPosition = () =>
    measureInApp(timer.current, (x, y, width, height) => {
      // Positions in the left half are not stored. In a window 400 wide, an x of 180 or 200 is
      // ignored and 220 is stored.
      if (x > getDeviceWidthHeight().width / 2)
        store.dispatch(setPosition({ component: chestComponentName, x, y, width, height }));
    });

  return (
    <Pressable
      role="button"
      aria-label={hasBonus ? 'Collect your bonus' : 'Next bonus'}
      aria-busy={claimingBonus}
      onPress={onPress}
      style={dimWhenPressed(theme.ChestContainer)}
    >
      <AnimatedApp playAnimation={claimingBonus} restart={hasBonus} showEnd={Boolean(timeLeft)} />
      <View
        ref={timer}
        onLayout={reportPosition}
        pointerEvents={isBlocked ? 'none' : 'auto'}
        style={[theme.TimerWaitingWrapper, claimingBonus && styles.busy]}
      >
        {hasBonus && (
          <NineSliceImage source={collect} ibw={collectNineSlice} style={[theme.TimerCollect, styles.timer]} />
        )}
        {Boolean(timeLeft) && (
          <NineSliceImage
            source={waiting}
            ibw={waitingNineSlice}
            style={[theme.TimerWaiting, styles.timer]}
            innerStyle={styles.time}
          >
            <TimeRemainingText until={timeLeft} hideOnFinish style={[theme.TimerText, styles.countdown]} />
          </NineSliceImage>
        )}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  /** Fills the slot's width, keeping the picture's aspect ratio. */
  timer: { width: '100%', height: 'auto', aspectRatio: 131 / 28, marginBottom: 2 },
  countdown: { fontWeight: '600' },
  time: { justifyContent: 'center' },
  busy: { opacity: 0.5 },
});
