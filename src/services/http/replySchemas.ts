/*
 * Describes the replies of some endpoints as JSON schemas, which `getSchema` looks up by endpoint
 * and method. Small builders make the schemas: `record` checks the members that are present,
 * `full` also demands them, and `list`, `listLike` and `numbered` differ in how many elements they
 * check. Members that a schema does not name are let through, so a reply may grow without failing.
 * An endpoint or method without an entry gives undefined.
 */
import type { Schema } from '@cfworker/json-schema';
import { Endpoints, type PerMethod } from '#/shared/endpoints';
import type { MethodKey } from './requestSettings';

const text: Schema = { type: 'string' };
const number: Schema = { type: 'number' };
/**
 * Accepts 3 and 3.0 but not 3.5, which `number` does accept. Neither takes digits in quotes.
 */
const integer: Schema = { type: 'integer' };
const flag: Schema = { type: 'boolean' };
/**
 * Its members are not looked at, but an array or null fails.
 */
const anyRecord: Schema = { type: 'object' };

/**
 * Turns the type 'number' into ['number', 'null']. The schema must have a single type name, since
 * a list of types would end up nested. Rules for properties stay in place and do not apply to
 * null.
 */
const orNull = (schema: Schema): Schema => ({ ...schema, type: [schema.type, 'null'] as Schema['type'] });
/**
 * Nothing is required unless named, so an empty object passes by default. A listed member that is
 * present must still have the right type, and null counts as present.
 */
const record = (properties: Record<string, Schema>, required: string[] = []): Schema => ({
  type: 'object',
  properties,
  required,
});
/** An object schema in which all properties are required. */
const full = (properties: Record<string, Schema>) => record(properties, Object.keys(properties));
/**
 * Checks every element, so a single wrong one fails the whole reply. An empty array passes.
 */
const list = (items: Schema): Schema => ({ type: 'array', items });
/** An array schema that validates only the first element. */
const listLike = (first: Schema): Schema => ({ type: 'array', items: [first] });
/** An index-keyed object. Only properties with a 0 or a 1 in their key are validated; the rest are just counted. */
const numbered = (member: Schema, fewest = 0, most = Number.MAX_SAFE_INTEGER): Schema => ({
  type: 'object',
  patternProperties: { '[0-1000]+': member },
  minProperties: fewest,
  maxProperties: most,
});
/**
 * Gives `{ a: text, b: text }` for 'a' and 'b', to be spread among the properties of a record.
 */
const texts = (...names: string[]) => Object.fromEntries(names.map((name) => [name, text]));

/**
 * The text is a member named 0 of an object; an array with the text in first place would fail.
 */
const facebookAppId = full({ 0: text });

const termsUrls = full(texts('privacyPolicy', 'termsAndConditions'));

/**
 * The list must be there but may be empty, and the members of its first jackpot may be absent.
 */
const jackpots = full({
  result: full({ progressiveJackpots: listLike(record({ gameId: integer, displayValue: text })) }),
});

/**
 * Requires nothing, so it only catches members of the wrong type.
 */
const assetPackage = record({
  assetsPackage: record({
    ...texts('assetsPackageId', 'assetsPackageCategory', 'baseUrl'),
    items: record({ 'coin-icon.png': number, 'coin.png': number }),
  }),
});

/** A number, a string, or nested rewards. */
const rewardValue: Schema = {
  type: ['number', 'string', 'object'],
  properties: { rewardItems: list(record({ rewardType: text, rewardValue: number })) },
};
/**
 * Properties rather than a schema, so that a mission's reward can add `isRevealed` to them.
 */
const rewardItem = { rewardDeliveryType: text, rewardType: text, rewardValue };

/**
 * The times of the feature may be null, those of a single mission may not. The only required
 * member is the `rewardType` of each reward item, and it matters only where there are items.
 */
const missionsFeatureState = record({
  missionsFeature: record({
    assetsPackageId: text,
    endTimestamp: orNull(number),
    isTutorialComplete: flag,
    missionsFeatureId: number,
    missionsGameplayStatus: text,
    startTimestamp: orNull(number),
  }),
  missions: list(
    record({
      counter: record({
        counterType: text,
        goal: number,
        params: orNull(record({ gameIds: list(number) })),
        percentage: number,
        value: number,
      }),
      endTimestamp: number,
      missionId: number,
      missionStatus: text,
      missionType: text,
      reward: record({ rewardItems: list(record({ ...rewardItem, isRevealed: flag }, ['rewardType'])) }),
      startTimestamp: number,
    }),
  ),
});

const missionsState = record({ missionsFeatureState });

/**
 * The state has the same name and shape as in `missionsState`, with the reward beside it. Here a
 * reward item may lack its `rewardType`.
 */
