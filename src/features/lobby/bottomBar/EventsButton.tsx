import { StyleSheet, View } from 'react-native';
import { Picture } from '../../../components/image/Picture';
import { useThemeContext } from '../../../theme/ThemeContext';
import { BarButton } from './BarButton';
import { Divider } from './Divider';
import { useEventsButton } from './useEventsButton';

/** Leads to the events, or says why they are closed. Without any the bar keeps their place free. */
export const EventsButton = () => {
  const theme = useThemeContext().BottomBar;
  const { isShown, icon, count, openEvents } = useEventsButton();
  if (!isShown) return <View style={styles.place} />;
  return (
    <>
      <Divider />
      <BarButton
        label="Events"
        onPress={openEvents}
        style={theme.BottomBarItem}
        count={count}
        badgeStyle={theme.EventsNotificationBadge}
      >
        <Picture source={icon} resizeMode="contain" style={styles.icon} />
      </BarButton>
    </>
  );
};

const styles = StyleSheet.create({ place: { width: '33.3%' }, icon: { width: '100%', height: '130%' } });
