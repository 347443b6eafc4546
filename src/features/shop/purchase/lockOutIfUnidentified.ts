import { openPopup } from '#/services/navigation/openPopup';
import { KYC_STATUS } from '#/shared/constants';
import { Routes } from '#/shared/routes';
import { store } from '#/state/store';

/** Opens `KYCLockout` and returns true if the player's identity check has failed. */
export const lockOutIfUnidentified = () => {
  const { isKYCDone, KYCResult } = store.getState().playerInfo;
  const isLockedOut = Boolean(isKYCDone) && KYCResult === KYC_STATUS.FAILED;
  if (isLockedOut) openPopup(Routes.KYCLockout);
  return isLockedOut;
};
