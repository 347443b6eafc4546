/** @jest-environment node */
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { Readable } from 'node:stream';
import { Validator } from '@cfworker/json-schema';
import type { FastifyInstance } from 'fastify';
import { getSchema } from '#/services/http/replySchemas';
import { Endpoints } from '#/shared/endpoints';
import { RestartResponseKeys } from '#/shared/sessionReplyKeys';
import { makeServer } from './server';
import { testGuest } from './testGuest';

/**
 * Replaced before each test. The tests rely on a server that starts without accounts, since many
 * of them sign up or link the same address.
 */
let server: FastifyInstance;
beforeEach(async () => {
  server = await makeServer({ testUsers: true });
});
afterEach(() => server.close());

/**
 * A cast for reading replies, not a check: some answers hold named fields with a `data` object,
 * others hold records under numbers.
 */
type Reply = Record<string, unknown> & { data: Record<string, string>; 0: Record<string, unknown> };
/**
 * Sends the fields as a form through Fastify's `inject`, so no port is opened. The default for
 * `to` is evaluated at each call and thus finds the server of the running test; a value taken when
 * the file loads would be undefined.
 */
const send = (url: string, fields: Record<string, string>, to = server) =>
  to.inject({
    method: 'POST',
    url,
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    payload: new URLSearchParams(fields).toString(),
  });
/**
 * For answers that are JSON objects. Tests that need the status, the headers, an HTML page or a
 * bare true or false call `send` instead.
 */
const post = async (url: string, fields: Record<string, string>, to = server) =>
  (await send(url, fields, to)).json<Reply>();
/**
 * Changes the server's settings while it runs, as an operator does in the console.
 */
const operate = (settings: object) => server.inject({ method: 'PUT', url: '/console/api/settings', payload: settings });
/**
 * Relies on the console listing the newest mail last. Call it right after the step that mails
 * something, as a later mail would take its place.
 */
const lastMail = async () =>
  (await server.inject('/console/api/mails')).json<{ text: string; code: string; to: string }[]>().at(-1)!;

const ada = { email: 'Ada@test.example', password: 'secret1' };
const login = (password = ada.password, email = 'ada@test.example') =>
  post(Endpoints.LOGIN, { email, password, login_type: 'standard' });

test('a member signs up once, logs in and has a number', async () => {
  // The answer is a bare true or false, not an object with `success`, hence `send`.
  expect((await send(Endpoints.CHECK_IF_EMAIL_EXISTS, ada)).json()).toBe(false);
  expect(await post(Endpoints.CREATE_USER, { ...ada, firstname: 'Ada', lastname: '' })).toMatchObject({
    success: true,
  });
  expect((await send(Endpoints.CHECK_IF_EMAIL_EXISTS, ada)).json()).toBe(true);
  expect(await post(Endpoints.CREATE_USER, ada)).toMatchObject({ success: false, error: 'Email already exists.' });
  expect(await login()).toMatchObject({ success: true, data: { casinoId: expect.stringMatching(/^\d{9}$/) } });
  expect(await login('wrong1')).toMatchObject({ success: false, data: { message: expect.any(String) } });
  // An address without an account gets an ordinary refusal, like a wrong password, and not a
  // server error.
  expect(await login('', 'nobody@test.example')).toMatchObject({ success: false });
});

test('passwords lie on the disk as hashes, and still open the account after a restart', async () => {
  const data = mkdtempSync(path.join(tmpdir(), 'accounts-'));
  try {
    // Two servers on one folder, one after the other, stand for a restart: the second can know the
    // account from the files alone.
    await post(Endpoints.CREATE_USER, ada, await makeServer({ data }));
    const files = readdirSync(data, { recursive: true, encoding: 'utf8' }).filter((name) => name.endsWith('.json'));
    // Searches the text of the JSON files together. An empty folder would pass this line too; the
    // log-in below shows that the account was really stored.
    expect(files.map((name) => readFileSync(path.join(data, name), 'utf8')).join()).not.toContain(ada.password);
    const account = { ...ada, login_type: 'standard' };
    expect(await post(Endpoints.LOGIN, account, await makeServer({ data }))).toMatchObject({ success: true });
  } finally {
    // Runs even if an expectation fails, so no folder is left behind in the system's temporary
    // directory.
    rmSync(data, { recursive: true });
  }
});