const missionAction = record({ reward: record({ rewardItems: list(record(rewardItem)) }), missionsFeatureState });

/**
 * Only the first entry of `highLimitPopup` and of `properties` is checked. An empty list passes,
 * but a first popup entry without an icon fails.
 */
const propertySettings = record({
  ...texts('cardIcon', 'dailyWheelIcon', 'playerPropertyId', 'texts'),
  cardLinkingPopup: record({ image: text }),
  enableOrderCard: flag,
  highLimitPopup: listLike(full({ icon: text })),
  properties: listLike(
    record({
      propertyId: integer,
      ...texts('propertyName', 'loyaltyCardName', 'termsAndConditionsURL', 'privacyPolicyURL'),
      showProperty: flag,
      enableOrderCard: flag,
      showLinkLoyaltyCardSetting: flag,
    }),
  ),
  showLinkLoyaltyCardSetting: flag,
  isTermsUpdated: flag,
});

/**
 * Kept apart from the schema because its keys also serve as the list of required members. The
 * streak lists need exactly 10 members and the spinner exactly 16. If the spinner's keys run from
 * 0 to 15, those checked in detail are 0, 1 and 10 to 15, while 2 to 9 only count towards the 16.
 */
const dailyWheelNeeds = {
  ...texts('assetPackageId', 'daily_bonus_currency', 'player_tier'),
  ...texts('display_summary_streak_coins', 'display_summary_wheel_reward'),
  ...texts('display_total_coins_after_tier_bonus', 'display_total_loyalty'),
  current_reward_day: integer,
  current_reward_day_index: integer,
  login_streak_bonus: integer,
  login_streak_day: integer,
  prize_index: integer,
  wheel_hero: flag,
  login_streak_coins_list: numbered(full({ display_amount: text }), 10, 10),
  login_streak_loyalty_list: numbered(full({ amount: text, display_amount: text }), 10, 10),
  member_tiers: numbered(full({ daily_bonus_boost_percentage: integer, points_required: integer, tier_name: text }), 1),
  spinner_items: numbered(full({ 0: text, 2: integer, 3: text, 4: text }), 16, 16),
};
/**
 * `enable_loyalty_reward` is left out of the required names, so it may be absent but must be text
 * when present. A reply without member 0 passes too.
 */
const dailyWheel = record({
  0: record({ ...dailyWheelNeeds, enable_loyalty_reward: text }, Object.keys(dailyWheelNeeds)),
});

/**
 * Members 5, 7 and 9 may be absent. The others are required, with flags at 8 and 10 and text
 * elsewhere.
 */
const game = record({ ...texts('0', '1', '2', '3', '4', '5', '6', '7', '9'), 8: flag, 10: flag }, [
  '0',
  '1',
  '2',
  '3',
  '4',
  '6',
  '8',
  '10',
]);
/**
 * Looks at the room under key 0 and lets rooms under other keys through unchecked. The games have
 * no minimum, so a room without any passes.
 */
const roomGroup = record({
  0: record({
    ...texts('backgroundImage', 'roomName', 'room_id'),
    can_enter_room: flag,
    isGameRoomUnlocked: flag,
    timeRemainingForUnlockedStateInSeconds: integer,
    gameRoomBalanceThreshold: record({ amount: integer, currency: text }),
    news: anyRecord,
    games: numbered(game),
  }),
});
/**
 * Holds the groups that must be present. `new_games` is added only after their names are taken,
 * which keeps it optional.
 */
const rooms = { configurable_vip: roomGroup, featured: roomGroup, slots: roomGroup, table: roomGroup };
const gameRooms = record({ 0: record({ ...rooms, new_games: roomGroup }, Object.keys(rooms)) });

const id: Schema = { type: ['string', 'number'] };
/**
 * Member 0 is required, but its own members are not: `{ 0: {} }` passes.
 */
const playerInfo = full({
  0: record({
    playerId: id,
    casinoId: id,
    ...texts('playerStatus', 'email', 'emailOptIn', 'canPlayerChangeEmail', 'canPlayerChangePassword', 'name'),
  }),
});

/**
 * Only `maxCycles` and `entriesAvailable` may be null. Unlike a mission's counter, this one does
 * not accept null for `params`.
 */
const activity = record({
  activityId: number,
  maxCycles: orNull(number),
  cycleLength: number,
  entriesPerCycle: number,
  completedCycles: number,
  entriesAcquired: number,
  entriesAvailable: orNull(number),
  counter: record({ counterType: text, value: number, params: record({ gameIds: list(number) }) }),
});
/**
 * Both events and their activities are checked one by one, so a wrong type deep inside one event
 * fails the reply for all of them. Null passes only where `orNull` says so.
 */
