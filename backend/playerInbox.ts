/** A message's default values, with the field names of the API. */
export const usualMessage = (id: number | string) => ({
  message_id: id,
  title: '',
  subject: '',
  body: '',
  btn_text: '',
  /** "vippass:SECONDS", "sneakPeek:GAME", "gameid:GAME", "offer:", or any dynamic action for the detail's button. */
  action: '' as string | null,
  coin_amount: 0 as number | string,
  loyalty_amount: 0 as number | string,
  background: '',
  icon: '',
  message_read: 'no',
  redeemed: 'no',
  /** This field and the next four belong to offers. */
  cpil_id: `mail-${id}`,
  coins: 500_000 as number | string,
  price: '4.99' as number | string,
  ios_sku: 'mail_offer_ios',
  android_sku: 'mail_offer_android',
  /** How long a sneak peek lasts. */
  sneak_peek_seconds: 15 * 60,
});

export type Message = ReturnType<typeof usualMessage>;

/** The inbox and invite fields of a player's record. */
export const newPlayerInbox = () => ({
  inbox: [] as Partial<Message>[],
  /** Offers deleted before they were bought. They are kept because a payment may still be pending. */
  deletedOffers: [] as Message[],
  /** When each of this player's sneak peeks ends, in ms, by game id. */
  sneakPeeks: {} as Record<string, number>,
  /** Accounts that were made with this player's invite link. */
  invitedFriends: 0,
});

/** A new player's messages. No sneak peek: it would open a popup for every new player. */
export const firstMessages = (): Partial<Message>[] => [
  { message_id: 1, title: 'A welcome gift', coin_amount: 25_000 },
  { message_id: 2, title: 'Your first points', loyalty_amount: 50 },
  {
    message_id: 3,
    title: 'Good to have you here',
    body: 'Every level opens a new game, and the chest in the lobby fills up again every few hours. Look into your mail now and then: this is where our gifts arrive.',
    action: 'game:1',
    btn_text: 'Play now',
    background: 'news.jpg',
    icon: 'news.png',
  },
];