describe('test users of the outside services', () => {
  // A test token names the service and the person. It takes the place of a real token on servers
  // made with `testUsers`.
  const facebook = { login_type: 'facebook', token: 'test-user:facebook:Ada', userID: 'Ada' };

  test('are known again', async () => {
    const first = await post(Endpoints.LOGIN, facebook);
    const second = await post(Endpoints.LOGIN, facebook);
    // The flag is a text, "yes" or "no", not a boolean. The same token must lead to a new player
    // once and to that same player afterwards.
    expect([first, second].map(({ data }) => data.is_new_account)).toEqual(['yes', 'no']);
    expect(second.data.playerId).toBe(first.data.playerId);
  });

  test('are strangers to a server that does not serve development, and to other services', async () => {
    // Made without `testUsers`, so the token that works on the other server must be refused here.
    const strict = await makeServer();
    expect(await post(Endpoints.LOGIN, facebook, strict)).toMatchObject({ success: false });
    // The token says facebook but is handed in as Google's, so it must fail although this server
    // accepts test users.
    expect(await post(Endpoints.LOGIN, { login_type: 'google', id_token: facebook.token })).toMatchObject({
      success: false,
    });
  });
});

test('a blocked country closes every methods, in words', async () => {
  await post(Endpoints.CREATE_USER, ada);
  await operate({ blockedCountry: 'Austria' });
  const no = { error_code: 'GEO_BLOCK', message: 'Players from Austria cannot play here.' };
  // A log-in carries the reason under `data`, while the endpoints in the loop below carry it at
  // the top level. The same two fields are expected in both places.
  expect(await login()).toMatchObject({ success: false, data: no });
  // The fields do not suit each endpoint: the single sign-on log-in, for one, gets no
  // `tokenValue`. It must still answer GEO_BLOCK, so the country has to be checked before the
  // fields.
  for (const methods of [Endpoints.GUEST_LOGIN, Endpoints.CREATE_USER, Endpoints.SSO_SIGNUP, Endpoints.SSO_LOGIN])
    expect(await post(methods, { email: 'new@test.example', password: 'secret1' })).toMatchObject({
      success: false,
      ...no,
    });
});

