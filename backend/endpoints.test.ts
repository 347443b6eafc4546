/*
 * Compares the app's requests with the back-end's routes, without a list of URLs kept by hand. The
 * app's own request functions run against a fetch that only records method and path. The recording
 * is first checked against `Endpoints`, to prove that the functions above cover it, and is then
 * replayed on a real server instance to find paths without a route.
 */
import { waitFor } from '@testing-library/react';
import { queryApis } from '#/app/store/queryApis';
import { makeStore } from '#/app/store/store';
import { forgotPassword } from '#/features/accounts/emailLogin/useForgotPassword';
import { postLinkGuestAccount } from '#/features/accounts/linkGuestAccountApi';
import { PlayerAccountService } from '#/features/accounts/PlayerAccountService';
import { getSSOLinks } from '#/features/accounts/sso/getSSOLinks';
import { claimTimedBonus } from '#/features/bonuses/claimTimedBonus';
import { LevelUpInterface } from '#/features/bonuses/levelUpInterface';
import { submitBonusableLink } from '#/features/bonuses/links/submitBonusableLink';
import { WatchAndEarnService } from '#/features/bonuses/videos/WatchAndEarnService';
import { collectWelcomeBonus } from '#/features/bonuses/welcome/collectWelcomeBonus';
import { FavouritesService } from '#/features/games/favouritesService';
import { GameRoomService } from '#/features/games/gameRoomService';
import { linkAccount } from '#/features/loyaltyCards/linkForm/linkAccount';
import { refreshActiveConsumables } from '#/features/offers/refreshActiveConsumables';
import { claimFreeConsumable, getBillingProfiles, getCurrencyPackages } from '#/features/shop/purchaseService';
import * as webPurchaseService from '#/features/shop/webPurchaseService';
import { AppInterface } from '#/features/start/appInterface';
import { checkAppUpdates } from '#/features/start/checkAppUpdates';
import { InboxApi } from '#/services/inbox/InboxApi';
import { Endpoints } from '#/shared/endpoints';
import { ProgressiveJackpotsSlice, PropertiesSlice, TermsAndConditionsSlice } from '#/state/collections';
import { setToken } from '#/state/session';
import { makeServer } from './server';

/** Entries of `Endpoints` that no code of the app requests. */
const NEVER_CALLED = ['ONBOARDING', 'GEO_CHECK', 'RESEND_OTP_EMAIL_REQUEST'];

const store = makeStore();

/** One argument that fits every request: "1" where an id is wanted, and the fields that go into a path. */
const ARGUMENT = {
  // Lets the same object serve as an id: placed in a template string it reads "1".
  toString: () => '1',
  playerId: '1',
  gameId: '1',
  assetsPackageId: '1',
  executionId: '1',
  loginMethod: 'google',
  action: 'NOTIFY_EVENT_DISPLAYED',
} as never;

/**
 * Parameters of type never accept functions with any parameter types, so unlike requests can share
 * one list.
 */
type Request = (argument: never, second: never) => unknown;
type Query = { initiate: (argument: never) => never };

const queries = queryApis.flatMap(({ endpoints }) => Object.values(endpoints) as Query[]);
const services = [PlayerAccountService, WatchAndEarnService, FavouritesService, AppInterface, InboxApi];

/** Every function of the app that sends a request. The query APIs are found by themselves; add any other here. */
const REQUESTS: Request[] = [
  ...queries.map((query) => () => store.dispatch(query.initiate(ARGUMENT))),
  ...(['member', 'apple', 'facebook'] as const).map(
    (loginMethod) => () => store.dispatch(postLinkGuestAccount.initiate({ loginMethod } as never)),
  ),
  ...services.flatMap((service) => Object.values(service) as Request[]),
  ...Object.values(webPurchaseService).filter((member) => typeof member === 'function'),
  webPurchaseService.WebPurchase.sendAddressInfo,
  () => webPurchaseService.refreshDTS(),
  () => store.dispatch(ProgressiveJackpotsSlice.actions.progressiveJackpotsRequestData()),
  () => store.dispatch(PropertiesSlice.actions.propertiesRequestData()),
  () => store.dispatch(TermsAndConditionsSlice.actions.termsAndConditionsRequestData()),
  () => checkAppUpdates(() => {}),
  () => linkAccount(ARGUMENT, () => {}),
  () => getCurrencyPackages(),
  () => GameRoomService.getFavGames(),
  () => LevelUpInterface.tryLevelUp(),
  claimFreeConsumable,
  claimTimedBonus,
  collectWelcomeBonus,
  forgotPassword,
  getBillingProfiles,
  getSSOLinks,
  refreshActiveConsumables,
  submitBonusableLink,
];

test('the back-end has a route for every path and method that the app requests', async () => {
  const sent: { method: 'GET' | 'POST'; url: string }[] = [];
  // Replaces the global fetch, so nothing leaves the process. Keeping only the pathname drops the
  // host and the query.
  globalThis.fetch = (async (address: string, { method }: { method: 'GET' | 'POST' }) => {
    sent.push({ method, url: new URL(address).pathname });
    // Only recorded. After any other failure the app would go on asking.
    return { status: 400, headers: new Headers(), text: async () => '' };
  }) as never;
  store.dispatch(setToken('token'));
  // The async wrapper turns a synchronous throw into a rejection, and allSettled lets the other
  // requests go on. Failures are expected here, since every answer is a 400.
  await Promise.allSettled(REQUESTS.map(async (request) => request(ARGUMENT, ARGUMENT)));

  // Puts one slash in front whether or not the entry has it, so "v2/games" and "/v2/games" compare
  // alike. Matching the start allows for ids that follow the path.
  const isSent = (path: string) => sent.some(({ url }) => url.startsWith(path.replace(/^\/?/, '/')));
  const notSent = () => Object.entries(Endpoints).flatMap(([name, path]) => (isSent(path) ? [] : [name]));
  // Some requests may go out after their function has settled, hence the wait. The match is exact:
  // an entry that is newly requested must leave NEVER_CALLED, and an unrequested one must join it,
  // in the order of `Endpoints`.
  await waitFor(() => expect(notSent()).toEqual(NEVER_CALLED));

  // Without a session a route refuses, mostly with 401; only a missing one gives this answer.
  const server = await makeServer();
  // Routes are told apart by this body, not by status, so the reply for an unknown path has to be
  // the same text whatever the path or method.
  const missing = (await server.inject('/v2/unknown')).payload;
  const replies = await Promise.all(sent.map((request) => server.inject(request)));
  await server.close();
  // Replies stand in the order of the requests, so the index pairs them, and a failure lists the
  // method and path that lack a route.
  expect(sent.filter((_request, at) => replies[at]!.payload === missing)).toEqual([]);
  store.dispatch(setToken(''));
});
