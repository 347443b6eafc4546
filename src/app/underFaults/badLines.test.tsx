/*
 * Puts a payment under a slow or failing line and compares what the player is told with what the
 * back-end has recorded. `arrive` opens a lobby for one payer and stores it in the shared `app`,
 * so it has to run before `press` or any wait. A test then sets its fault, either by wrapping
 * `globalThis.fetch` or by asking the back-end for it through `app.operate`. After the press it
 * lets time pass until the payer looks paid or failed.
 */
import { act } from '@testing-library/react';
import { showKeptVideoReward } from '#/features/bonuses/public';
import { Endpoints } from '#/shared/endpoints';
import { breakDown, holdRequest, isCall } from './lineFaults';
import { openTestLobby, type TestLobby } from './openTestLobby';
import { type Payer, PAYERS } from './payers';

// Jest hoists this call above the imports, so the app's modules already get the stub when they
// load.
jest.mock('#/platform/sound/speaker', () => ({
  speaker: { context: () => undefined, whenAwake() {}, hasTimeForLongSounds: async () => {} },
}));
jest.mock('#/app/useFetchAhead', () => ({ useFetchAhead() {} }));
jest.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
jest.spyOn(HTMLMediaElement.prototype, 'pause').mockReturnValue();
jest.setTimeout(60_000);

const { chest, redeem, wheel, purchase, video, 'pass by mail': mailedPass } = PAYERS as Record<string, Payer>;
const PROFILE = { path: Endpoints.GET_PLAYER_PROFILE };
const PASSES = { path: Endpoints.GET_ACTIVE_CONSUMABLES };
/**
 * Half of this is also used as a pause, to start a second payment while replies to the first are
 * still on their way.
 */
const REPLY_MS = 3000;

let app: TestLobby;
/**
 * `open` and `control` stay here and the rest arranges the lobby. The wait for the control matters
 * because `press` does nothing, without an error, when there is none.
 */
const arrive = async ({ open, control, ...arrangement }: Payer) => {
  app = await openTestLobby(arrangement);
  await open?.(app);
  await app.until(() => control(app));
};
const press = ({ control }: Payer) => act(() => control(app)?.click());
afterEach(() => app.close());

/** The back-end does what it is asked, but its replies take long, and these payments get this answer instead. */
const slowDown = (payers: Payer[], { status, text = '' }: { status: number; text?: string }) => {
  const reach = globalThis.fetch;
  globalThis.fetch = async (address, request) => {
    // The back-end is asked before the answer is chosen, so a payment is really made even when the
    // app hears an error.
    const reply = await reach(address, request);
    if (payers.some((payer) => isCall(payer.request, { path: address as string, method: request?.method })))
      return { status, headers: new Headers(), text: async () => text } as Response;
    // Replaced answers skip this wait, so an error is heard at once while the balances asked for
    // afterwards take 3 seconds.
    await new Promise((resolve) => setTimeout(resolve, REPLY_MS));
    return reply;
  };
  // Undoing puts the former `fetch` back for new requests. Replies that already wait still come
  // after their delay.
  return () => (globalThis.fetch = reach);
};

// The second answer has a good status but its JSON breaks off in the middle, so the status alone
// cannot tell success.
test.each([
  ['an error', { status: 500 }],
  ['half a reply', { status: 200, text: '{"0":{"succ' }],
])('what was charged is told as paid on a slow line, though the server has answered %s', async (_what, answer) => {
  await arrive(redeem!);
  const mend = slowDown([redeem!], answer);
  press(redeem!);
  // Waiting for either outcome lets a wrongly told failure end in the comparison below instead of
  // in a time-out.
  await app.until(() => redeem!.looksPaid(app) || redeem!.looksFailed!(app));
  mend();
  expect([redeem!.looksPaid(app), (await app.record()).loyalty]).toEqual([true, 90]);
});

/** An operator may give a request less time than the usual minute. */
const HASTY = { fe_timeouts: { [Endpoints.CLAIM_DAILY_BONUS]: { GET: 7000 } } };
const gatewayTimeout = async () => ({ status: 504, headers: new Headers(), text: async () => '' }) as Response;
const brokenConnection = () => Promise.reject(new Error('No connection.'));
/**
 * Never answers by itself. It ends when the app aborts, so the wheel's case depends on the app's
 * own time limit.
 */
const nothing = (signal: AbortSignal) =>
  new Promise<never>((_resolve, reject) => signal.addEventListener('abort', () => reject(new Error('Aborted.'))));