describe('a guest', () => {
  const MEMBER = { email: 'guest@test.example', password: 'secret1' };

  // Each row holds an endpoint, the fields that link an identity, and the fields that log in with
  // the same identity later. The two differ because the names do: Google's token is `credential`
  // when linking and `id_token` when logging in.
  test.each([
    [Endpoints.LINK_GUEST_ACCOUNT_EMAIL, MEMBER, { ...MEMBER, login_type: 'standard' }],
    [
      Endpoints.LINK_GUEST_ACCOUNT_FACEBOOK,
      { auth_token: 'test-user:facebook:Ben' },
      { login_type: 'facebook', token: 'test-user:facebook:Ben' },
    ],
    [
      Endpoints.LINK_GUEST_ACCOUNT_GOOGLE,
      { credential: 'test-user:google:Ben' },
      { login_type: 'google', id_token: 'test-user:google:Ben' },
    ],
    [
      Endpoints.LINK_GUEST_ACCOUNT_APPLE,
      { identity_token: 'test-user:apple:Ben', first_name: '', last_name: '' },
      { login_type: 'apple', identity_token: 'test-user:apple:Ben' },
    ],
  ])('links by %s and comes back with the coins', async (endpoint, link, comeBack) => {
    const { ask, playerId } = await testGuest(server);
    // An amount that the test can recognise: if linking made a new player instead of keeping the
    // guest, the 77 would be missing from the reply, where coins come as the text "77".
    await server.inject({ method: 'PATCH', url: `/console/api/players/${playerId}`, payload: { coins: 77 } });
    const { body } = await ask(endpoint, link as Record<string, string>);
    // Holds the reply against the schema the app has for this endpoint. The `false` stops the
    // validator from ending at the first error, so a failure lists them all.
    expect(new Validator(getSchema(endpoint, 'POST')!, '7', false).validate(body).errors).toEqual([]);
    expect(body).toMatchObject({ 0: { playerId }, 3: { 0: '77' } });

    expect((await post(Endpoints.LOGIN, comeBack as Record<string, string>)).data.playerId).toBe(playerId);
    // The identity now belongs to a player, so linking it a second time is refused, even for that
    // same player.
    expect((await ask(endpoint, link as Record<string, string>)).body).toMatchObject({ success: false });
  });

  test('cannot take an address or a service account that somebody has', async () => {
    await post(Endpoints.CREATE_USER, MEMBER);
    // A first log-in with a service identity is enough to create its account, so this one is taken
    // from here on.
    await post(Endpoints.LOGIN, { login_type: 'google', id_token: 'test-user:google:Ada' });
    const { ask } = await testGuest(server);
    for (const [endpoint, link] of [
      [Endpoints.LINK_GUEST_ACCOUNT_EMAIL, MEMBER],
      [Endpoints.LINK_GUEST_ACCOUNT_GOOGLE, { credential: 'test-user:google:Ada' }],
    ] as [string, Record<string, string>][])
      expect((await ask(endpoint, link)).body).toMatchObject({ success: false, error: expect.any(String) });
    // A refused link must change nothing: the player is still a guest.
    expect((await ask('/v2/getplayerprofile/')).body[0]).toMatchObject({ casinoIdStatus: 'Guest', email: '' });
  });
});

describe('single sign-on', () => {
  // Takes the page's address from the server, as the app does. Its query says where to send the
  // player afterwards, so the form has to be posted with it.
  const pageOf = async () => new URL(String((await server.inject('/v2/getssolinks/')).json<Reply>().ssoLoginURL));
  const codeOf = (location: unknown) => new URL(String(location)).searchParams.get('code')!;
  // Submits the page's form. `inject` gets the path and the query without the host. The action is
  // "login" for an existing account or "create" for a new one.
  const signOn = async (action: string) => {
    const { pathname, search } = await pageOf();
    return send(pathname + search, { ...ada, action });
  };
  const exchange = (tokenValue: string) => post(Endpoints.SSO_LOGIN, { tokenValue, tokenType: 'authCode' });

  test('gives a code that lets the player in once', async () => {
    // Ada has no account yet, so the page comes back with a message instead of a redirect. The
    // same action succeeds at the end of the test, once "create" has made the account.
    expect((await signOn('login')).payload).toContain('do not match');
    const { statusCode, headers } = await signOn('create');
    // The 303 makes the browser follow with a GET, and the code travels in the query of the
    // callback address.
    expect([statusCode, headers.location]).toEqual([303, expect.stringMatching(/\/sso-callback\?code=[\w-]+$/)]);
    const code = codeOf(headers.location);
    expect(await exchange(code)).toMatchObject({ success: true, sessionId: expect.any(String) });
    // The first exchange uses the code up, so a copy of the address is worth nothing afterwards.
    expect(await exchange(code)).toMatchObject({ success: false, error: expect.any(String) });
    expect((await signOn('login')).statusCode).toBe(303);
  });

  test('sends no code to a foreign address', async () => {
    // Another host, another address on localhost, and a scheme that is not a web address. All
    // three are refused with a 400 instead of a redirect.
    for (const foreign of ['https://evil.example/sso-callback', 'http://localhost:1/other', 'javascript:alert(1)'])
      expect((await send(`/sign-on?redirect_uri=${foreign}`, { ...ada, action: 'create' })).statusCode).toBe(400);
    // The same form with the server's own link goes through, so it was the address that caused the
    // refusals.
    expect((await signOn('create')).statusCode).toBe(303);
  });

  test('may ask for an activation first', async () => {
    await operate({ signOnNeedsActivation: true });
    // The player has signed on, but the code opens no session yet: the reply carries an error code
    // and the address of the activation page.
    const reply = await exchange(codeOf((await signOn('create')).headers.location));
    expect(reply).toMatchObject({ success: false, error_code: 'nwq3api_ssolog_2' });
    const { pathname, search } = new URL(String(reply.ssoAccountActivationRedirectionURL));
    const { headers } = await send(pathname + search, { action: 'activate' });
    // The code used here is the one from the activation's redirect, not the first one.
    expect(await exchange(codeOf(headers.location))).toMatchObject({ success: true });
  });

  test('what players type cannot become part of the page', async () => {
    const { pathname } = await pageOf();
    // The quote and the bracket would close the attribute and the tag if the page repeated them as
    // they are. The log-in fails, so the page comes back with the typed address, which must be
    // escaped.
    const { payload } = await send(pathname, { email: '"><script>1</script>', action: 'login' });
    expect(payload).toContain('&lt;script&gt;');
    expect(payload).not.toContain('<script>1');
  });
});

