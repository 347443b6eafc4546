/*
 * Links a signed-in player with an account from the sign-on page. The first request redeems the
 * page's code and, for an account that has not been played in the app, returns a second ticket.
 * The second request uses that ticket to move the e-mail address, login and member number to the
 * player, whose coins stay as they are.
 */
import { Endpoints } from '#/shared/endpoints';
import { Validators } from '#/shared/validators';
import { emailKey } from '../accounts';
import { FIRST_TIER, giveCard } from '../cards';
import type { Router } from '../router';
import { letIn } from '../letIn';
import type { Player } from '../player';
import { Refusal } from '../refusal';
import { checkEmailIsFree } from '../signUp';

const EXPIRED = 'This sign-in is no longer valid. Please start again.';
/** A link would take the player to that account, away from the coins of this one. */
const HAS_PLAYED = 'Your club account already plays here. To play on with it, please sign out and log in.';

/** Card linking through the sign-on page. The member number serves as the card number. */
export const signOnLinkRoutes = ({ signedIn, backend }: Router) => {
  const { accounts, players, tickets } = backend;
  // Does nothing when the player already has a card number. The member number must be in place
  // before the call, because it is copied to the card.
  const giveMemberCard = (player: Player) => {
    if (!player.card.number) giveCard(backend, player, { ...player.card, number: player.memberId, tier: FIRST_TIER });
  };

  signedIn.post(Endpoints.SSO_INIT_LINK_LOYALTY_CARD, ({ player, fields }) => {
    const id = tickets.use('sign on', fields.tokenValue ?? '');
    if (!id) throw new Refusal(EXPIRED);
    const { email, memberId, needsActivation, isOnlyAtSignOn } = players.get(id);
    if (needsActivation) throw new Refusal('Please activate your account first.');
    if (isOnlyAtSignOn) {
      // The purpose contains the player's id, so the ticket works only for the player who started
      // the link. Nothing has been moved at this point.
      const ticket = tickets.issue(`link to ${player.id}`, id);
      return { success: true, email, casinoId: memberId, ssoAccessToken: ticket, ssoRefreshToken: ticket };
    }
    // Only the player's own account passes here, and it merely receives its card.
    if (id !== player.id) throw new Refusal(HAS_PLAYED);
    giveMemberCard(player);
    return { success: true, ...letIn(backend, id) };
  });

  signedIn.post(Endpoints.SSO_LINK_LOYALTY_CARD, ({ player, fields: { email = '', ssoAccessToken = '' } }) => {
    const id = tickets.look(`link to ${player.id}`, ssoAccessToken);
    // Once linked, the account no longer has this flag, so the same ticket cannot link it twice.
    if (!id || !players.get(id).isOnlyAtSignOn) throw new Refusal(EXPIRED);
    if (!Validators.EMAIL(email)) throw new Refusal('Email is not valid');
    checkEmailIsFree(backend, email, id);
    players.change(id, (account) => {
      // The login is handed over first, because its old key is made from the address that is
      // cleared below. The member number is likewise copied before it is emptied.
      accounts.handOver(emailKey(account.email), emailKey(email), player.id);
      Object.assign(player, { email: email.trim(), memberId: account.memberId });
      Object.assign(account, { email: '', memberId: '', isOnlyAtSignOn: false });
    });
    giveMemberCard(player);
    return { success: true, ...letIn(backend, player.id) };
  });
};
