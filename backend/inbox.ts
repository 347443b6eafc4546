import { BOOLEANS } from '#/shared/constants';
import type { Backend } from './backend';
import { flagsFor } from './flags';
import type { Player } from './player';
import { type Message, usualMessage } from './playerInbox';
import { Refusal } from './refusal';

/** The player's messages, with defaults for the fields that the operator left out. */
export const inboxOf = ({ inbox }: Player): Message[] => {
  const highestId = Math.max(0, ...inbox.map((message) => Number(message?.message_id) || 0));
  // An offer's default `cpil_id` derives from the id, and must not change when other messages come or go.
  return inbox.map((message, at) => ({ ...usualMessage(message?.message_id ?? highestId + 1 + at), ...message }));
};

/** Finds a message and returns the stored object, so that changes to it are saved. */
export const messageOf = (player: Player, id: string | undefined) => {
  const inbox = inboxOf(player);
  const message = inbox.find(({ message_id }) => Number(message_id) === Number(id));
  if (!message) throw new Refusal('This message is no longer there.');
  player.inbox = inbox;
  return message;
};

/** What follows the key in the message's action: "3600" of "vippass:3600". Undefined for another key. */
export const argumentOf = ({ action }: Message, key: string) => {
  const [ownKey, argument] = action?.split(':') ?? [];
  return ownKey === key ? argument : undefined;
};

export const isOffer = (message: Message) => argumentOf(message, 'offer') !== undefined;
export const isSneakPeek = (message: Message) => argumentOf(message, 'sneakPeek') !== undefined;

/** The messages that the app's inbox shows. */
export const waitingMessages = (backend: Backend, player: Player) => {
  const hasSneakPeeks = flagsFor(backend, player.id).fe_sneak_peek?.enabled;
  return inboxOf(player).filter(
    (message) => message.redeemed !== BOOLEANS.YES && (hasSneakPeeks || !isSneakPeek(message)),
  );
};
