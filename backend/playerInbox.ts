/** A message by its wire names, with the values that hold where the operator gives none. */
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
  /** Of an offer. */
  cpil_id: `mail-${id}`,
  coins: 500_000 as number | string,
  price: '4.99' as number | string,
  ios_sku: 'mail_offer_ios',
  android_sku: 'mail_offer_android',
  /** How long a sneak peek lasts. */
  sneak_peek_seconds: 15 * 60,
});

export type Message = ReturnType<typeof usualMessage>;

/** The inbox's and the invitations' part of a player's record. */
export const newPlayerInbox = () => ({
  inbox: [] as Partial<Message>[],
  /** Offers that were deleted unbought, while a payment for them may have been under way. */
  deletedOffers: [] as Message[],
  /** Games that are open to this player below their level: until when, by the game's id. */
  sneakPeeks: {} as Record<string, number>,
  /** Accounts that were made with this player's invite link. */
  invitedFriends: 0,
});

/** What a new player finds. No sneak peek: it would greet everybody with a popup. */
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
