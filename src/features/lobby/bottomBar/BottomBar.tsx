import backing from '@edition/images/Bottom_Bar_Assets/Backing.png';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Picture } from '../../../components/image/Picture';
import { TestIds } from '../../../shared/testIds';
import { NavStateKeys } from '../../../state/interface';
import { useAppSelector } from '../../../state/store';
import { useThemeContext } from '../../../theme/ThemeContext';
import { bottomBarAnimationCalc } from './bottomBarAnimationCalc';

const { HIDE_BOTTOM, HIDE_BOTH } = NavStateKeys;

/** Along the bottom edge of the lobby. Games and other screens that need the room have it slide away. */
export const BottomBar = () => {
  const theme = useThemeContext().BottomBar;
  const visible = useAppSelector(({ navState: { navState } }) => navState !== HIDE_BOTTOM && navState !== HIDE_BOTH);
  const [bottomPosition] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = Animated.timing(bottomPosition, bottomBarAnimationCalc({ visible }));
    run.start();
    return () => run.stop();
  }, [bottomPosition, visible]);
  return (
    <Animated.View
      testID={TestIds.BACKING_BOTTOM_BAR}
      style={[theme.BottomBarContainer, { transform: [{ translateY: bottomPosition }] }]}
    >
      <Picture source={backing} resizeMode="stretch" style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
};
