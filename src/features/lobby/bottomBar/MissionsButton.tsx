/*
 * Renders the missions slot of the bottom bar, or an empty slot of the same style. The hook
 * decides whether the button shows, whether something waits, and which animations run, and this
 * component turns that into a badge, a bounce and a sparkle. The sparkle sits inside LobbyLoop, so
 * it also stops while a popup is open, whereas the bounce does not depend on that.
 */
import missions from '@edition/images/Bottom_Bar_Assets/MISSIONS.png';
import { StyleSheet, View } from 'react-native';
import { ANIMATION_TYPE } from '#/components/animation/animations';
import { LoopingKeyframes } from '#/components/animation/LoopingKeyframes';
import { LottieAnimation } from '#/components/animation/LottieAnimation';
import { Picture } from '#/components/image/Picture';
import { LobbyLoop } from '#/features/lobby/LobbyLoop';
import { TestIds } from '#/shared/testIds';
import { useThemeContext } from '#/theme/ThemeContext';
import { BarButton } from './BarButton';
import { Divider } from './Divider';
import { useMissionsButton } from './useMissionsButton';

/**
 * Defined outside the component, like the bounce, so that each render passes the same object to
 * the animation.
 */
const SPARKLE = { durationMs: 2000, pauseMs: 1500 };
const BOUNCE = { durationMs: 1000 };
/** Up and down along a sine curve. */
const BOUNCE_FRAMES = Array.from({ length: 17 }, (_frame, step) => {
  // The squared sine runs from 0 to 1 and back to 0. Step 4 gives 0.5, so the icon is 3.5 higher
  // at scale 1.075, and step 8 gives the peak of 7 at 1.15. The first and last frames match, so
  // the loop has no jump.
  const lift = Math.sin((Math.PI * step) / 16) ** 2;
  return { at: step / 16, translateY: -7 * lift, scale: 1 + 0.15 * lift };
});

/** Opens the missions. Without any, an empty slot is rendered instead. */
export const MissionsButton = ({ isBarVisible }: { isBarVisible: boolean }) => {
  const theme = useThemeContext().BottomBar;
  const { isShown, isWaiting, bounces, sparkles, openMissions } = useMissionsButton(isBarVisible);
  // Keeps the place in the row, so the chest and the dividers do not move when missions come or
  // go.
  if (!isShown) return <View style={theme.BottomBarItem} />;
  // The "!" takes the place of a number: BarButton shows it as the badge and reads it out in the
  // label as "Missions, !".
  return (
    <>
      <Divider />
      <BarButton
        label="Missions"
        testID={TestIds.BOTTOM_BAR_MISSIONS_BUTTON}
        onPress={openMissions}
        style={theme.BottomBarItem}
        count={isWaiting ? '!' : undefined}
        badgeStyle={theme.NotificationMission}
      >
        <LoopingKeyframes progress={bounces ? BOUNCE : undefined} frames={BOUNCE_FRAMES} style={styles.icon}>
          <Picture source={missions} style={theme.MissionsIcon} />
          {sparkles && (
            <LobbyLoop>
              <LottieAnimation
                animationType={ANIMATION_TYPE.MISSIONS_LOBBY_ICON_ANIMATION}
                progress={SPARKLE}
                containerStyle={styles.fill}
                animationStyle={styles.fill}
              />
            </LobbyLoop>
          )}
        </LoopingKeyframes>
      </BarButton>
    </>
  );
};

const styles = StyleSheet.create({
  fill: { height: '100%' },
  icon: { width: '100%', height: '100%', justifyContent: 'flex-end' },
});
