import { errorNotice } from '#/components/notices/errorNotice';
import type { useNotification } from '#/components/notices/useNotification';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { reportFailure } from '#/services/analytics/reportFailure';
import type { Navigator } from '#/services/navigation/navigationService';
import { openPopup } from '#/services/navigation/openPopup';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { getText } from '#/services/texts/getText';
import { BuildConfig } from '#/shared/buildConfig';
import { BOOLEANS } from '#/shared/constants';
import { QueryParams } from '#/shared/queryParams';
import { REWARD_CENTER_TABS } from '#/shared/rewardCenterConstants';
import { Routes } from '#/shared/routes';
import { setLoadingLayer } from '#/state/interface';
import { ONBOARDING_FLOWS, REWARD_CENTER_ONBOARDING_STEPS } from '#/state/onboarding';
import { watchPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { rewardCenterApi } from './api/rewardCenterApi';

type Entry = {
  navigation: Navigator;
  notificationContext: Pick<ReturnType<typeof useNotification>, 'addNotification'>;
  /** Opens the screen with the profile panel showing. */
  openProfile?: boolean;
};

/** The first visit begins with a greeting, the second with the question for a loyalty card. */
const onboardingDue = () => {
  const { ftue, playerInfo, currentOnboarding } = store.getState();
  const seen = ftue.onboardingsSeen[playerInfo.playerId ?? ''] ?? [];
  if (!seen.includes(ONBOARDING_FLOWS.REWARD_CENTER)) return Routes.RewardCenterOnboarding;
  const asksForCard =
    currentOnboarding.currentStep === REWARD_CENTER_ONBOARDING_STEPS.SECOND_VISIT &&
    playerInfo.isAccountLinked === BOOLEANS.NO &&
    BuildConfig.LINKING_CARD_POPUP_ON_HIT_REWARD_CENTER !== BOOLEANS.FALSE;
  return asksForCard ? Routes.LinkCardOnboarding : undefined;
};

const ON_PROFILE = { [QueryParams.PARAM_RC_TAB]: REWARD_CENTER_TABS.PROFILE, [QueryParams.PARAM_MODAL]: undefined };

/** The single entry point of the reward centre. It never rejects: a failure is shown and reported. */
export const rewardCenterEntryMiddleware = async ({ navigation, notificationContext, openProfile = false }: Entry) => {
  // Does not use `callServer`: the loading layer must be hidden even after a sign-out during the request.
  const isStillHere = watchPlayer();
  store.dispatch(setLoadingLayer(true));
  try {
    const request = rewardCenterApi.endpoints.postRewardCenter.initiate({ requestAssetsData: true }, { track: false });
    const data = await store.dispatch(request).unwrap();
    if (!data || !isStillHere()) return;
    const onboarding = onboardingDue();
    if (onboarding) openPopup(onboarding);
    else queryParamProxy.navigate(navigation, Routes.RewardCenter, openProfile ? ON_PROFILE : undefined);
  } catch (failure) {
    if (!isStillHere()) return;
    notificationContext.addNotification(errorNotice(getText('REWARD_CENTER_INITREWARDS_FAILED_MESSAGE')));
    reportFailure(FrontendErrorCodes.INIT_REWARD_CENTER_REQUEST_ERROR, failure);
  } finally {
    store.dispatch(setLoadingLayer(false));
  }
};
