/*
 * Checks real back-end replies against the reply schemas, then tries refusal, reporting and null
 * on hand-made replies. Validation depends on feature flags in the store, so the tests dispatch
 * flags to the client opened before each of them. The last test uses the same store for time
 * limits and cache ages.
 */
import { Endpoints } from '#/shared/endpoints';
import { setFeatureFlags } from '#/state/featureFlags';
import { apiGet } from './requestHelper';
import { getMaxAgeCache, getTimeout } from './requestSettings';
import { openTestClient, type TestClient } from './testClient';
import { validateJson, ValidationError } from './validateJson';

let client: TestClient;
beforeEach(async () => {
  client = await openTestClient();
});
afterEach(() => client.close());

const check = (path: string, skip_errors = false) =>
  client.store.dispatch(
    setFeatureFlags({ fe_jsonschema_validation: { [path]: { GET: { enabled: true, skip_errors } } } }),
  );

test.each([
  [Endpoints.TERMS_AND_CONDITIONS, 'whole'],
  [Endpoints.GET_FB_APP_ID, 'whole'],
  [Endpoints.PROGRESSIVE_JACKPOTS, 'whole'],
  [Endpoints.GET_GAME_ROOMS, 'whole'],
  [Endpoints.MISSIONS_PLAYER, 'player'],
  [Endpoints.EVENTS_PLAYER, 'player'],
  [Endpoints.FRIENDS_INVITE, 'whole'],
  [Endpoints.PROPERTIES, 'unwrapped'],
])("the back-end's reply to %s has the form that the app relies on", async (path, form) => {
  const { playerId } = await client.signIn();
  // The player's id belongs to the request only: the schema and the flag are looked up by the bare
  // path.
  const endpoint = form === 'player' ? `${path}/${playerId}` : path;
  const reply = form === 'unwrapped' ? await apiGet({ endpoint }, true) : await apiGet({ endpoint });
  check(path);
  expect(validateJson(path, reply)).toBe(true);
  // Without a schema or an enabled flag, validateJson returns true for anything. Only this refusal
  // shows that the reply above was really validated.
  expect(() => validateJson(path, 'nonsense')).toThrow(ValidationError);
});

const amounts = (count: number, member: object) =>
  Object.fromEntries(Array.from({ length: count }, (_, at) => [at, member]));
/**
 * The changes are spread last and replace a whole field, not single entries of it. Entry 5 of
 * spinner_items is a text here, and the reply still passes.
 */
const wheel = (changes: object) => ({
  0: {
    assetPackageId: 'a',
    daily_bonus_currency: 'coins',
    player_tier: 'gold',
    display_summary_streak_coins: '1',
    display_summary_wheel_reward: '1',
    display_total_coins_after_tier_bonus: '1',
    display_total_loyalty: '1',
    current_reward_day: 1,
    current_reward_day_index: 0,
    login_streak_bonus: 1,
    login_streak_day: 1,
    prize_index: 3,
    wheel_hero: false,
    login_streak_coins_list: amounts(10, { display_amount: '1' }),
    login_streak_loyalty_list: amounts(10, { amount: '1', display_amount: '1' }),
    member_tiers: { 1: { daily_bonus_boost_percentage: 5, points_required: 0, tier_name: 'gold' } },
    spinner_items: { ...amounts(16, { 0: 'coins', 2: 1, 3: '1', 4: '1' }), 5: 'not looked at' },
    ...changes,
  },
});

test('a wrong reply is refused with what is wrong, or used and reported where the flags say so', () => {
  const path = Endpoints.GET_DAILY_WHEEL_INFO;
  expect(validateJson(path, wheel({}))).toBe(true);
  // Keys 0 to 14, one short of the 16 in the valid reply. The refusal needs no call to check
  // first, so the flag for this path is already on.
  const wrong = wheel({ spinner_items: amounts(15, { 0: 'coins', 2: 1, 3: '1', 4: '1' }) });
  expect(() => validateJson(path, wrong)).toThrow(`There was an error validating ${path}`);

  check(path, true);
  expect(validateJson(path, wrong)).toBe(true);
  // The earlier refusal threw before any event was sent, so there is one report. The matcher wants
  // at least one error and leaves its wording open.
  expect(client.errors()).toEqual([{ code: 22, body: path, error: expect.arrayContaining([expect.anything()]) }]);
});

test('null passes only where it is allowed', () => {
  const mission = (changes: object) => ({
    missionsFeatureState: { missionsFeature: { endTimestamp: null }, missions: [{ missionId: 1, ...changes }] },
  });
  const isValid = (reply: unknown) => {
    try {
      return validateJson(Endpoints.MISSIONS_PLAYER, reply);
    } catch {
      return false;
    }
  };
  expect(isValid(mission({ counter: { params: null } }))).toBe(true);
  // The feature's own endTimestamp is null in both replies, so it is the mission's that is
  // refused.
  expect(isValid(mission({ endTimestamp: null }))).toBe(false);
});

test('remote time limits and cache ages replace the built-in ones as a whole', () => {
  expect(getTimeout(Endpoints.INIT_GAME, 'GET')).toBe(7000);
  expect([getTimeout(Endpoints.INIT_REWARDS, 'POST'), getTimeout(Endpoints.INIT_REWARDS, 'GET')]).toEqual([
    10_000, 60_000,
  ]);
  client.store.dispatch(setFeatureFlags({ fe_timeouts: { [Endpoints.ASSETS]: { GET: 9 } } }));
  // The new table has no INIT_GAME, which therefore falls from 7000 to 60,000 instead of keeping
  // its built-in limit.
  expect([getTimeout(Endpoints.ASSETS, 'GET'), getTimeout(Endpoints.INIT_GAME, 'GET')]).toEqual([9, 60_000]);
  expect(getMaxAgeCache(Endpoints.FRIENDS_INVITE, 'GET')).toBe(5000);
});
