/*
 * Keeps a local open flag for the profile. The route parameter can switch the flag on, but its
 * disappearance does not switch it off; the caller closes the profile with the returned setter.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useOnChange } from '#/features/rewardCenter/useOnChange';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { QueryParams } from '#/shared/queryParams';
import { REWARD_CENTER_TABS } from '#/shared/rewardCenterConstants';

const { PARAM_RC_TAB, PARAM_SKIP_SET_MODAL } = QueryParams;

const isProfileAsked = () => queryParamProxy.findParam<string>(PARAM_RC_TAB) === REWARD_CENTER_TABS.PROFILE;
const subscribe = (listener: () => void) => {
  queryParamProxy.on('ROUTE_PARAM_CHANGE', listener);
  return () => queryParamProxy.off('ROUTE_PARAM_CHANGE', listener);
};
const forgetRequest = () => queryParamProxy.setQueryParams({ [PARAM_RC_TAB]: undefined, [PARAM_SKIP_SET_MODAL]: true });

/** Whether the profile is open. The parameter `rc_tab` opens it, and is cleared on unmount. */
export const useShowProfile = () => {
  const isAsked = useSyncExternalStore(subscribe, isProfileAsked);
  // Covers a request already present on mount, which `useOnChange` ignores.
  const [showProfile, setShowProfile] = useState(isAsked);
  useOnChange(isAsked, () => isAsked && setShowProfile(true));
  // `forgetRequest` is returned as the cleanup, so it does not run on mount.
  useEffect(() => forgetRequest, []);
  return [showProfile, setShowProfile] as const;
};
