import missions from '@edition/images/Bottom_Bar_Assets/MISSIONS.png';
import { Animated, StyleSheet, View } from 'react-native';
import { ANIMATION_TYPE } from '../../../components/animation/animations';
import { LottieAnimation } from '../../../components/animation/LottieAnimation';
import { Picture } from '../../../components/image/Picture';
import { TestIds } from '../../../shared/testIds';
import { useThemeContext } from '../../../theme/ThemeContext';
import { BarButton } from './BarButton';
import { Divider } from './Divider';
import { useMissionsButton } from './useMissionsButton';

/** Opens the missions. Without any, an empty slot is rendered instead. */
export const MissionsButton = ({ isBarVisible }: { isBarVisible: boolean }) => {
  const theme = useThemeContext().BottomBar;
  const { isShown, isWaiting, bounce, sparkle, openMissions } = useMissionsButton(isBarVisible);
  if (!isShown) return <View style={theme.BottomBarItem} />;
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
        <Animated.View style={[styles.icon, bounce]}>
          <Picture source={missions} style={theme.MissionsIcon} />
          <LottieAnimation
            animationType={ANIMATION_TYPE.MISSIONS_LOBBY_ICON_ANIMATION}
            progress={sparkle}
            containerStyle={styles.fill}
            animationStyle={styles.fill}
          />
        </Animated.View>
      </BarButton>
    </>
  );
};

const styles = StyleSheet.create({
  fill: { height: '100%' },
  icon: { width: '100%', height: '100%', justifyContent: 'flex-end' },
});
