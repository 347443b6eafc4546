/*
 * Decides from a given state whether the player is a guest: either the account status or the last
 * log-in method is enough.
 */
import { AUTH_TYPES } from '#/features/accounts/public';
import { casinoIdStatus } from '#/shared/constants';
import type { RootState } from '#/state/slices';

export const selectIsGuest = ({ playerInfo, token }: RootState) =>
  playerInfo.casinoIdStatus === casinoIdStatus.GUEST || token.lastLoginInfo.loginMethod === AUTH_TYPES.GUEST;
