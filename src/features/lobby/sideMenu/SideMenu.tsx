/*
 * Draws the sliding room menu, its handle and the backdrop behind it. `useMenuDrag` owns the open
 * state and the offset, and a drag, a press or a change of the store's sidebar flag all act
 * through it. The backdrop's colour and the menu's position are both interpolated from that one
 * offset, so they stay in step while a finger moves the menu. The handle has two glides of its own
 * on top: one follows the open state, the other takes it off the screen when the menu is disabled.
 */
import arrow from '@edition/images/SideBar_Assets/sidebar-arrow-button.png';
import { useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useGlide } from '#/components/animation/useGlide';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { GradientBackground } from '#/components/drawing/GradientBackground';
import { Picture } from '#/components/image/Picture';
import { useIsAfterFirstPaint } from '#/components/useIsAfterFirstPaint';
import { outOfSight } from '#/platform/focus';
import { SoundManager } from '#/services/audio/soundManager';
import { EditionPredicates } from '#/shared/editions';
import { NavStateKeys } from '#/state/interface';
import { useAppSelector } from '#/state/store';
import { tabletPhone } from '#/theme/deviceChoice';
import { BottomBarHeight, SideMenuDimensions, TopBarHeight } from '#/theme/lobbyMetrics';
import { palette } from '#/theme/palette';
import { wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { SideMenuRooms } from './SideMenuRooms';
import { useMenuDrag } from './useMenuDrag';

const { menuWidth, handleWidth, menuMarginClosed, menuMarginOpen } = SideMenuDimensions;
const { HIDE_BOTTOM, HIDE_BOTH } = NavStateKeys;

/** The menu of rooms, which slides in from the left. When closed only its handle shows; in a game it is hidden. */
export const SideMenu = ({ routeName }: { routeName: string }) => {
  const theme = useThemeContext().SideMenu;
  // Stops presses on the handle, is passed to the drag hook and sends the handle out of view.
  const isDisabled = useAppSelector(({ navState: { navState } }) => navState === HIDE_BOTTOM || navState === HIDE_BOTH);
  // Makes only the handle deaf to touches; unlike `isDisabled`, it leaves it in view.
  const isBlocked = useAppSelector(({ tutorial }) => tutorial.blockLobby);
  // Must agree with the condition for the fifth button in `SideMenuRooms`, or the panel's height
  // would not suit the number of rooms.
  const hasSportsRoom = useAppSelector(({ sportsGames }) => sportsGames.gameList.length > 0);
  // The panel and the handle are drawn first and the room buttons are mounted later, which keeps
  // them out of the first render.
  const hasRooms = useIsAfterFirstPaint();
  // `expanded` and `isOut` are separate: the backdrop catches touches while `isOut`, but its press
  // works only while `expanded`. `isOut` also decides whether the panel is out of sight.
  const { dragProps, menuOffset, expanded, setExpanded, isOut } = useMenuDrag(isDisabled);

  // Any change of the flag asks the menu to close.
  const sidebarState = useAppSelector((state) => state.sidebarState.sidebarState);
  const [lastSidebarState, setLastSidebarState] = useState(sidebarState);
  // Setting state during render makes React render again at once, before the children. The new
  // flag has to be remembered here, or the condition would stay true and the renders would loop.
  // Both true to false and false to true close the menu; the value at mount does not.
  if (sidebarState !== lastSidebarState) {
    setLastSidebarState(sidebarState);
    setExpanded(false);
  }

  const handleX = useGlide(expanded ? menuMarginOpen : menuMarginClosed, 250);
  // Moves the handle 2.8 times its own width to the left, further than its width alone, because
  // `handleX` shifts it as well.
  const slotX = useGlide(isDisabled ? -2.8 * handleWidth : 0, 800);
  // Maps the menu's offset to a style value: `closed` at `-menuWidth`, `open` at 0, and clamped
  // beyond those. The cast is needed because `outputRange` takes an array of numbers or of
  // strings, not of the generic type.
  const between = <Value extends string | number>(closed: Value, open: Value) =>
    menuOffset.interpolate({
      inputRange: [-menuWidth, 0],
      outputRange: [closed, open] as number[] | string[],
      extrapolate: 'clamp',
    });
  // Shared by the handle and the backdrop. The backdrop is disabled unless the menu is expanded,
  // so from there it can only close.
  const toggle = () => {
    SoundManager.onClick();
    setExpanded(!expanded);
  };

  // The menu's box is as wide as panel and handle together. When closed it is shifted left by the
  // panel's width, which leaves the handle's slot at the screen's edge. `box-none` lets touches in
  // the empty parts of the box reach what lies below. In the slot, `pointerEvents` must follow the
  // spread `dragProps`, or a blocked lobby would not override it.
  return (
    <>
      <Animated.View
        pointerEvents={isOut ? 'auto' : 'none'}
        style={[
          styles.backdrop,
          isOut && styles.ownLayer,
          { backgroundColor: between(palette.common[30], palette.common[31]) },
        ]}
      >
        <Pressable
          role="button"
          aria-label="Close the menu"
          aria-hidden={!expanded}
          disabled={!expanded}
          onPress={toggle}
          style={styles.fill}
        />
      </Animated.View>
      <Animated.View
        pointerEvents="box-none"
        style={[styles.menu, { transform: [{ translateX: between(-menuWidth, 0) }] }]}
      >
        <View
          role="navigation"
          {...outOfSight(!isOut)}
          {...dragProps}
          style={[
            styles.panel,
            theme.Wrapper,
            EditionPredicates.isVo && (hasSportsRoom ? styles.highPanel : styles.lowPanel),
          ]}
        >
          <View style={[styles.ground, theme.GradientContainer]}>
            <GradientBackground stops={theme.GradientMenu.stops} borderRadius={wp(5)} />
          </View>
          {hasRooms && <SideMenuRooms routeName={routeName} close={() => setExpanded(false)} />}
        </View>
        <Animated.View
          {...dragProps}
          pointerEvents={isBlocked ? 'none' : dragProps.pointerEvents}
          style={[styles.slot, { transform: [{ translateX: slotX }] }]}
        >
          <Animated.View style={{ transform: [{ translateX: handleX }] }}>
            <Pressable
              role="button"
              aria-label="Menu"
              aria-expanded={expanded}
              disabled={isDisabled}
              onPress={toggle}
              style={dimWhenPressed(styles.handle)}
            >
              {/* Without this, a browser would start dragging the image. */}
              <View pointerEvents="none" style={styles.fill}>
                <Picture source={arrow} style={[styles.fill, expanded && styles.mirrored]} />
              </View>
            </Pressable>
          </Animated.View>
        </Animated.View>
      </Animated.View>
    </>
  );
};

/**
 * The menu's `zIndex` of 44 has to stay above the backdrop's 43, or the backdrop would take the
 * touches meant for the rooms. The fixed panel heights apply to one edition; elsewhere the content
 * sets the height, up to `maxHeight`.
 */
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, zIndex: 43 },
  /** Gives it a layer of its own in Chromium, which otherwise darkens the box around the handle twice. */
  ownLayer: { backfaceVisibility: 'hidden' },
  fill: { width: '100%', height: '100%' },
  menu: {
    position: 'absolute',
    // Both bars reach beyond their nominal height: the top bar's rim, the bottom bar's icons and badges.
    top: TopBarHeight.height * 1.12,
    bottom: BottomBarHeight.height * 1.5,
    left: 0,
    width: menuWidth + handleWidth,
    flexDirection: 'row',
    alignItems: 'center',
    zIndex: 44,
  },
  panel: { width: menuWidth, maxHeight: '100%', justifyContent: 'space-evenly' },
  /** With a fifth room. */
  highPanel: { height: wp(tabletPhone(65, 40)) },
  /** Without the fifth room. */
  lowPanel: { height: wp(tabletPhone(48, 28)) },
  ground: { ...StyleSheet.absoluteFill, borderWidth: 2, borderLeftWidth: 0, overflow: 'hidden' },
  slot: { width: handleWidth },
  handle: { width: handleWidth, aspectRatio: 47 / 173 },
  /** On the picture: Chromium draws a dark box behind a mirrored button. */
  mirrored: { transform: [{ scaleX: -1 }] },
});
