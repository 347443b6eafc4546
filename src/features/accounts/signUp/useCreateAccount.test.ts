/*
 * Runs the sign-up hook on a test screen and checks what reaches the server, which screen follows,
 * which events are recorded and what the hook returns. `beforeEach` opens a new screen for each
 * test. Server replies are set up with `app.answer`, `app.post` or `app.operate` before `create`
 * runs, and `app.sent` then gives the requests to compare.
 */
import { act } from '@testing-library/react';
import { openTestScreen, type TestScreen } from '#/app/navigation/testScreen';
import { pageAddress } from '#/platform/pageAddress';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { useCreateAccount } from './useCreateAccount';

let app: TestScreen<ReturnType<typeof useCreateAccount>>;
beforeEach(async () => {
  app = await openTestScreen(useCreateAccount);
});
afterEach(() => app.close());

const account = { email: 'ada@test.example', password: 'my-secret', emailOptIn: false };
/**
 * Calls `createAccount` twice at once with the same values, like a double tap, so the request
 * counts below also show that `signInOnce` lets one run through. The function is read from the
 * hook at each call, to get the one from the latest render.
 */
const create = (changes = {}) =>
  act(async () => {
    const { createAccount } = app.hook.current;
    await Promise.all([createAccount({ ...account, ...changes }), createAccount({ ...account, ...changes })]);
  });
const registrations = () => app.events.filter(({ type }) => type === 'REGISTRATION_COMPLETE');

test('an account without a name is made once, and its owner enters with a number', async () => {
  await create();
  const [body, ...more] = await app.sent(Endpoints.CREATE_USER);
  expect(more).toEqual([]);
  expect(body).toMatchObject({
    userStatus: 'new',
    emailOptIn: 'no',
    firstname: '',
    lastname: '',
    email: account.email,
  });
  // Catches a name that was left out and then turned into the text "undefined" on its way to the
  // server.
  expect(Object.values(body!)).not.toContain('undefined');
  expect(app.route()?.name).toBe(Routes.Lobby);
  expect(registrations()).toMatchObject([{ payload: { type: 'email' } }]);
  expect(app.store.getState().notifications.toasts).toMatchObject([
    { message: expect.stringMatching(/\*Your member ID is\* \{#41fff4\}\d+$/), timeout: -1 },
  ]);
});

test('a taken address is refused before anything is sent', async () => {
  await app.post(Endpoints.CREATE_USER, account);
  await create();
  expect(app.hook.current.result).toEqual({ isCreated: false, message: 'Email already exists.' });
  // The one request is the direct post above. The hook stopped at the address check.
  expect(await app.sent(Endpoints.CREATE_USER)).toHaveLength(1);
});

test('who tries again after a lost reply comes into the account that was made', async () => {
  await app.answer(Endpoints.CREATE_USER, { status: 502 });
  await create();
  // Makes the account behind the hook's back, as if the server had created it although the reply
  // was a 502.
  await app.post(Endpoints.CREATE_USER, account);
  expect(app.hook.current.result).toMatchObject({ isCreated: false });
  // The sign-up is refused, and so is the sign-in with the wrong password, so the refusal is
  // shown. The hook still remembers the address, which lets the next attempt sign in with the
  // right password.
  await create({ password: 'something-else' });
  expect(app.hook.current.result).toEqual({ isCreated: false, message: 'Email already exists.' });
  await create();
  expect(app.route()?.name).toBe(Routes.Lobby);
  expect(registrations()).toHaveLength(1);
});

test('a refusal is no registration, and a blocked country has a notice of its own', async () => {
  await app.operate('PUT', 'settings', { blockedCountry: 'Austria' });
  await create({ firstName: 'Ada', lastName: 'Example' });
  const message = 'Players from Austria cannot play here.';
  expect(app.hook.current).toMatchObject({ isLoading: false, result: { isCreated: false, message } });
  expect(app.notice()).toContain(message);
  expect(registrations()).toEqual([]);
  expect(app.errors()).toMatchObject([{ code: 44 }]);
  expect(JSON.stringify(app.events)).not.toContain(account.password);

  await create();
  // The address passed its check in the first attempt, so the second one goes straight to the
  // sign-up request.
  expect(await app.sent(Endpoints.CHECK_IF_EMAIL_EXISTS)).toHaveLength(1);
});

// Only `true` as the first entry, in an array or under the key 0, means that the address is taken.
// The second value is the number of sign-ups sent.
test.each([
  [[true], 0],
  [{ 0: true }, 0],
  [[false], 1],
  [{ 0: false }, 1],
  [{ success: false }, 1],
])('the address check may answer %j', async (body, sentSignUps) => {
  await app.answer(Endpoints.CHECK_IF_EMAIL_EXISTS, { body });
  await create();
  expect(await app.sent(Endpoints.CREATE_USER)).toHaveLength(sentSignUps);
});

test.each([
  ['the sign-up', undefined],
  ['the sign-in after it', { success: true, ssoRefreshToken: 'token' }],
])('%s leads a member who must confirm the account to that page', async (_what, signUpReply) => {
  // The spy stays on the shared object between rows, so its calls are reset. The empty
  // implementation prevents a real navigation.
  const leave = jest.spyOn(pageAddress, 'leaveFor').mockReset().mockImplementation();
  const page = 'https://sign-on.example/activate';
  const refusal = { success: false, error_code: 'nwq3api_ssolog_2', ssoAccountActivationRedirectionURL: page };
  await app.answer(Endpoints.CREATE_USER, { body: signUpReply ?? refusal });
  await app.answer(Endpoints.SSO_LOGIN, { body: refusal });
  await create();
  expect(leave.mock.calls).toEqual([[page]]);
});
