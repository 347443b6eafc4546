/*
 * Combines the feature flag, the login method, the stored assets and the invite query into the
 * flags that the friends views read. A change between guest and signed-in player triggers a
 * refetch, and the flags are derived anew on each render.
 */
import { useEffect, useRef } from 'react';
import { AUTH_TYPES } from '#/features/accounts/public';
import { useGetFriendsInviteQuery } from '#/features/social/friendsInviteApi';
import { useHasFeature } from '#/services/featureFlags/hasFeature';
import { HTTP_STATUS } from '#/services/http/httpConstants';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { named } from '#/shared/named';
import { isEmpty } from '#/shared/objects';
import { wholeNumber } from '#/shared/wholeNumber';
import { selectAssets } from '#/state/assetsPackage';
import { useAppSelector } from '#/state/store';

/**
 * A status outside these names sets none of the three state flags.
 */
const INVITE_FRIENDS_FEATURE_STATUS = named(['PENDING', 'RUNNING', 'COMING_SOON']);

/** The invite campaign's state for this player, and whether the friends tab is shown. */
export const useFriendsInvite = () => {
  const isOn = useHasFeature(FeatureFlagKeys.FE_SOCIAL);
  const isGuestUser = useAppSelector(({ token }) => token.lastLoginInfo?.loginMethod === AUTH_TYPES.GUEST);
  const assets = useAppSelector((state) => selectAssets(state, 'FRIENDS_INVITE_FEATURE'));
  const { data, error, isLoading, isFetching, refetch } = useGetFriendsInviteQuery(
    { requestAssetsData: true },
    { skip: !isOn, refetchOnMountOrArgChange: true },
  );

  // The campaign status changes when a guest signs in.
  const wasGuest = useRef(isGuestUser);
  // The ref starts with the current value, so mounting causes no second request. `isOn` is checked
  // because a skipped query has nothing to refetch.
  useEffect(() => {
    if (isOn && wasGuest.current !== isGuestUser) void refetch();
    wasGuest.current = isGuestUser;
  }, [isGuestUser, isOn, refetch]);

  const { inviteLink, inviteSetup } = data?.friendsInviteFeatureState ?? {};
  // Comparisons with NaN are false, so a count that falls back to NaN never reaches the limit.
  // With a limit of 5, 4 redeems give false and 5 give true.
  const { maxRedeems, redeemsCount } = inviteLink ?? {};
  const status = inviteSetup?.friendsInviteGameplayStatus;
  const hasPendingState = status === INVITE_FRIENDS_FEATURE_STATUS.PENDING;
  // Only a 404 hides the tab. The `in` check is needed because a serialized error has no `status`.
  const isNotFound = error !== undefined && 'status' in error && error.status === HTTP_STATUS.NOT_FOUND;
  // `isLoading` covers only the first load, so a refetch does not replace the whole inbox with a
  // spinner. Empty assets become undefined so that the views can test them directly.
  return {
    showLoading: isLoading,
    // The tab stays while the status is refetched after a sign-in.
    showFriendsFeature: isOn && !isNotFound && (!hasPendingState || isGuestUser || isFetching),
    friendsInviteAssets: isEmpty(assets) ? undefined : assets,
    inviteLink,
    isGuestUser,
    hasActiveState: status === INVITE_FRIENDS_FEATURE_STATUS.RUNNING,
    hasComingSoonState: status === INVITE_FRIENDS_FEATURE_STATUS.COMING_SOON,
    hasPendingState,
    limitReached: wholeNumber(redeemsCount, NaN) >= wholeNumber(maxRedeems, NaN),
  };
};

export type FriendsInviteView = ReturnType<typeof useFriendsInvite>;
