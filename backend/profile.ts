/*
 * Turns a player's record into the reply for its owner, with booleans as "yes" or "no"; fields not
 * picked here, such as balances, stay out.
 */
import { casinoIdOf, type Player } from './player';

export const yesNo = (is: boolean) => (is ? 'yes' : 'no');

/** The player's record as its owner sees it. */
export const profileOf = (player: Player) => ({
  playerId: player.id,
  name: player.name,
  email: player.email,
  emailOptIn: yesNo(player.emailOptIn),
  casinoId: casinoIdOf(player),
  casinoIdStatus: player.status,
  playerStatus: player.status,
  canPlayerChangeEmail: yesNo(player.email !== ''),
  canPlayerChangePassword: yesNo(player.memberId !== ''),
});
