import { useEffect, useMemo, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { SideMenuDimensions } from '../../../theme/lobbyMetrics';

const CLOSED = -SideMenuDimensions.menuWidth;
const OPEN = -10;
const REST_MS = 250;
/** Points in a millisecond: slower is no flick, but a finger that rests. */
const LEAST_SPEED = 0.05;

/** The menu's place follows the finger, and comes to rest open or closed. */
export const useMenuDrag = (isDisabled: boolean) => {
  const [expanded, setExpanded] = useState(false);
  /** Some of the menu shows. */
  const [isOut, setIsOut] = useState(false);
  const [isDragged, setIsDragged] = useState(false);
  const [menuOffset] = useState(() => new Animated.Value(CLOSED));
  if (isDisabled && expanded) setExpanded(false);

  useEffect(() => {
    const id = menuOffset.addListener(({ value }) => setIsOut(value > CLOSED));
    return () => menuOffset.removeListener(id);
  }, [menuOffset]);

  const rest = useMemo(
    () => (isOpen: boolean) =>
      Animated.timing(menuOffset, {
        toValue: isOpen ? OPEN : CLOSED,
        duration: REST_MS,
        useNativeDriver: false,
      }).start(),
    [menuOffset],
  );
  useEffect(() => rest(expanded), [rest, expanded]);

  const { panHandlers } = useMemo(() => {
    const settle = (speed: number) => {
      menuOffset.flattenOffset();
      setIsDragged(false);
      const isOpen = Math.abs(speed) > LEAST_SPEED ? speed > 0 : expanded;
      setExpanded(isOpen);
      // Also where nothing has changed: the finger has left the menu somewhere.
      rest(isOpen);
    };
    return PanResponder.create({
      // Taps go to what lies under the finger.
      onStartShouldSetPanResponder: () => false,
      onMoveShouldSetPanResponder: (_event, { vx }) => !isDisabled && Math.abs(vx) > LEAST_SPEED,
      onPanResponderGrant: () => {
        menuOffset.stopAnimation();
        menuOffset.extractOffset();
        setIsDragged(true);
      },
      onPanResponderMove: (_event, { dx }) => menuOffset.setValue(dx),
      onPanResponderRelease: (_event, { vx }) => settle(vx),
      onPanResponderTerminate: () => settle(0),
    });
  }, [menuOffset, rest, expanded, isDisabled]);

  const dragProps = {
    ...panHandlers,
    // Where the finger is a mouse, letting go over a button would press it.
    pointerEvents: isDragged ? ('box-only' as const) : ('auto' as const),
  };
  return { dragProps, menuOffset, expanded, setExpanded, isOut };
};