test.each([
  ['a reward', 'a 504', redeem!, gatewayTimeout, 45],
  ['a reward', 'a broken connection', redeem!, brokenConnection, 10],
  ['a wheel', 'a time-out', wheel!, nothing, 45],
])('%s that arrives long after %s is told as paid, and is paid once', async (_what, _fault, payer, hear, seconds) => {
  // These flags replace any that the payer's settings have, while its other settings stay.
  await arrive({ ...payer, settings: { ...payer.settings, flags: HASTY } });
  const { loyalty } = await app.record();
  // The request stays on its way until it is released, whatever the app hears meanwhile.
  const late = holdRequest(payer.request);
  // Taken after `holdRequest`, so that `send` includes the hold.
  const send = globalThis.fetch;
  globalThis.fetch = (address, request) => {
    // Without the signal, an app that gives up cannot abort the held request, which must still
    // reach the back-end on release.
    const reply = send(address, { ...request, signal: undefined });
    // The hold is in force as soon as `send` has met the matching request, so that very call hears
    // the fault. Taking the request also puts back the `fetch` from before the hold, which removes
    // this wrapper: the second press goes straight to the back-end.
    return late.isHeld() ? hear(request!.signal!) : reply;
  };
  press(payer);
  await app.pass(seconds * 1000);
  await app.closeMessages();
  press(payer);
  await app.pass(1000);
  late.release();
  await app.until(() => payer.looksPaid(app));
  // Leaves time for a second payment to show up in the record before it is compared.
  await app.pass(1000);
  expect((await app.record()).loyalty).toBe(loyalty + (payer.pays.loyalty ?? 0));
});

test('a payment is not looked for in balances that were read before it', async () => {
  await arrive(redeem!);
  const mend = slowDown([chest!, redeem!], { status: 502 });
  press(chest!);
  // `slowDown` lets the back-end answer first and delays the reply afterwards. Balances asked for
  // right after the chest's 502 were therefore read without the redemption, and arrive about 1.5
  // seconds after it is pressed.
  await app.pass(REPLY_MS / 2);
  press(redeem!);
  await app.until(() => redeem!.looksPaid(app) || redeem!.looksFailed!(app));
  mend();
  expect([redeem!.looksPaid(app), (await app.record()).loyalty]).toEqual([true, 90]);
});

test.each([
  ["a gateway's record", { message: 'Maintenance' }],
  ['passes alone', { 0: {} }],
  ['passes with an empty list', { 0: {}, 3: [] }],
])('%s in place of the balances does not make a paid reward look failed', async (_what, body) => {
  await arrive(redeem!);
  const mend = slowDown([redeem!], { status: 502 });
  await app.operate('POST', 'faults', { ...PROFILE, status: 502 });
  // The status is 200, so nothing but the shape of the body shows that it holds no balances.
  await app.operate('POST', 'faults', { ...PASSES, status: 200, body });
  press(redeem!);
  await app.until(() => redeem!.looksPaid(app) || redeem!.looksFailed!(app));
  mend();
  expect(redeem!.looksPaid(app)).toBe(true);
});

test('a gift that has failed can be collected again, though the profile cannot be read any more', async () => {
  await arrive(chest!);
  // The high count keeps the profile unreadable to the end, whereas the chest's fault below is
  // used up by the first press.
  await app.operate('POST', 'faults', { ...PROFILE, status: 403, times: 100 });
  await app.operate('POST', 'faults', { ...chest!.request, status: 502 });
  press(chest!);
  await app.pass(5000);
  expect(app.notice()).toContain('Something went wrong');
  await app.closeMessages();
  press(chest!);
  await app.until(() => chest!.looksPaid(app));
});

test('a purchase whose confirmation fails is confirmed again, and nothing else is asked', async () => {
  await arrive(purchase!);
  await app.operate('POST', 'faults', { ...purchase!.request, status: 502, times: 3 });
  const before = await app.count(PROFILE);
  press(purchase!);
  await app.until(() => purchase!.looksPaid(app));
  // Three refusals and the confirmation that succeeds make 4 requests. The unchanged profile count
  // shows that the balances were not read to find out.
  expect([await app.count(purchase!.request), await app.count(PROFILE)]).toEqual([4, before]);
  await app.closeMessages();
});

test('coins that are paid though their purchase was told as failed are in the top bar', async () => {
  await arrive(purchase!);
  const mend = slowDown([purchase!], { status: 500 });
  press(purchase!);
  await app.until(() => purchase!.looksFailed!(app));
  // Two reply times, 6 seconds, let balances that are read after the failure come in over the slow
  // line.
  await app.pass(2 * REPLY_MS);
  expect(app.topBar().coins).toBe((await app.record()).coins);
  mend();
});

test('a pass that the server has failed to give can be asked for again, though the passes cannot be read', async () => {
  await arrive(mailedPass!);
  await app.operate('POST', 'faults', { ...mailedPass!.request, status: 500 });
  await app.operate('POST', 'faults', { ...PASSES, status: 500, times: 100 });
  press(mailedPass!);
  await app.pass(75_000);
  await app.closeMessages();
  press(mailedPass!);
  await app.pass(1000);
  // One request failed and one came from the second press. A count of 1 would mean that the
  // control was still blocked.
  expect(await app.count(mailedPass!.request)).toBe(2);
});

test("a video's reward that is still being claimed when its failure is told does not lock the player in", async () => {
  await arrive(video!);
  const backEnd = breakDown(video!.request);
  press(video!);
  await app.until(() => app.notice());
  await app.closeMessages();
  // At a new start it would come back with its button dimmed.
  await act(showKeptVideoReward);
  // The back-end has already given the reward, but each reply is a 502 until `recover`, so the
  // claim is still open here.
  expect(app.shows("You've Earned")).toBe(false);
  backEnd.recover();
  await app.until(() => app.shows('have been added'));
});
