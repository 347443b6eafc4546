/*
 * Leads a player from a duplicate check through the identity check to a full account. The steps
 * share player.identity: KYC_CHECK stores the result and the names there, and SSO_UPGRADE goes
 * ahead only on a stored pass, then takes the names from it. The duplicate check stores nothing.
 */
import { casinoIdStatus, KYC_STATUS } from '#/shared/constants';
import { Endpoints } from '#/shared/endpoints';
import { Validators } from '#/shared/validators';
import { emailKey } from '../accounts';
import { FIRST_TIER } from '../cards';
import type { Router } from '../router';
import { casinoIdOf, newMemberId } from '../player';
import { Refusal } from '../refusal';
import { checkEmailIsFree, checkNewAccount } from '../signUp';

/** The identity check, whose verdict is the player's `identityAnswer`, and the account upgrade after a pass. */
export const identityRoutes = ({ signedIn, backend }: Router) => {
  const { accounts, sessions } = backend;

  signedIn.post(Endpoints.DE_DUPE_CHECK, ({ player, fields: { type, email = '' } }) => {
    if (player.identityAnswer === 'member')
      throw new Refusal('You are already a member.', 200, { error_code: 'nwq3api_sic_dup_yes' });
    // An unverified member may keep the address that they already log in with.
    if (type === 'email') checkEmailIsFree(backend, email, player.id);
    return { success: true };
  });

  signedIn.post(Endpoints.KYC_CHECK, ({ player, fields: { firstname = '', lastname = '', dob = '', doctype } }) => {
    const { identityAnswer, identity } = player;
    // A stored failure is final: later calls end here even if identityAnswer has changed since.
    if (identityAnswer === 'fail' || identity.result === KYC_STATUS.FAILED) {
      // Returned, not thrown: a throw would roll back the lock-out.
      player.identity = { isChecked: true, result: KYC_STATUS.FAILED, firstname: '', lastname: '', dob: '' };
      return new Refusal('We could not verify your identity.', 200, { error_code: 'Kyc_fail' }).reply;
    }
    // Nothing is stored on this path or the next, so the player may try again with other details.
    if (identityAnswer === 'retry' || !firstname.trim() || !lastname.trim() || !Validators.ADULT_ONLY(dob))
      throw new Refusal('These details do not match our records. Please check them.');
    // The same call with a doctype goes on and passes.
    if (identityAnswer === 'documents' && !doctype)
      throw new Refusal('We need a document to confirm who you are.', 200, { inprogress: true });
    player.identity = { isChecked: true, result: KYC_STATUS.PASS, firstname, lastname, dob };
    return { success: true, msg: 'Choose how you will log in from now on.' };
  });

  signedIn.post(Endpoints.SSO_UPGRADE, ({ player, token, fields: { email = '', password = '' } }) => {
    const { result, firstname, lastname } = player.identity;
    if (result !== KYC_STATUS.PASS) throw new Refusal('Please verify your identity first.');
    checkNewAccount(backend, email, password, player.id);
    const login = emailKey(email);
    // Worked out before accounts.add stores the new password, after which the two could not be
    // told apart. A new login or the same password gives false; an existing login with another
    // password gives true.
    const changesPassword = accounts.playerOf(login) !== undefined && !accounts.hasPassword(login, password);
    // The token of this call is passed along to mark the session that is to stay.
    if (changesPassword) sessions.expireOthers(player.id, token);
    accounts.add(login, player.id, password);
    player.email = email.trim();
    // The name, member id, card number and tier are filled in only where they are blank, while
    // address and status are overwritten.
    player.name ||= `${firstname} ${lastname}`;
    player.status = casinoIdStatus.DIGITALLY_VERIFIED;
    player.memberId ||= newMemberId();
    // Relies on the line above, as a player without a card number gets the member id as one.
    player.card.number ||= player.memberId;
    player.card.tier ||= FIRST_TIER;
    return {
      success: true,
      playerId: player.id,
      casinoId: casinoIdOf(player),
      casinoIdStatus: player.status,
      currentMemberLevel: player.card.tier,
    };
  });
};
