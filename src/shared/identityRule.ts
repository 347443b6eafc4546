import { casinoIdStatus, PURCHASE_TYPE } from './constants';

const VERIFIED = new Set<string>([casinoIdStatus.DIGITALLY_VERIFIED, casinoIdStatus.PHYSICALLY_VERIFIED]);

export const isVerified = (status: string) => VERIFIED.has(status);

/** Where an operator demands a verified identity, it does so for every reward that is used outside the app. */
export const needsIdentityCheck = (rewardType: string, status: string) =>
  !isVerified(status) && rewardType !== PURCHASE_TYPE.COINS && rewardType !== PURCHASE_TYPE.VIP_ROOM_ACCESS;
