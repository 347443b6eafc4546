import { isNativeApp } from '../../platform/device/platformChecks';
import { keyValue } from '../../platform/keyValue';
import { QueryParams } from '../../shared/queryParams';
import { store } from '../../state/store';

export type Attribution = { aff_id?: string; inviteLinkId?: string };

/** The affiliate who brought the player. */
export const getAffId = async () => {
  if (!isNativeApp) return store.getState().playerInfo.aff_id;
  // Whoever cannot be told who sent the player signs the player in all the same.
  return keyValue.getItem(QueryParams.PARAM_TRACKING_URL_AFF_ID).catch(() => null);
};

/** Who led the player here, as new accounts tell it; what is unknown is left out. */
export const getAttribution = async (): Promise<Attribution> => {
  const affiliate = await getAffId();
  const { inviteLink } = store.getState().playerInfo;
  return { ...(affiliate && { aff_id: affiliate }), ...(inviteLink && { inviteLinkId: inviteLink }) };
};
