/*
 * Runs the hook inside a test app and checks what was sent, where the player ends up and what was
 * stored or reported. The cases cover repeated presses, failed logins and the different shapes a
 * successful reply can have.
 */
import { act } from '@testing-library/react';
import { openTestScreen, type TestScreen } from '#/app/navigation/testScreen';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { useEmailLogin } from './useEmailLogin';

let app: TestScreen<ReturnType<typeof useEmailLogin>>;
beforeEach(async () => {
  app = await openTestScreen(useEmailLogin, Routes.Login);
});
afterEach(() => app.close());

const account = { email: 'ada@test.example', password: 'my-secret' };
/**
 * Reads the handler once and then calls it the given number of times without waiting in between.
 * All the calls thus come from the same render, before a changed isLoading could hold back the
 * second.
 */
const logIn = (times = 1) =>
  act(async () => {
    const { logIn: press } = app.hook.current;
    await Promise.all(Array.from({ length: times }, () => press(account)));
  });

// The account has to exist before the login. Matching against an array also compares its length,
// so a second login request would fail the test.
test('two quick presses log in once', async () => {
  await app.post(Endpoints.CREATE_USER, account);
  await logIn(2);
  expect(app.route()?.name).toBe(Routes.Lobby);
  expect(await app.sent(Endpoints.LOGIN)).toMatchObject([{ ...account, login_type: 'standard', platform: 'android' }]);
});

// With no fault given, the test server answers by itself, and it refuses because no account was
// created. The other rows replace its reply; where that holds no message, the general text is
// expected.
test.each([
  ['the server refuses', undefined, 'This e-mail address and password do not match.'],
  ['it refuses in an older form', { body: { success: false, message: 'Locked.' } }, 'Locked.'],
  ['it fails', { status: 500, body: { error: 'Out of order.' } }, 'Out of order.'],
  ['it has no words', { status: 500, body: '' }, 'Something went wrong, Please try again later!'],
  ['the reply has no session', { body: { success: true, data: {} } }, 'Something went wrong, Please try again later!'],
])('when %s the player is told, and no report holds the password', async (_why, fault, refusal) => {
  if (fault) await app.answer(Endpoints.LOGIN, fault);
  await logIn();
  expect(app.hook.current).toMatchObject({ refusal, isLoading: false });
  expect(app.route()?.name).toBe(Routes.Login);
  expect(app.errors()).toMatchObject([{ code: 7 }]);
  expect(JSON.stringify(app.events)).not.toContain(account.password);
});

// The second column is the number of registration events expected. Numeric ids must end up as
// strings, so 7 is stored as '7'. In the second row playerId wins over player_id, giving '7' and
// not '1'. In the array form the position decides: session, player, then restart token fourth and
// casino fifth.
test.each([
  [{ player_id: 7, casino_id: 8, session_id: 's', restart_token: 'r' }, 0],
  [{ playerId: '7', player_id: '1', casinoId: 8, sessionId: 's', restartToken: 'r', is_new_account: 'yes' }, 1],
  [['s', '7', 'property', 'r', '8', 'a@b.c'], 0],
])('a login is understood in each form: %j', async (data, registrations) => {
  await app.answer(Endpoints.LOGIN, { body: { success: true, data } });
  await logIn();
  expect(app.store.getState()).toMatchObject({
    playerInfo: { playerId: '7', casinoId: '8' },
    token: { token: 's' },
    restart: { token: 'r' },
  });
  expect(app.events.filter(({ type }) => type === 'REGISTRATION_COMPLETE')).toHaveLength(registrations);
});
