import { casinoIdStatus } from '../../shared/constants';
import type { RootState } from '../../state/slices';
import { AUTH_TYPES } from '../accounts/public';

export const selectIsGuest = ({ playerInfo, token }: RootState) =>
  playerInfo.casinoIdStatus === casinoIdStatus.GUEST || token.lastLoginInfo.loginMethod === AUTH_TYPES.GUEST;
