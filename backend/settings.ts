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

/** What an operator decides, as it is before anybody has changed anything. */
export const newSettings = () => ({
  /** How far this server's clock is ahead of the real one. */
  clockOffsetMs: 0,
  /** With false the server raises no command of its own (bonuses, tutorials, popups); the console's still go out. */
  ownCommands: true,
  /** The oldest versions of the app that may or should go on. */
  versions: {
    android: { versions: [] as VersionRule[] },
    ios: { versions: [] as VersionRule[] },
    web: { versions: [] as VersionRule[] },
  },
  /** Texts of the app that replace its own, by name. */
  texts: {} as Record<string, unknown>,
  /** Players accept the terms again when the version grows. */
  terms: { version: 1 },
  /** From here nobody signs in or signs up: "Austria". Empty: every country is open. */
  blockedCountry: '',
  /** Accounts made on the sign-on page must be confirmed before they are let in. */
  signOnNeedsActivation: false,
  facebookAppId: '100000000000001',
  /** The casino's houses and what their loyalty card looks like. */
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
  /** Wording of the casino's house that replaces the app's own, by name. */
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
    /** Takes the place of every room's own picture: `lobby-festival.jpg` for a feast. */
    background: '',
  },
  /** Shown one after another when a player enters the lobby. */
  news: [
    { image: 'news-welcome.png', action: '', campaign_id: 'welcome' },
    { image: 'news-pearl-hollow.jpg', action: 'game', game: '1', campaign_id: 'pearl-hollow' },
  ] as Banner[],
  /** An offer with an end, or nothing. */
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
  /** Games that are open to players below their level: until when, by the game's id. */
  sneakPeeks: {} as Record<string, number>,
  /** The campaign for members: "RUNNING", "COMING_SOON" or "PENDING". With "" there is none, for guests neither. */
  friendsInvite: { status: 'RUNNING', maxRedeems: 5 },
  /** How every paid spin ends: "loss", "smallWin", "bigWin" or "freeGames". Empty: by chance. */
  spinResult: '',
  welcomeBonus: 50_000,
  ...bonusSettings(),
  timedBonus: { coins: 10_000, everySeconds: 3 * 60 * 60 },
  /** Links that give something once, by their number. */
  bonusLinks: {} as Record<string, BonusLink>,
  ...newEventSettings(),
  preloadAssetPackageIds: [] as string[],
  /** Remote configuration for all players. */
  flags: {} as Record<string, unknown>,
});

export type Settings = ReturnType<typeof newSettings>;