test('a forgotten password is replaced by the mailed link, once, and ends old sessions', async () => {
  await post(Endpoints.CREATE_USER, ada);
  const { sessionId } = (await login()).data;
  expect(await post(Endpoints.FORGOT_PASSWORD, { email: 'nobody@test.example' })).toMatchObject({ success: false });
  expect(await post(Endpoints.FORGOT_PASSWORD, ada)).toEqual({ success: true });
  // Takes the first address in the mail, up to the next white space. Its `i` is the id and its `t`
  // the token that the app's endpoints expect.
  const { pathname, search, searchParams } = new URL(/http\S+/.exec((await lastMail()).text)![0]);
  const link = { id: searchParams.get('i')!, token: searchParams.get('t')! };
  // Checking a link does not use it up: the same one sets the password further down.
  expect(await post(Endpoints.RECOVER_PASSWORD_TOKEN_CHECK, link)).toEqual({ success: true });
  // The token counts only together with the id it was made for.
  expect(await post(Endpoints.RECOVER_PASSWORD_TOKEN_CHECK, { ...link, id: '1' })).toMatchObject({ success: false });

  // A refused password leaves the link usable, so the player can try again with a longer one.
  expect((await send(pathname + search, { password: 'short' })).payload).toContain('at least 6');
  const changed = await send(pathname + search, { password: 'brand-new' });
  // The success has its own address: a reload must not submit the form again.
  expect((await server.inject(changed.headers.location!)).payload).toContain('is changed');
  // The link is spent by its first success, both for sending the form and, in the next line, for
  // opening the page.
  expect((await send(pathname + search, { password: 'once-more' })).payload).toContain('no longer valid');
  expect((await server.inject(pathname + search)).payload).toContain('no longer valid');
  expect(await login()).toMatchObject({ success: false });
  expect(await login('brand-new')).toMatchObject({ success: true });
  // Uses the token from before the change. It must get a 401, so whoever knew the old password is
  // signed out too.
  const old = await server.inject({ url: '/v2/getplayerprofile/', headers: { authentication: sessionId } });
  expect(old.statusCode).toBe(401);
});

