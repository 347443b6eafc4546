/*
 * Draws the lobby's bottom bar: three slots on the left, the rewards in the middle and three slots
 * on the right. Most values come straight from the store and go to the buttons as badge counts,
 * where 0 hides the badge. Visibility follows the navigation state and drives the slide, focus and
 * the missions button. During a tutorial the left side and the middle ignore touches, while the
 * chest is told of it separately.
 */
import backing from '@edition/images/Bottom_Bar_Assets/Backing.png';
import mail from '@edition/images/Bottom_Bar_Assets/MAIL.png';
import rewards from '@edition/images/Bottom_Bar_Assets/REWARDS.png';
import watch from '@edition/images/Bottom_Bar_Assets/WATCH.png';
import { Animated, StyleSheet, View } from 'react-native';
import { useGlide } from '#/components/animation/useGlide';
import { Picture } from '#/components/image/Picture';
import { useNotification } from '#/components/notices/useNotification';
import { collectVideoReward } from '#/features/bonuses/public';
import { rewardCenterEntryMiddleware } from '#/features/rewardCenter/public';
import { outOfSight } from '#/platform/focus';
import { useUnreadCount } from '#/services/inbox/useUnreadCount';
import { NavigationService } from '#/services/navigation/navigationService';
import { Routes } from '#/shared/routes';
import { TestIds } from '#/shared/testIds';
import { NavStateKeys } from '#/state/interface';
import { useIsRunning } from '#/state/oneAtATime';
import { store, useAppSelector } from '#/state/store';
import { useThemeContext } from '#/theme/ThemeContext';
import { BarButton } from './BarButton';
import { bottomBarAnimationCalc } from './bottomBarAnimationCalc';
import { Chest } from './chest/Chest';
import { Divider } from './Divider';
import { EventsButton } from './EventsButton';
import { MissionsButton } from './MissionsButton';
import { openFromBar } from './openFromBar';
import { useEventsButton } from './useEventsButton';
import { VipButton } from './VipButton';

const { HIDE_BOTTOM, HIDE_BOTH } = NavStateKeys;

/**
 * A higher count is cut to this number, so 150 messages show as 99.
 */
const MOST_MESSAGES = 99;

/** Opens the video ads, or the popup that says when there will be new ones. */
const openVideos = () => {
  // Read at the moment of the press, so the choice does not depend on the last render. A missing
  // value counts as 0.
  const { remaining = 0, refreshDate = 0 } = store.getState().videoAds;
  // With 0 videos and a refresh date a minute ahead, the info popup opens. Once that date has
  // passed, the videos open even though the stored count is still 0, and so they do before
  // anything has been loaded.
  openFromBar(remaining > 0 || refreshDate <= Date.now() ? Routes.VideoAds : Routes.WatchAndEarnInfo);
};

type Props = {
  /** The lobby's active screen. */
  routeName: string;
  /** Starts the flying coins when the player opens the chest. */
  startAnimationCallback?: () => void;
};

/** The lobby's bottom bar. It slides away in games and on other screens that need the space. */
export const BottomBar = ({ routeName, startAnimationCallback }: Props) => {
  const theme = useThemeContext().BottomBar;
  const notificationContext = useNotification();
  // The selector returns a boolean, so the bar renders again only when its own visibility changes,
  // not when just the top bar is hidden.
  const visible = useAppSelector(({ navState: { navState } }) => navState !== HIDE_BOTTOM && navState !== HIDE_BOTH);
  const isBlocked = useAppSelector(({ tutorial }) => tutorial.activeTutorial);
  // A missing count becomes 0 and shows no badge, although the button can still be pressed.
  const videos = useAppSelector(({ videoAds }) => videoAds.remaining ?? 0);
  const messages = useUnreadCount();
  const offers = useAppSelector(({ rewardCenter }) => rewardCenter.unreadOfferCount);
  // Falsy when there is no events button to show, and then an empty slot is rendered in its place.
  const events = useEventsButton();
  // The next video's reward could not be told from one that is still being paid.
  const isCollecting = useIsRunning(collectVideoReward);

  // A visible bar rests at 0. A hidden one moves down by a multiple of its height: in the default
  // edition by 1.8 heights within 800 ms.
  const { toValue, duration } = bottomBarAnimationCalc({ visible });
  const bottomPosition = useGlide(toValue, duration, 0);

  // With box-none the gaps between the buttons let touches through to what lies behind, while the
  // buttons still react. With none the buttons are dead too.
  const touches = isBlocked ? 'none' : 'box-none';
  // The bar stays mounted while hidden and is only moved, so outOfSight is applied as well. The
  // left side has three slots in either case: without events an empty slot comes first and the
  // videos move to second place, and with events the videos come first and the events button
  // brings its own divider. The missions button also fills its slot when it has nothing to show.
  return (
    <Animated.View
      testID={TestIds.BACKING_BOTTOM_BAR}
      {...outOfSight(!visible)}
      style={[theme.BottomBarContainer, { transform: [{ translateY: bottomPosition }] }]}
    >
      <Picture source={backing} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <View pointerEvents={touches} style={styles.side}>
        <View style={styles.edge} />
        {!events && <View style={theme.BottomBarItem} />}
        <BarButton
          label="Watch and earn"
          onPress={openVideos}
          isBusy={isCollecting}
          style={theme.WatchAndEarnItem}
          count={videos}
          badgeStyle={theme.NotificationWatchAndEarn}
        >
          <Picture source={watch} style={theme.IconWatchAndEarn} />
        </BarButton>
        {events && <EventsButton feature={events} />}
        <Divider />
        <BarButton
          label="Mail"
          onPress={() => openFromBar(Routes.Social)}
          style={theme.BottomBarItem}
          count={Math.min(messages, MOST_MESSAGES)}
          badgeStyle={theme.NotificationMail}
        >
          <Picture source={mail} style={theme.IconMail} />
        </BarButton>
        <Divider />
      </View>
      <View pointerEvents={touches} style={styles.middle}>
        <BarButton
          label="Rewards"
          onPress={() => void rewardCenterEntryMiddleware({ navigation: NavigationService, notificationContext })}
          style={[styles.reward, theme.RewardsItem]}
          count={offers}
          badgeStyle={theme.NotificationRewardCenter}
        >
          <Picture source={rewards} style={theme.ImageReward} />
        </BarButton>
      </View>
      <View pointerEvents="box-none" style={styles.side}>
        <Divider />
        <VipButton routeName={routeName} />
        <Divider />
        <Chest isBlocked={isBlocked} startAnimationCallback={startAnimationCallback} />
        <MissionsButton isBarVisible={visible} />
        <View style={styles.edge} />
      </View>
    </Animated.View>
  );
};

/**
 * The middle takes 13.4% and the sides share the rest equally, 43.3% of the bar each. The 5% of an
 * edge is measured against its side, not the whole bar. Changing the number of slots or the width
 * of the middle shifts the dividers.
 */
const styles = StyleSheet.create({
  side: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-evenly' },
  edge: { width: '5%' },
  /** As wide as each of the three slots on either side, so that the dividers are evenly spaced. */
  middle: { width: '13.4%', height: '100%' },
  reward: { height: '100%' },
});
