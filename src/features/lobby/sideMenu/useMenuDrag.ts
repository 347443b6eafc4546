import { useEffect, useMemo, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { SideMenuDimensions } from '#/theme/lobbyMetrics';

const CLOSED = -SideMenuDimensions.menuWidth;
const OPEN = -10;
const REST_MS = 250;
/** Points per millisecond. Anything slower is a resting finger, not a drag. */
const LEAST_SPEED = 0.05;

/** Makes the menu follow a drag, and snap open or closed on release. */
export const useMenuDrag = (isDisabled: boolean) => {
  const [expanded, setExpanded] = useState(false);
  /** The menu is at least partly visible. */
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
      // Snaps even if the state is unchanged, because the drag has left the menu part-way.
      rest(isOpen);
    };
    return PanResponder.create({
      // Taps go to the children.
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
    // With a mouse, releasing a drag over a button would press it.
    pointerEvents: isDragged ? ('box-only' as const) : ('auto' as const),
  };
  return { dragProps, menuOffset, expanded, setExpanded, isOut };
};