describe('a member on two devices', () => {
  // Two statuses each, in the order that `statuses` returns them: a request with the session's
  // token, then a restart with the restart token. Both must be refused, or a signed-out device
  // could renew its session.
  const SIGNED_IN = [200, 200];
  const SIGNED_OUT = [401, 401];

  // The second column is what the other device gets; this device stays signed in for each row. The
  // other is signed out when the password really changes, and not when the change is refused or
  // the password stays the same.
  test.each<[what: string, other: number[], url: string, fields: Record<string, string>]>([
    ['a changed password', SIGNED_OUT, Endpoints.CHANGE_PASSWORD, { newPassword: 'brand-new' }],
    ['an upgrade that changes it', SIGNED_OUT, Endpoints.SSO_UPGRADE, { ...ada, password: 'brand-new' }],
    ['an upgrade that keeps it', SIGNED_IN, Endpoints.SSO_UPGRADE, ada],
    ['a wrong old one', SIGNED_IN, Endpoints.CHANGE_PASSWORD, { oldPassword: 'wrong', newPassword: 'brand-new' }],
    ['a new one that is too short', SIGNED_IN, Endpoints.CHANGE_PASSWORD, { newPassword: 'short' }],
  ])('stays signed in here after %s, while the other gets %s', async (_what, onTheOther, url, fields) => {
    const { ask, sessionId, restart, restartToken } = await testGuest(server);
    await ask(Endpoints.LINK_GUEST_ACCOUNT_EMAIL, ada);
    await ask(Endpoints.KYC_CHECK, { firstname: 'Ada', lastname: 'King', dob: '1990-05-03' });
    const other = (await login()).data;
    // The row's fields come last and so win: for the wrong old password, "secret1" is replaced by
    // "wrong".
    await ask(url, { oldPassword: ada.password, ...fields });
    /** The answers to a request, and then to a restart of the session. */
    const statuses = async (token?: string, tokenForRestart?: string) => [
      (await ask(Endpoints.GET_PLAYER_PROFILE, undefined, token)).status,
      (await restart(tokenForRestart)).status,
    ];
    // The awaits in `statuses` run one after the other, so the token is tried before the restart,
    // which hands out a new one.
    expect(await statuses(sessionId, restartToken)).toEqual(SIGNED_IN);
    expect(await statuses(other.sessionId, other.restartToken)).toEqual(onTheOther);
  });

  test('keeps the password and both sessions if the own one is renewed while the new password is on its way', async () => {
    const { ask, sessionId, restart } = await testGuest(server);
    await ask(Endpoints.LINK_GUEST_ACCOUNT_EMAIL, ada);
    const other = (await login()).data;
    const renewed: { token?: unknown } = {};
    // The generator runs when the server starts to read the body. The request has then already
    // been sent with the old token, and the session is renewed before the fields arrive.
    const arriveLate = async function* () {
      renewed.token = (await restart()).body[RestartResponseKeys.AUTH_TOKEN];
      yield new URLSearchParams({ oldPassword: ada.password, newPassword: 'brand-new' }).toString();
    };
    const headers = { authentication: sessionId, 'content-type': 'application/x-www-form-urlencoded' };
    const payload = Readable.from(arriveLate());
    const reply = await server.inject({ method: 'POST', url: Endpoints.CHANGE_PASSWORD, headers, payload });
    expect(reply.json()).toMatchObject({ success: false, error: 'Please try again.' });
    // The renewed session and the one on the other device must both survive, and the log-in below
    // shows that the old password still counts.
    for (const token of [renewed.token as string, other.sessionId])
      expect((await ask(Endpoints.GET_PLAYER_PROFILE, undefined, token)).status).toBe(200);
    expect(await login()).toMatchObject({ success: true });
  });
});

/** The fields of a link for a new password that has just been mailed. */
const askForLink = async (account = ada) => {
  await post(Endpoints.FORGOT_PASSWORD, account);
  // Reads the newest mail, so this has to follow the request directly.
  const { searchParams } = new URL(/http\S+/.exec((await lastMail()).text)![0]);
  return { id: searchParams.get('i')!, token: searchParams.get('t')! };
};

