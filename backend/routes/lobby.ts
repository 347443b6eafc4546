/*
 * Builds the large reply that starts the app and the smaller one that refreshes the lobby, and
 * reports how long VIP access still lasts. Both lobby replies draw on the backend's settings and
 * the player's record, and share helpers for banners, offers and bonuses. They also share
 * player.newsSeen: each compares or fills it with the current news, so the refresh sends only
 * items the player has not been sent.
 */
import { InitAppResponseKeys, UpdateAppEventResponseKeys, XPResponseKeys } from '#/services/http/responseKeys';
import { Endpoints } from '#/shared/endpoints';
import { videoStock } from '../bonuses/videos';
import { raiseCommands } from '../commands/raiseCommands';
import { gameTutorialFields } from '../commands/tutorialCommands';
import type { Router } from '../router';
import { byIndex } from '../envelope';
import { isSneakPeek, waitingMessages } from '../inbox';
import { limitedTimeOffer, outOfCoinsOffer, timedBonus } from '../offers';
import { casinoIdOf, type Player } from '../player';
import { progression, SPIN_XP, TOP_LEVEL, xpInLevel, xpToNext } from '../progression';
import type { Settings } from '../settings';
import { isSaleOn } from '../shop/boosts';
import { favouritesOf } from './favourites';

const yesNo = (is: boolean) => (is ? 'yes' : 'no');

/**
 * The player's switches are sent as the strings 'true' and 'false'. They are spread first, so the
 * named fields after them win if a switch has the same name.
 */
const settingsOf = ({ settings, identity, card, facebookId, googleId }: Player, cardLinkBonus: number) => ({
  ...Object.fromEntries(Object.entries(settings).map(([name, isOn]) => [name, String(isOn)])),
  facebookId,
  googleId,
  linkedCasinoId: yesNo(card.number !== ''),
  linkedLoyaltyCardBonus: { amount: cardLinkBonus, currency: 'coins' },
  kyocInfo: {
    iskyocdone: yesNo(identity.isChecked),
    kyocresult: identity.result,
    info: { firstname: identity.firstname, lastname: identity.lastname, dob: identity.dob },
  },
});

/**
 * The current XP and the spin values go out as strings, but the XP to the next level and the level
 * data keep their own types.
 */
const xpOfPlayer = (player: Player) => ({
  [XPResponseKeys.CURRENT_XP]: String(xpInLevel(player)),
  [XPResponseKeys.XP_PER_SPIN]: String(SPIN_XP.each),
  [XPResponseKeys.XP_BET_MULTIPLIER]: String(SPIN_XP.perCoin),
  [XPResponseKeys.XP_TO_NEXT]: xpToNext(player),
  // The app subtracts one to get the highest level.
  [XPResponseKeys.MAX_LEVEL]: TOP_LEVEL + 1,
  [XPResponseKeys.LEVEL_META]: {
    currentLevel: player.level,
    nextBoostLevel: player.level + 1,
    nextBoostPercentage: 0,
    nextLevelCoins: progression(player).coins,
  },
});

/**
 * This takes the place of a 'linkLoyaltyCard' banner at the same position, so the number and order
 * of the slides do not change.
 */
const EVENTS_BANNER = { image: 'banner-events-half.png', action: 'eventCard', eventId: 1 };

/** The banners' slides. A player who has linked a card is invited to the events instead. */
const slidesFor = ({ card }: Player, { promotions: { first, second, third } }: Settings) =>
  [first, second, third].map((slide) =>
    byIndex(slide.map((banner) => (card.number && banner.action === 'linkLoyaltyCard' ? EVENTS_BANNER : banner))),
  );

