export type MessageId = number | string;

/** A message of the player's inbox, by its wire names. */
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
  /** Of an offer. */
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

/** The app-wide cache of the inbox. */
export type InboxProvider = {
  on: (event: 'INBOX_UPDATE', handler: () => void) => void;
  off: (event: 'INBOX_UPDATE', handler: () => void) => void;
  getMessageCount: () => Promise<number>;
  getMessages: () => Promise<InboxMessage[]>;
  getMessage: (id: MessageId) => InboxMessage | undefined;
  readMessage: (id: MessageId, emits?: boolean) => void;
  removeMessage: (id: MessageId, deletesOnServer?: boolean) => Promise<void>;
  resetInbox: () => void;
};