describe('a mailed link for a new password', () => {
  // `isValid` says whether a link mailed earlier survives the step. It must end with any of these
  // real changes to the log-ins, and outlast a refused change or a save that leaves the address as
  // it was.
  test.each<[what: string, isValid: boolean, url: string, fields: Record<string, string>]>([
    ['another one was used', false, Endpoints.RECOVER_PASSWORD, { password: 'brand-new' }],
    [
      'the password was changed',
      false,
      Endpoints.CHANGE_PASSWORD,
      { oldPassword: ada.password, newPassword: 'new-123' },
    ],
    ['the address was changed', false, Endpoints.UPDATE_PLAYER_PROFILE, { email: 'new@test.example' }],
    ['another one was refused', true, Endpoints.RECOVER_PASSWORD, { password: 'short' }],
    ['a change was refused', true, Endpoints.CHANGE_PASSWORD, { oldPassword: 'wrong', newPassword: 'brand-new' }],
    ['the same address was saved', true, Endpoints.UPDATE_PLAYER_PROFILE, { email: ada.email, emailOptIn: 'no' }],
  ])('after %s is valid: %s', async (_what, success, url, fields) => {
    const { ask } = await testGuest(server);
    await ask(Endpoints.LINK_GUEST_ACCOUNT_EMAIL, ada);
    const link = await askForLink();
    // For the rows that recover a password, a second link is requested and used, so that the first
    // can be tested afterwards. For the others the spread adds nothing.
    await ask(url, { ...(url === Endpoints.RECOVER_PASSWORD && (await askForLink())), ...fields });
    expect(await post(Endpoints.RECOVER_PASSWORD_TOKEN_CHECK, link)).toMatchObject({ success });
    // Uses the link as well as checking it, because both endpoints have to give the same verdict.
    expect(await post(Endpoints.RECOVER_PASSWORD, { ...link, password: 'by-link' })).toMatchObject({ success });
  });
});

// Each row is something that changes or ends one player's log-in. The test then looks at a second
// player, whom none of it may touch.
test.each<[what: string, act: (player: Awaited<ReturnType<typeof testGuest>>) => Promise<unknown>]>([
  [
    'a changed password',
    ({ ask }) => ask(Endpoints.CHANGE_PASSWORD, { oldPassword: ada.password, newPassword: 'brand-new' }),
  ],
  [
    'a forgotten password',
    async () => post(Endpoints.RECOVER_PASSWORD, { ...(await askForLink()), password: 'brand-new' }),
  ],
  ['a deleted account', ({ ask }) => ask(Endpoints.DELETE_PLAYER_ACCOUNT)],
  [
    'an expired session',
    ({ playerId }) => server.inject({ method: 'POST', url: `/console/api/sessions/${playerId}/expire` }),
  ],
])('%s leaves everybody else signed in, with their own password', async (_what, act) => {
  const ben = { email: 'ben@test.example', password: 'secret2' };
  const [player, other] = [await testGuest(server), await testGuest(server)];
  await player.ask(Endpoints.LINK_GUEST_ACCOUNT_EMAIL, ada);
  await other.ask(Endpoints.LINK_GUEST_ACCOUNT_EMAIL, ben);
  await act(player);
  // Three separate things must survive for the other player: the session, its restart, and the
  // log-in with their own password.
  expect((await other.ask(Endpoints.GET_PLAYER_PROFILE)).status).toBe(200);
  expect((await other.restart()).status).toBe(200);
  expect((await login(ben.password, ben.email)).data.playerId).toBe(other.playerId);
});

test('the mailed link of an account that has been deleted since says that it is too old', async () => {
  const { ask } = await testGuest(server);
  await ask(Endpoints.LINK_GUEST_ACCOUNT_EMAIL, ada);
  // The mail has to be sent before the account is deleted; the link is then opened when its player
  // no longer exists. The page must answer in words and not fail.
  await post(Endpoints.FORGOT_PASSWORD, ada);
  await ask(Endpoints.DELETE_PLAYER_ACCOUNT);
  const { pathname, search } = new URL(/http\S+/.exec((await lastMail()).text)![0]);
  expect((await send(pathname + search, { password: 'brand-new' })).payload).toContain('no longer valid');
});

