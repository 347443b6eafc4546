/*
 * Sends the upgrade request and, once the server confirms it, carries the new membership into the
 * store. The names and birth date come from the stored result of the identity check, while email
 * and password come from the caller. Failures are thrown before the first store update, so the
 * player's data changes only after a confirmed upgrade.
 */
import { AUTH_TYPES, loginApi, postLoginActions } from '#/features/accounts/public';
import { callServer, UNREPORTED } from '#/services/http/callServer';
import { RequestFailure } from '#/services/http/requestFailure';
import { ServerResponseKeys } from '#/services/http/responseKeys';
import { getText } from '#/services/texts/getText';
import { BOOLEANS } from '#/shared/constants';
import { PropertiesSlice } from '#/state/collections';
import { addNotif } from '#/state/notifications';
import {
  isAccountLinked,
  setCasinoId,
  setCasinoIdStatus,
  setCurrentMemberLevel,
  setPlayerId,
} from '#/state/playerInfo';
import { store } from '#/state/store';

type Member = { success?: unknown } & Record<'casinoId' | 'casinoIdStatus' | 'playerId' | 'currentMemberLevel', string>;

/** Upgrades a player who has passed the identity check. The session token does not change. */
export const upgradeGuest = async (email: string, password: string) => {
  const { dispatch } = store;
  // Read from the checked data and not from the form, whose entries may have been edited or
  // cleared since. The account step is reached through a selector that requires all three values.
  const { firstname, lastname, dob } = store.getState().playerInfo.KYCInfo ?? {};
  const upgrade = { userStatus: 'unverified', email, password, userInfo: { firstname, lastname, dob } };
  // unwrap turns a failed request into a rejection; without it the error would come back as an
  // ordinary result.
  const reply = await callServer(UNREPORTED, () =>
    dispatch(loginApi.endpoints.postSsoUpgrade.initiate(upgrade, { track: false })).unwrap(),
  );
  const member = reply[ServerResponseKeys.CALL_RESPONSE] as Member | undefined;
  // An answer without a truthy success flag counts as a failure too. The caller's catch turns the
  // error into the alert on the form.
  if (!member?.success) throw new RequestFailure('badReply', 'The upgrade was not confirmed.', 200, reply);

  dispatch(
    addNotif({
      title: getText('SUCCESS_NOTIFICATION_TITLE'),
      message: `${getText('SUCCESS_NOTIFICATION_MESSAGE')}${member.casinoId}.`,
    }),
  );
  dispatch(setCasinoIdStatus(member.casinoIdStatus));
  dispatch(setPlayerId(member.playerId));
  dispatch(setCasinoId(member.casinoId));
  dispatch(setCurrentMemberLevel(member.currentMemberLevel));
  dispatch(isAccountLinked(BOOLEANS.YES));
  // Runs after the ids, the level and the linked flag are in the store, so whatever it reads there
  // already describes the member.
  postLoginActions(AUTH_TYPES.MEMBER, false);
  dispatch(PropertiesSlice.actions.propertiesRequestData());
};
