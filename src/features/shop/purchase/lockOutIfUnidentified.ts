import { queryParamProxy } from '../../../services/navigation/queryParamProxy';
import { KYC_STATUS } from '../../../shared/constants';
import { QueryParams } from '../../../shared/queryParams';
import { Routes } from '../../../shared/routes';
import { store } from '../../../state/store';

/** A player whose identity check has failed may not buy: opens the popup that says so, and returns true. */
export const lockOutIfUnidentified = () => {
  const { isKYCDone, KYCResult } = store.getState().playerInfo;
  const isLockedOut = Boolean(isKYCDone) && KYCResult === KYC_STATUS.FAILED;
  if (isLockedOut) queryParamProxy.setQueryParams({ [QueryParams.PARAM_MODAL]: Routes.KYCLockout });
  return isLockedOut;
};
