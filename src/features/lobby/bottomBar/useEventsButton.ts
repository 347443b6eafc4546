import { eventsApi } from '../../events/public';
import { useHasFeature } from '../../../services/featureFlags/hasFeature';
import { NavigationService } from '../../../services/navigation/navigationService';
import { queryParamProxy } from '../../../services/navigation/queryParamProxy';
import { getText } from '../../../services/texts/getText';
import { TEXT_KEY } from '../../../services/texts/textKeys';
import { FeatureFlagKeys } from '../../../shared/featureFlags';
import { isEmpty } from '../../../shared/objects';
import { Routes } from '../../../shared/routes';
import { selectAssetsOfPackage } from '../../../state/assetsPackage';
import { shouldShowTooltip, tooltipDetails } from '../../../state/featureRecords';
import { store, useAppSelector } from '../../../state/store';
import { tabletPhone } from '../../../theme/deviceChoice';
import { responsiveFontSize as rf } from '../../../theme/responsiveSize';
import { type TooltipDetails, TooltipTypes } from '../../../components/tooltip/types';

const CATEGORY = 'EVENTS_FEATURE';
const ERROR_ICON = `assetsManager/${CATEGORY}/events-feature-global-default/icons/events-error.png`;
const TOOLTIP_MS = 2000;

const ICONS = {
  ACTIVE: 'EVENTS_ICON_ACTIVE',
  COMING_SOON: 'EVENTS_COMING_SOON',
  MUST_UPDATE: 'EVENTS_MUST_UPDATE',
} as const;
/** Why the events are closed. */
const reasonOf = (status: string) => {
  if (status === 'COMING_SOON') return getText(TEXT_KEY.EVENTS_COMING_TOOLTIP);
  if (status === 'MUST_UPDATE') return getText(TEXT_KEY.EVENTS_MUST_UPDATE_TOOLTIP);
  return getText(TEXT_KEY.EVENTS_ERROR_TOOLTIP);
};

/** Says for a moment how things stand with the events. */
const explain = (status: string) => {
  const details: TooltipDetails = {
    popUpType: TooltipTypes.EVENTS,
    showArrow: false,
    title: `${reasonOf(status)}...`,
    containerStyle: { width: rf(180), height: rf(60), left: '6%', bottom: tabletPhone('14%', '18%') },
  };
  store.dispatch(tooltipDetails(details));
  store.dispatch(shouldShowTooltip(true));
  setTimeout(() => {
    // Another tooltip may have taken its place.
    if (store.getState().tooltip.tooltipDetails.tooltipDetails === details) store.dispatch(shouldShowTooltip(false));
  }, TOOLTIP_MS);
};

/** Whether there are events to lead to, and what the button does and looks like. */
export const useEventsButton = () => {
  const isOn = useHasFeature(FeatureFlagKeys.FE_EVENTS);
  const playerId = useAppSelector(({ playerInfo }) => playerInfo.playerId);
  const { data } = eventsApi.endpoints.getEvents.useQueryState({ playerId, requestAssetsData: true });
  const {
    eventsFeatureStatus: status = 'INACTIVE',
    newEventsCount = 0,
    assetsPackageId = '',
  } = data?.eventsFeatureState ?? {};
  const pictures = useAppSelector((state) => selectAssetsOfPackage(state, CATEGORY, assetsPackageId));
  const imagesAddress = useAppSelector(({ app }) => app.assetsUrls.ImagesCdnBaseUrl);

  const isActive = status === 'ACTIVE';
  const key = (ICONS as Partial<Record<string, (typeof ICONS)[keyof typeof ICONS]>>)[status];
  return {
    isShown: isOn && status !== 'INACTIVE',
    icon: (key && pictures[key]) ?? { uri: `${imagesAddress}/${ERROR_ICON}` },
    count: isActive ? newEventsCount : 0,
    openEvents() {
      if (isActive && !isEmpty(pictures)) queryParamProxy.navigate(NavigationService, Routes.Events);
      else explain(isEmpty(pictures) ? '' : status);
    },
  };
};