/** The start data, and the updates that the app fetches when the player returns to the lobby. */
export const lobbyRoutes = ({ signedIn, backend }: Router) => {
  // An item without a campaign id is known by its image, so two such items with the same image
  // count as one piece of news.
  const newsId = ({ campaign_id: id, image }: { campaign_id?: string; image: string }) => id ?? image;

  signedIn.post(Endpoints.INIT_APP, ({ player }) => {
    const { settings, now } = backend;
    const { promotions, news } = settings;
    const slides = slidesFor(player, settings);
    // The start reply carries all the news, so everything is marked as seen. A refresh right after
    // it has no news to send.
    player.newsSeen = news.map(newsId);
    // The stock is read once for two fields of the reply, so the videos left and the seconds until
    // the reset belong to the same moment.
    const videos = videoStock(settings, player, now());
    // The commands are raised before the reply is put together, so the fields that are read from
    // the player below include what this step changes.
    raiseCommands(backend, player, 'ENTER_LOBBY');
    // JSON leaves out keys whose value is undefined. Without a waiting sneak peek or a background,
    // those keys are therefore absent instead of false or empty.
    return {
      [InitAppResponseKeys.DEV_ACCOUNT]: yesNo(player.isDeveloper),
      [InitAppResponseKeys.TUTORIAL]: 'no',
      [InitAppResponseKeys.SETTINGS]: settingsOf(player, settings.cardLinkBonus),
      ...gameTutorialFields(backend, player),
      [InitAppResponseKeys.WELCOME]: byIndex(news),
      [InitAppResponseKeys.XP]: xpOfPlayer(player),
      [InitAppResponseKeys.TIMED_BONUS]: timedBonus(settings, player, now()),
      [InitAppResponseKeys.WATCH_AND_EARN]: { seconds_until_reset: videos.secondsUntilReset },
      [InitAppResponseKeys.INVENTORY]: { video: videos.left },
      [InitAppResponseKeys.FAVOURITE]: favouritesOf(player),
      [InitAppResponseKeys.CASINO_ID]: casinoIdOf(player),
      [InitAppResponseKeys.OUT_OF_COINS]: outOfCoinsOffer(settings, player, now()),
      [InitAppResponseKeys.CASINO_ID_STATUS]: player.status,
      [InitAppResponseKeys.LOBBY]: promotions.background
        ? { background: promotions.background, lobby_background: promotions.background }
        : undefined,
      [InitAppResponseKeys.CURRENT_MEMBER_LEVEL]: player.card.tier,
      [InitAppResponseKeys.PROMOTIONS]: slides[0],
      [InitAppResponseKeys.PROMOTIONS_SECOND]: slides[1],
      [InitAppResponseKeys.PROMOTIONS_THIRD]: slides[2],
      [InitAppResponseKeys.WELCOMEBONUS]: settings.welcomeBonus,
      [InitAppResponseKeys.LIMITED_TIME_OFFER]: limitedTimeOffer(settings, player, now()),
      [InitAppResponseKeys.SNEAK_PEEK]: waitingMessages(backend, player).some(isSneakPeek) || undefined,
      [InitAppResponseKeys.CACHE_ID]: '1',
      [InitAppResponseKeys.PAYMENT_PROVIDER]: 'store',
      [InitAppResponseKeys.MAX_DOWNLOADED_GAMES]: 5,
      [InitAppResponseKeys.APPSFLYER_GAMES_OPENED]: 10,
      [InitAppResponseKeys.PRELOAD_ASSETS_PACKAGE_IDS]: settings.preloadAssetPackageIds,
      [UpdateAppEventResponseKeys.SALE]: isSaleOn(settings, now()),
    };
  });

  signedIn.get(Endpoints.UPDATE_APP_EVENT_INFO, ({ player }) => {
    const { settings, now } = backend;
    const { promotions, news } = settings;
    const slides = slidesFor(player, settings);
    // This must come before newsSeen is replaced, or no item would ever be fresh. With 'a' seen
    // and 'a' and 'b' in the news, only 'b' is sent, and the next refresh sends neither.
    const fresh = news.filter((item) => !player.newsSeen.includes(newsId(item)));
    // The list is replaced, not extended, so it holds no more than the current news. An item that
    // is taken out and later put back counts as fresh again if the player fetched the news in
    // between.
    player.newsSeen = news.map(newsId);
    return {
      [UpdateAppEventResponseKeys.SALE]: isSaleOn(settings, now()),
      [UpdateAppEventResponseKeys.MESSAGES]: { messages: byIndex(waitingMessages(backend, player)) },
      [UpdateAppEventResponseKeys.WELCOME]: byIndex(fresh),
      [UpdateAppEventResponseKeys.LIMITED_TIME_OFFER]: limitedTimeOffer(settings, player, now()),
      [UpdateAppEventResponseKeys.OUT_OF_COINS]: outOfCoinsOffer(settings, player, now()),
      [UpdateAppEventResponseKeys.PROMOTIONS]: slides[0],
      [UpdateAppEventResponseKeys.PROMOTIONS_SECOND]: slides[1],
      [UpdateAppEventResponseKeys.PROMOTIONS_THIRD]: slides[2],
      [UpdateAppEventResponseKeys.TIMED_BONUS]: timedBonus(settings, player, now()),
      [UpdateAppEventResponseKeys.XP_BOOST_MULTIPLIER]: String(SPIN_XP.perCoin),
      [UpdateAppEventResponseKeys.LOBBY_BACKGROUND]: promotions.background,
    };
  });

  signedIn.get(Endpoints.GET_ACTIVE_CONSUMABLES, ({ player }) => {
    // Rounding up keeps the access visible through its last part of a second: 1,500 ms left gives
    // 2. At the end or after it the result is not above zero, and the reply is an empty object.
    const seconds = Math.ceil((player.vipUntil - backend.now()) / 1000);
    return seconds > 0 ? { vip_room_access: { seconds_until_expiry: seconds } } : {};
  });
};
