/*
 * Renders the events slot of the bottom bar together with the divider before it. The status of the
 * feature picks the icon and decides what a press does, while the pictures come from an assets
 * package that may not have arrived yet. Until then, and for any status without an icon, an error
 * picture from the image server stands in.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { useEventsAssets } from '#/features/events/public';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import type { AssetKey } from '#/shared/assetsKeys';
import type { EventsFeatureState } from '#/shared/eventRecords';
import { DEFAULT_EVENTS_PACKAGE, EVENTS_FEATURE_STATUS } from '#/shared/EventsConstants';
import { isEmpty } from '#/shared/objects';
import { Routes } from '#/shared/routes';
import { wholeNumber } from '#/shared/wholeNumber';
import { useAppSelector } from '#/state/store';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { BarButton } from './BarButton';
import { Divider } from './Divider';
import { useEventsIconTooltip } from './useEventsIconTooltip';

const { ACTIVE, COMING_SOON, MUST_UPDATE } = EVENTS_FEATURE_STATUS;
const ERROR_ICON = `assetsManager/EVENTS_FEATURE/${DEFAULT_EVENTS_PACKAGE}/icons/events-error.png`;
/**
 * A status that is not listed gives no key, which leads to the error icon.
 */
const ICONS: Partial<Record<string, AssetKey>> = {
  [ACTIVE]: 'EVENTS_ICON_ACTIVE',
  [COMING_SOON]: 'EVENTS_COMING_SOON',
  [MUST_UPDATE]: 'EVENTS_MUST_UPDATE',
};

/** Opens the events, or shows a tooltip that says why they are unavailable. */
export const EventsButton = ({ feature }: { feature: EventsFeatureState }) => {
  const theme = useThemeContext().BottomBar;
  // Without a status the empty text matches no icon and is not ACTIVE, so a press explains instead
  // of opening.
  const { eventsFeatureStatus: status = '', newEventsCount, assetsPackageId } = feature;
  const assets = useEventsAssets(assetsPackageId);
  const imagesAddress = useAppSelector(({ app }) => app.assetsUrls.ImagesCdnBaseUrl);
  const explain = useEventsIconTooltip(status);

  const key = ICONS[status];
  // New events are counted only while the feature is active. With 3 of them the label reads
  // "Events, 3", and with 0 both the badge and the number in the label disappear.
  const count = status === ACTIVE ? wholeNumber(newEventsCount, 0) : 0;
  const open = () => queryParamProxy.navigate(NavigationService, Routes.Events);
  // Opening needs the active status and loaded assets, otherwise a press shows the tooltip. The
  // badge is drawn here with a picture from the package, so no count is passed to BarButton, which
  // would add a second badge and repeat the number in the label.
  return (
    <>
      <Divider />
      <BarButton
        label={count ? `Events, ${count}` : 'Events'}
        onPress={status === ACTIVE && !isEmpty(assets) ? open : explain}
        style={theme.BottomBarItem}
      >
        <Picture source={(key && assets[key]) ?? { uri: `${imagesAddress}/${ERROR_ICON}` }} style={styles.icon} />
        {Boolean(count) && (
          <View style={[styles.badge, theme.EventsNotificationBadge]}>
            <Picture source={assets.EVENTS_NOTIFICATION_BADGE} style={StyleSheet.absoluteFill} />
            <FontText weight={600} style={styles.count}>
              {count}
            </FontText>
          </View>
        )}
      </BarButton>
    </>
  );
};

/**
 * The icon is taller than its button, at 130% of the height. The badge is placed absolutely and so
 * takes no room from it.
 */
const styles = StyleSheet.create({
  icon: { width: '100%', height: '130%' },
  badge: { position: 'absolute', width: rf(23), height: rf(23), alignItems: 'center', justifyContent: 'center' },
  count: { fontSize: rf(11), color: '#4c0e00' },
});