const eventsState = record({
  eventsFeatureState: record({
    texts: record(texts('entriesLabel', 'endedLabel', 'timeLeftLabel')),
    events: list(
      record({
        eventId: number,
        ...texts('eventType', 'cardType', 'eventGameplayStatus'),
        isMainEvent: flag,
        startTimestamp: number,
        endTimestamp: number,
        assetsPackageId: orNull(text),
        totalEntriesAcquired: orNull(number),
        totalEntriesAvailable: orNull(number),
        activities: list(activity),
        texts: record({
          cardTitle: orNull(text),
          cardDescription: orNull(text),
          ...texts('cardDetailsIntro', 'cardDetailTitle', 'cardDetailDescription'),
          rulesLink: record({ type: orNull(text), url: orNull(text), text: orNull(text) }),
        }),
      }),
    ),
    ...texts('assetsPackageId', 'eventsFeatureStatus'),
  }),
});

/**
 * `playerProfileInfo` may be null, and so may the `balances` within it. `enableOrderCard` is text
 * here, though it is a flag in `propertySettings`.
 */
const rewardCentre = record({
  assetsPackageId: text,
  otpExpired: flag,
  offers: record({ ...texts('rid', 'thumb', 'cat_name', 'rname', 'rewardtype', 'ribbontype'), lpts: number }),
  filterList: record(texts('rc_id', 'cat_name', 'title_image', 'cat_desc')),
  profile: record({
    ...texts('name', 'loyaltyExpiryDate', 'linkedCasinoId', 'enableOrderCard', 'displayRewardProfileScreen'),
    playerProfileInfo: orNull(
      record({ memberLevel: text, balances: orNull(record(texts('displayName', 'currency', 'balance'))) }),
    ),
    displayRewardHistoryScreen: flag,
    displayRewardLoyaltyScreen: flag,
  }),
});

/**
 * Link and setup must both be present and not null. The link may be an empty object, whereas the
 * setup needs its status and its id.
 */
const friendsInvite = full({
  friendsInviteFeatureState: full({
    inviteLink: record({
      createdTimestamp: integer,
      expiresTimestamp: integer,
      maxRedeems: integer,
      playerId: integer,
      redeemsCount: integer,
      updatedTimestamp: integer,
      ...texts('friendsInviteLinkId', 'inviteLinkUrl'),
    }),
    inviteSetup: record(
      {
        friendsInviteGameplayStatus: text,
        friendsInviteSetupId: integer,
        assetsPackageId: text,
        endTimestamp: integer,
        name: text,
        startTimestamp: integer,
      },
      ['friendsInviteGameplayStatus', 'friendsInviteSetupId'],
    ),
  }),
});

/**
 * `satisfies` checks the entries yet keeps their exact keys, from which `CheckedEndpoint` is made.
 * A type annotation would widen that to any string. Methods are written in capitals, as
 * `getSchema` expects them.
 */
const SCHEMAS = {
  [Endpoints.GET_FB_APP_ID]: { GET: facebookAppId },
  [Endpoints.TERMS_AND_CONDITIONS]: { GET: termsUrls },
  [Endpoints.PROGRESSIVE_JACKPOTS]: { GET: jackpots },
  [Endpoints.ASSETS]: { GET: assetPackage },
  [Endpoints.MISSIONS_PLAYER]: { GET: missionsState, POST: missionAction },
  [Endpoints.PROPERTIES]: { GET: propertySettings },
  [Endpoints.GET_DAILY_WHEEL_INFO]: { GET: dailyWheel },
  [Endpoints.GET_GAME_ROOMS]: { GET: gameRooms },
  [Endpoints.LINK_GUEST_ACCOUNT_EMAIL]: { POST: playerInfo },
  [Endpoints.LINK_GUEST_ACCOUNT_GOOGLE]: { POST: playerInfo },
  [Endpoints.LINK_GUEST_ACCOUNT_APPLE]: { POST: playerInfo },
  [Endpoints.LINK_GUEST_ACCOUNT_FACEBOOK]: { POST: playerInfo },
  [Endpoints.EVENTS_PLAYER]: { GET: eventsState },
  [Endpoints.INIT_REWARDS]: { GET: rewardCentre },
  [Endpoints.FRIENDS_INVITE]: { GET: friendsInvite },
} satisfies Record<string, PerMethod<Schema>>;

/** An endpoint whose replies have a schema. */
export type CheckedEndpoint = keyof typeof SCHEMAS;

/** The JSON schema of an endpoint's reply, covering what the app relies on. */
export const getSchema = (endpoint: string, method: MethodKey) =>
  (SCHEMAS as Record<string, PerMethod<Schema> | undefined>)[endpoint]?.[method];
