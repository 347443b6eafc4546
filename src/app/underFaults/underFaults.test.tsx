/*
 * Runs each entry of `PAYERS` through the same faults: double presses, errors, refusals, lost or
 * repeated replies, outages, expired sessions and sign-outs. Before each test a new lobby is
 * opened, the control is reached and the player's record is kept in `before`. A test then arranges
 * its fault, presses and mostly ends with `settle`, which lets the app come to rest and returns
 * what was gained, how often the request was sent and what the screen tells. Gains are differences
 * from `before`, so the record must be taken after the control is reached and before the press.
 */
import { act } from '@testing-library/react';
import { forgetPlayer } from '#/features/accounts/public';
import type { Player } from '../../../backend/player';
import { breakDown, deliverTwice, holdReply, loseReply, sendAgain } from './lineFaults';
import { openTestLobby, type TestLobby } from './openTestLobby';
import { type Gain, type Payer, PAYERS } from './payers';

jest.mock('#/platform/sound/speaker', () => ({
  speaker: { context: () => undefined, whenAwake() {}, hasTimeForLongSounds: async () => {} },
}));
// Only the screens that are used get loaded.
jest.mock('#/app/useFetchAhead', () => ({ useFetchAhead() {} }));
// jsdom has no playback, so `play` resolves at once and the end of the video is fired by the
// payer's `open`.
jest.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
jest.spyOn(HTMLMediaElement.prototype, 'pause').mockReturnValue();
jest.setTimeout(120_000);

/** Longer than any animation or pause that follows a press. */
const SETTLE_MS = 6000;
/** A player waits no longer for the outcome of a press. */
const PATIENCE_MS = 15_000;
/** The longest pause before the balances are read again, while an outage is this short. */
const RECOVERY_MS = 20_000;
const NO = { success: false, error: 'Not today.' };
const BUSY = '[role=progressbar], [aria-busy=true]';

let app: TestLobby;
let before: Player;

/**
 * Fills in zeros, so that `toEqual` also notices a gain that the payer does not name.
 */
const gainOf = ({ coins = 0, loyalty = 0, vipHours = 0 }: Gain) => ({ coins, loyalty, vipHours });
const gained = async () => {
  const { coins, loyalty, vipUntil } = await app.record();
  // Rounded to whole hours because some time has passed since the payment: an hour's pass seen 6
  // seconds later has 3,594,000 ms left, 0.998 hours, and counts as 1. A pass that has run out, or
  // none, gives 0.
  const vipHours = Math.max(0, Math.round((vipUntil - Date.now()) / 3_600_000));
  return { coins: coins - before.coins, loyalty: loyalty - before.loyalty, vipHours };
};

