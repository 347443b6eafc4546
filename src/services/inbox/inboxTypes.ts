export type MessageId = number | string;

/** A message of the player's inbox, with the server's field names. */
export type InboxMessage = {
  message_id: MessageId;
  title?: string;
  subject?: string;
  /** A dynamic action; it decides the message's type. */
  action?: string;
  coin_amount?: number;
  loyalty_amount?: number;
  /** File names; empty means the type's built-in picture. */
  background?: string;
  icon?: string;
  /** The item id of an offer. */
  cpil_id?: string;
  coins?: number;
  price?: number | string;
  ios_sku?: string;
  android_sku?: string;
  /** "yes" or "no". */
  redeemed?: string;
  message_read?: string;
  /** Removed on this device. */
  deleted?: boolean;
};

export type InboxMessageDetail = {
  title?: string;
  subject?: string;
  body?: string;
  /** A dynamic action for the button; without one the button only goes back. */
  action?: string;
  btn_text?: string;
  /** An index-keyed object of rewards. */
  reward_info?: object;
};

export type CollectRequest = { messageId: MessageId; gameId?: string };

export type CollectReply = {
  success?: boolean;
  error?: string;
  /** Index-keyed amounts with their currencies, or the end of a sneak peek. */
  reward_info?: { sneakPeekEndDate?: number | string; [index: number]: { amount: number; currency: string } };
};
