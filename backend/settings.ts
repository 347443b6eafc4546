import { newEventSettings } from './events/eventFields';
import { newShopSettings } from './shop/shopSettings';
import { bonusSettings } from './bonuses/bonusRecords';
import { newRewardSettings } from './rewards/rewardSettings';

import { newCardSettings, newHouses, signupFields } from './cardSettings';
type Banner = {
  image: string;
  action?: string;
  game?: string;
  externalUrl?: string;
  eventId?: number;
  campaign_id?: string;
};
type VersionRule = { action: 'must' | 'should'; minVersion: string | number; link: string };
type Offer = {
  name: string;
  price: string;
  coins: number;
  loyalty: number;
  id: string;
  iosSku: string;
  androidSku: string;
};
type BonusLink = { hash: string; currency: 'coins' | 'loyalty'; amount: number };

/** The operator's settings, with their defaults. */
export const newSettings = () => ({
  /** How far this server's clock is ahead of the real one. */
  clockOffsetMs: 0,
  /** With false the server raises no command of its own (bonuses, tutorials, popups); the console's still go out. */
  ownCommands: true,
  /** Answers as another server may: numbers as texts, records of slots as lists, and null in empty slots. */
  looseReplies: false,
  /** The app's minimum versions, required or suggested. */
  versions: {
    android: { versions: [] as VersionRule[] },
    ios: { versions: [] as VersionRule[] },
    web: { versions: [] as VersionRule[] },
  },
  /** Overrides of the app's built-in texts, by key. */
  texts: {} as Record<string, unknown>,
  /** Raising the version makes players accept the terms again. */
  terms: { version: 1 },
  /** A country name, such as "Austria", refuses all sign-ins and sign-ups as geo-blocked. Empty: nobody is blocked. */
  blockedCountry: '',
  /** Accounts created on the sign-on page must be confirmed before they can sign in. */
  signOnNeedsActivation: false,
  facebookAppId: '100000000000001',
  /** The casino's properties and the look of their loyalty card. */
  property: {
    /** Shown for every member, whatever their tier. Without it each tier has its own card. */
    cardIcon: '',
    dailyWheelIcon: 'property/daily-wheel-card.png',
    cardLinkingPopup: { image: 'property/link-card.png' },
    highLimitPopup: [
      { icon: 'property/access-pass.png' },
      { icon: 'property/access-card.png' },
      { icon: 'property/access-points.png' },
    ],
    enableOrderCard: true,
    showLinkLoyaltyCardSetting: true,
    playerPropertyLoyaltyCardType: '',
    properties: newHouses(),
    defaultSignupFormSettings: signupFields(),
  },
  ...newCardSettings(),
  /** Overrides of the app's built-in property texts, by key. */
  propertyTexts: {} as Record<string, unknown>,
  /** Banners beside the games, up to three slides, and the picture behind the lobby. */
  promotions: {
    first: [{ image: 'banner-pearl-hollow-whole.png', action: 'game', game: '1' }] as Banner[],
    second: [
      { image: 'banner-store-half.png', action: 'gotoStore' },
      { image: 'banner-mail-half.png', action: 'inboxMessage' },
    ] as Banner[],
    third: [
      { image: 'banner-rewards-half.png', action: 'rewards' },
      { image: 'banner-card-half.png', action: 'linkLoyaltyCard' },
    ] as Banner[],
    /** Replaces every room's own background, for example `lobby-festival.jpg`. */
    background: '',
  },
  /** Shown one after another when a player enters the lobby. */
  news: [
    { image: 'news-welcome.png', action: '', campaign_id: 'welcome' },
    { image: 'news-pearl-hollow.jpg', action: 'game', game: '1', campaign_id: 'pearl-hollow' },
  ] as Banner[],
  limitedTimeOffer: null as (Offer & { endsAt: number }) | null,
  outOfCoinsOffer: {
    name: 'Coin Refill',
    price: '4.99',
    coins: 500_000,
    loyalty: 50,
    id: 'refill',
    iosSku: 'refill_ios',
    androidSku: 'refill_android',
  } as Offer,
  isSale: false,
  rewards: newRewardSettings(),
  ...newShopSettings(),
  /** End times of the sneak peeks for all players, by game id. */
  sneakPeeks: {} as Record<string, number>,
  /** The campaign's status for members: "RUNNING", "COMING_SOON" or "PENDING". "" turns it off, for guests too. */
  friendsInvite: { status: 'RUNNING', maxRedeems: 5 },
  /** Forces the result of every paid spin: "loss", "smallWin", "bigWin" or "freeGames". Empty: random. */
  spinResult: '',
  welcomeBonus: 50_000,
  ...bonusSettings(),
  timedBonus: { coins: 10_000, everySeconds: 3 * 60 * 60 },
  /** Bonus links, which pay once per player, by id. */
  bonusLinks: {} as Record<string, BonusLink>,
  ...newEventSettings(),
  preloadAssetPackageIds: [] as string[],
  /** Remote configuration for all players. */
  flags: {} as Record<string, unknown>,
});

export type Settings = ReturnType<typeof newSettings>;
