import { isNativeApp } from '#/platform/device/platformChecks';
import { keyValue } from '#/platform/keyValue';
import { QueryParams } from '#/shared/queryParams';
import { store } from '#/state/store';

export type Attribution = { aff_id?: string; inviteLinkId?: string };

/** The affiliate who brought the player. */
export const getAffId = async () => {
  if (!isNativeApp) return store.getState().playerInfo.aff_id;
  // A storage failure must not block the sign-in.
  return keyValue.getItem(QueryParams.PARAM_TRACKING_URL_AFF_ID).catch(() => null);
};

/** The affiliate and invite link to send when an account is created. Unknown fields are omitted. */
export const getAttribution = async (): Promise<Attribution> => {
  const affiliate = await getAffId();
  const { inviteLink } = store.getState().playerInfo;
  return { ...(affiliate && { aff_id: affiliate }), ...(inviteLink && { inviteLinkId: inviteLink }) };
};