// Every payer meets every fault, in the whole app. What was paid is read from the back-end's record.
describe.each(Object.entries(PAYERS))('%s', (_name, payer: Payer) => {
  const { request, control, looksPaid, looksBusy, looksFailed = () => Boolean(app.notice()) } = payer;
  const [ONCE, NOTHING] = [gainOf(payer.pays), gainOf({})];

  const press = () => act(() => control(app)?.click());
  const fail = (fault: object) => app.operate('POST', 'faults', { ...request, ...fault });
  const expireSession = () => app.operate('POST', `sessions/${app.playerId}/expire`, {});

  /** Waits, and checks what must hold after any fault. */
  const settle = async (playerId = app.playerId) => {
    // `playerId` decides whose balances the top bar must show. The gain is still counted for the
    // player who pressed, which the sign-out tests rely on.
    await app.pass(SETTLE_MS);
    const { coins, loyalty } = await app.record(playerId);
    // The screen must agree with the back-end's record, and nothing may still look busy. The
    // payer's own indicator is asked only if the page has no common one.
    expect({ topBar: app.topBar(), isBusy: Boolean(app.find(BUSY) ?? looksBusy?.(app)) }).toEqual({
      topBar: { coins, loyalty },
      isBusy: false,
    });
    return { gained: await gained(), sent: await app.count(request), paid: looksPaid(app), failed: looksFailed(app) };
  };

  const reachControl = async () => {
    await payer.open?.(app);
    await app.until(() => control(app));
  };

  /** Presses the control again if it is still there. The total must be paid exactly once, and the offer then ends. */
  const tryAgain = async () => {
    // Messages are closed first, so that a notice left by the fault does not stand between the
    // press and the control.
    await app.closeMessages();
    // Does nothing if the control is gone. The total must then have been paid already.
    press();
    expect(await settle()).toMatchObject({ gained: ONCE });
    if (!payer.isRepeatable) expect(control(app)).toBeFalsy();
  };

  beforeEach(async () => {
    // A server may write its numbers as texts: what works with those works with numbers, too.
    app = await openTestLobby({ ...payer, settings: { ...payer.settings, looseReplies: true } });
    await reachControl();
    before = await app.record();
  });
  afterEach(() => app.close());

  test('a double press pays once, also with a reply that others overtake', async () => {
    const reply = holdReply(request);
    press();
    press();
    await app.until(reply.isHeld);
    // Another request is answered while the paying one is still waiting, so its reply overtakes.
    await app.askAnything();
    await app.pass(2000);
    // A third press, after the overtaking reply: that reply must not make the control usable
    // again.
    press();
    await app.pass(2000);
    reply.release();
    expect(await settle()).toEqual({ gained: ONCE, sent: 1, paid: true, failed: false });
  });

  test('a 500 pays nothing, and the next try pays', async () => {
    await fail({ status: 500 });
    press();
    // An app that resumes sends the request a second time by itself and is paid. Any other stays
    // at one request and shows the failure.
    const [resumed, refused] = [
      { gained: ONCE, sent: 2, paid: true, failed: false },
      { gained: NOTHING, sent: 1, paid: false, failed: true },
    ];
    expect(await settle()).toEqual(payer.resumes ? resumed : refused);
    if (payer.resumes) return;
    // These payers offer the control again only with new start data, so the way to it has to be
    // walked once more.
    if (payer.returnsAtStart) await app.reconnect().then(reachControl);
    await tryAgain();
  });

  test('a refusal with status 200 is no success', async () => {
    // The refusal stands both at the top and under `0`, so that it is found by code that reads the
    // reply as one object or as a list.
    await fail({ status: 200, body: { ...NO, 0: NO } });
    press();
    expect(await settle()).toEqual({ gained: NOTHING, sent: 1, paid: false, failed: true });
  });

  test('what was paid looks paid, though its reply was lost', async () => {
    loseReply(request);
    press();
    expect(await settle()).toEqual({ gained: ONCE, sent: payer.resumes ? 2 : 1, paid: true, failed: false });
    // Left out for repeatable payers, where another press is a new order and would rightly pay a
    // second time.
    if (!payer.isRepeatable) await tryAgain();
  });

  test('while the back-end is down a failure is told soon, and what was paid shows as soon as it is back', async () => {
    const backEnd = breakDown(request);
    const pressedAt = Date.now();
    press();
    // Both must hold: a failure shown before the back-end is down would prove nothing.
    await app.until(() => backEnd.isDown() && looksFailed(app));
    expect(Date.now() - pressedAt).toBeLessThanOrEqual(PATIENCE_MS);
    backEnd.recover();
    // Leaves time for the next reading of the balances, which may come only after the longest
    // pause.
    await app.pass(RECOVERY_MS);
    expect(await settle()).toMatchObject({ gained: ONCE });
  });

  test.each([
    ['twice at once', deliverTwice],
    ['again after its reply was lost', sendAgain],
  ])('a request that arrives %s is paid once, and looks paid', async (_how, resend) => {
    resend(request);
    press();
    // Both arrivals are counted as sent, yet the gain is that of one.
    expect(await settle()).toEqual({ gained: ONCE, sent: 2, paid: true, failed: false });
  });

  test('an expired session pays nothing, unless the next one resumes the request', async () => {
    await expireSession();
    press();
    expect(await settle()).toMatchObject(
      payer.resumes ? { gained: ONCE, sent: 2 } : { gained: NOTHING, sent: 1, paid: false },
    );
  });

  test('a reply that outlasts its session counts once', async () => {
    const reply = holdReply(request);
    press();
    // By now the back-end has handled the payment, so the session expires between the payment and
    // its reply.
    await app.until(reply.isHeld);
    await expireSession();
    // Lets the app meet the expired session through another request before the held reply comes.
    await app.askAnything();
    await app.pass(2000);
    reply.release();
    expect(await settle()).toMatchObject({ gained: ONCE, sent: 1, failed: false });
  });

  test('a sign-out while the app finds out what a lost reply said tells the next player nothing', async () => {
    const reply = loseReply(request);
    press();
    await app.until(reply.isLost);
    act(forgetPlayer);
    await app.pass(1000);
    // The next player starts without the server's own commands, even where the payer's settings
    // had turned them on.
    await app.operate('PUT', 'settings', { ownCommands: false });
    const next = await app.signIn({ coins: 7 });
    // The 7 coins show that the next player's balance has arrived, so what follows is checked on
    // that player's screen.
    await app.until(() => app.topBar().coins === 7);
    expect(await settle(next)).toMatchObject({ gained: ONCE, sent: 1, paid: false, failed: false });
  });

  test('a reply after a sign-out does not reach the next player', async () => {
    const reply = holdReply(request);
    press();
    await app.until(reply.isHeld);
    act(forgetPlayer);
    await app.pass(1000);
    await app.operate('PUT', 'settings', { ownCommands: false });
    const next = await app.signIn({ coins: 7 });
    await app.until(() => app.topBar().coins === 7);
    // Released only now, when a reply that is still heeded would change the wrong player's screen.
    reply.release();
    expect(await settle(next)).toEqual({ gained: ONCE, sent: 1, paid: false, failed: false });
    expect(app.topBar()).toEqual({ coins: 7, loyalty: 0 });
  });
});