describe('a player with two addresses', () => {
  const OLD = { email: 'old@test.example', password: 'secret-old' };
  const NEW = { email: 'new@test.example', password: 'secret-new' };
  /** At which of the two addresses the password opens the account. */
  const openedBy = async (password: string, addresses = [OLD.email, NEW.email]) =>
    (await Promise.all(addresses.map((email) => login(password, email)))).map(({ success }) => success);

  // Linking gives the guest the old address, and the upgrade adds the new one beside it. Each
  // keeps its own password, which the expectation confirms before a test goes on. The returned
  // `ask` still acts as this player.
  const upgraded = async () => {
    const { ask } = await testGuest(server);
    await ask(Endpoints.LINK_GUEST_ACCOUNT_EMAIL, OLD);
    await ask(Endpoints.KYC_CHECK, { firstname: 'Ada', lastname: 'King', dob: '1990-05-03' });
    await ask(Endpoints.SSO_UPGRADE, NEW);
    expect([await openedBy(OLD.password), await openedBy(NEW.password)]).toEqual([
      [true, false],
      [false, true],
    ]);
    return ask;
  };

  // One link, requested at either address, must set the password for both. If it changed just the
  // one, the forgotten password would go on opening the other.
  test.each([OLD, NEW])('gets a new password for both, asking at $email', async (asked) => {
    await upgraded();
    await post(Endpoints.FORGOT_PASSWORD, asked);
    const { pathname, search } = new URL(/http\S+/.exec((await lastMail()).text)![0]);
    await send(pathname + search, { password: 'brand-new' });
    expect(await openedBy('brand-new')).toEqual([true, true]);
  });

  // Either of the two old passwords is enough to prove who is asking.
  test.each([OLD, NEW])('changes the password of both, knowing that of $email', async ({ password: oldPassword }) => {
    const ask = await upgraded();
    await ask(Endpoints.CHANGE_PASSWORD, { oldPassword, newPassword: 'brand-new' });
    expect(await openedBy('brand-new')).toEqual([true, true]);
  });

  test('changes the address that the profile shows', async () => {
    const ask = await upgraded();
    await ask(Endpoints.UPDATE_PLAYER_PROFILE, { email: 'newer@test.example' });
    // The profile shows the new address after the upgrade, so that is the one replaced. Its
    // password moves along to "newer" and no longer opens the address it left; the old address is
    // not touched.
    expect(await openedBy(NEW.password, ['newer@test.example', NEW.email])).toEqual([true, false]);
    expect(await openedBy(OLD.password)).toEqual([true, false]);
  });

  test('keeps both log-ins, but no mailed link, when the profile shows the other one', async () => {
    const ask = await upgraded();
    const link = await askForLink(OLD);
    // This address already belongs to the same player, so it is neither refused as taken nor moved
    // over the other log-in. Just the profile changes, and the link mailed before ends with it.
    await ask(Endpoints.UPDATE_PLAYER_PROFILE, { email: OLD.email });
    expect(await post(Endpoints.RECOVER_PASSWORD_TOKEN_CHECK, link)).toMatchObject({ success: false });
    expect((await ask(Endpoints.GET_PLAYER_PROFILE)).body[0].email).toBe(OLD.email);
    expect([await openedBy(OLD.password), await openedBy(NEW.password)]).toEqual([
      [true, false],
      [false, true],
    ]);
  });
});

test('a one-time password is mailed, works once, and not after five wrong guesses', async () => {
  const { ask } = await testGuest(server);
  // Starts a new transaction and reads its code from the mail. `type` stays bound to that
  // transaction, so guesses for one do not count for another.
  const start = async () => {
    const { otpAuthTransaction } = (await ask(Endpoints.SEND_OTP_EMAIL_REQUEST, {})).body[0] as {
      otpAuthTransaction: { transactionId: string };
    };
    const { code } = await lastMail();
    const type = async (otpValue: string) =>
      (await ask(Endpoints.AUTHENTICATE_OTP, { otpTransactionId: otpAuthTransaction.transactionId, otpValue })).body[0]
        .success;
    return { code, type };
  };
  const { code, type } = await start();
  // The awaits run in order: a wrong guess does not spend the code, the right one works, and the
  // same one again is refused.
  expect([await type('0'), await type(code), await type(code)]).toEqual([false, true, false]);
  const second = await start();
  for (let guess = 0; guess < 5; guess += 1) await second.type('0');
  // Even the right code is refused now, since the five wrong guesses have closed the transaction.
  expect(await second.type(second.code)).toBe(false);
});
