/*
 * Lays out the lobby around its active screen: top bar, side menu, the screen itself, bottom bar
 * and the first waiting toast. The store decides which bars leave room and whether a tutorial
 * blocks the screen. The coin animation is shared by three places through one hook: opening the
 * chest in the bottom bar starts it, the dim layer and the coins show it here, and the top bar
 * receives the glow flag.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import { Toast } from '#/components/notices/Toast';
import { PinnedPanel } from '#/features/games/public';
import { useHasFeature } from '#/services/featureFlags/hasFeature';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { isEmpty } from '#/shared/objects';
import { Routes } from '#/shared/routes';
import { TestIds } from '#/shared/testIds';
import { NavStateKeys } from '#/state/interface';
import { useAppSelector } from '#/state/store';
import { BottomBarHeight, SideMenuDimensions, topBarHeight } from '#/theme/lobbyMetrics';
import { palette } from '#/theme/palette';
import { BottomBar } from './bottomBar/BottomBar';
import { FlyingCoinsAnimation } from './flyingCoins/FlyingCoinsAnimation';
import { useTimedBonusAnimation } from './flyingCoins/useTimedBonusAnimation';
import { SideMenu } from './sideMenu/SideMenu';
import { NavigationBar } from './topBar/NavigationBar';

const { NO_HIDE, HIDE_TOP, HIDE_BOTTOM, HIDE_BOTH } = NavStateKeys;

type Props = {
  /** The lobby's active screen. */
  routeName: string;
  /** The lobby's data are still loading. */
  isLoading: boolean;
  children: ReactNode;
};

/** The bars and the side menu around every screen of the lobby. */
export const LobbyOverlay = ({ routeName, isLoading, children }: Props) => {
  // The same state is read by the bottom bar to slide itself away, so the margins below and the
  // bar change together.
  const navState = useAppSelector((state) => state.navState.navState);
  // Toasts are shown one at a time. The next one appears when the first leaves the list, and an
  // empty list gives undefined, which renders nothing.
  const toast = useAppSelector(({ notifications }) => notifications.toasts[0]);
  const hasBanners = useAppSelector(({ promotions }) => !isEmpty(promotions.lobbyNews));
  const { activeTutorial, blockLobby } = useAppSelector(({ tutorial }) => tutorial);
  const coins = useTimedBonusAnimation();
  // The hook stands on the left of && so that it runs on each render. With the operands swapped it
  // would be skipped while no coins fly, which breaks React's order of hooks.
  const isCoinFlightVisible = useHasFeature(FeatureFlagKeys.FE_ANIMATION) && coins.isFlyingCoinsAnimationVisible;

  // This return has to stay below the hooks above, because their number may not change when
  // loading ends.
  if (isLoading)
    return (
      <View style={styles.loading}>
        <ActivityIndicator size="large" color={palette.primary[9]} />
      </View>
    );

  // Dimming needs all three conditions, while blockLobby alone is enough to stop touches on the
  // screen below, whatever the route.
  const isDimmed = activeTutorial && blockLobby && routeName === Routes.Home;
  // A hidden bar gives its space to the content. For example, HIDE_TOP leads to a top margin of 0
  // and a bottom margin of the bar's height, and HIDE_BOTH to 0 for both.
  const margins = {
    marginTop: navState === HIDE_TOP || navState === HIDE_BOTH ? 0 : topBarHeight,
    marginBottom: navState === HIDE_BOTTOM || navState === HIDE_BOTH ? 0 : BottomBarHeight.height,
  };
  return (
    <>
      {isCoinFlightVisible && (
        <>
          <Animated.View pointerEvents="none" style={[styles.dimLayer, { opacity: coins.overlayAnimation }]} />
          <FlyingCoinsAnimation progress={coins.flyingCoinsAnimation} />
        </>
      )}
      <NavigationBar routeName={routeName} isCoinsGlowAnimationVisible={coins.isCoinsGlowAnimationVisible} />
      <SideMenu routeName={routeName} />
      <View
        testID={TestIds.LOBBY_OVERLAY_CONTAINER}
        pointerEvents={blockLobby ? 'none' : 'auto'}
        style={[styles.fill, isDimmed && styles.dark, routeName === Routes.Game && styles.behindGame]}
      >
        <View style={[styles.content, margins, isDimmed && styles.dimmed]}>
          {navState === NO_HIDE && hasBanners && (
            <View style={styles.besideMenu}>
              <PinnedPanel />
            </View>
          )}
          <View style={styles.fill}>{children}</View>
        </View>
      </View>
      <BottomBar routeName={routeName} startAnimationCallback={coins.startTimedBonusAnimation} />
      {toast && <Toast data={toast} />}
    </>
  );
};

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  fill: { flex: 1 },
  dimLayer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.8)', zIndex: 40 },
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.9)' },
  dimmed: { opacity: 0.5 },
  /** Shows between a low top bar and the game. */
  behindGame: { backgroundColor: 'black' },
  content: { flex: 1, flexDirection: 'row', zIndex: 0 },
  besideMenu: { marginLeft: 2.7 * SideMenuDimensions.handleWidth, justifyContent: 'center' },
});
