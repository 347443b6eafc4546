/*
 * Journeys of a player whose app starts with records from an earlier installation: a credential
 * that survived a reinstall, or the entries of an older app. Init scripts plant these in
 * `localStorage` before the page's own scripts run, so the app finds them at its first start.
 * Success means that the same player goes on, which is checked by the id sent to the outside
 * services or by the server's list of players.
 */
import { Endpoints } from '#/shared/endpoints';
import { TestIds } from '#/shared/testIds';
import { expect, test } from './guest';
import { press } from './steps';

type Event = { name: string; payload: { id?: string } };

test('after a reinstall on an iPhone the outside services learn who plays', async ({ page, guest }) => {
  await page.addInitScript(
    ({ playerId, sessionId }) => {
      // The keychain has outlived the app; the plain record with the player's id has not.
      localStorage.removeItem('persist:playerInfo');
      localStorage.setItem(
        'secret:credentialObject',
        JSON.stringify({ userToken: sessionId, playerId, loginMethod: 'guest' }),
      );
    },
    { playerId: guest.playerId, sessionId: guest.sessionId },
  );
  await page.goto('/?device=ios-phone');
  const users = async () =>
    ((await guest.operate('events', undefined, 'GET')) as Event[])
      .filter(({ name }) => name === 'setUserId')
      .map(({ payload }) => payload.id);
  // The full list is compared: the id must be reported once, with no other before or after it.
  await expect.poll(users).toEqual([guest.playerId]);
});

for (const system of ['ios', 'android'])
  test(`the older app's guest goes on after an update on ${system}, also if a button is pressed too early`, async ({
    page,
    request,
  }) => {
    // The older guest is created by a plain request, without the app, so that the server knows the
    // token planted below.
    const reply = await request.post(Endpoints.GUEST_LOGIN);
    const { playerId, restartToken } = (await reply.json()) as { playerId: string; restartToken: string };
    // The two systems store the same pair under different names: a user name with a password on
    // iOS, two preference keys on Android.
    const left =
      system === 'ios'
        ? { username: playerId, password: restartToken }
        : { PREF_USER_ID: playerId, PREF_USER_ACCESS_TOKEN: restartToken };
    await page.addInitScript((entry) => localStorage.setItem('olderApp:older', JSON.stringify(entry)), left);
    // The real settings script is fetched and one statement is appended. It points both storage
    // keys at `older`, the name under which the entry was planted.
    await page.route('/page-settings.js', async (route) => {
      const response = await route.fetch();
      const keys = "{ KEYCHAIN_SERVICE_KEY: 'older', SHARED_PREFERENCES_KEY: 'older' }";
      const body = `${await response.text()}Object.assign(pageSettings.buildConfig, ${keys});`;
      await route.fulfill({ response, body });
    });
    // Holds the version request back until `answer` is called. The promise runs its callback at
    // once, so `answer` is already the real resolver when the route is set up.
    let answer = () => {};
    const isAnswered = new Promise<void>((resolve) => (answer = resolve));
    await page.route(`**${Endpoints.VERSION_CONTROL}*`, async (route) => {
      await isAnswered;
      await route.continue();
    });
    // Only a new guest is asked to accept them.
    await page.addLocatorHandler(page.getByTestId(TestIds.TERMS_MODAL_CHECKBOX), async (box) => {
      await box.click();
      await press(page.getByTestId(TestIds.TERMS_MODAL_BUTTON));
      await page.getByRole('main').waitFor();
    });

    await page.goto(`/?device=${system}-phone`);
    await press(page.getByText('Allow', { exact: true }));
    // Forced, because a spinner covers the button.
    await page.getByTestId(TestIds.LOGIN_GUEST_BUTTON).click({ force: true });
    // The button has been pressed by now. Three more seconds without a version reply give a login
    // that starts too early the time to show itself.
    setTimeout(answer, 3000);
    await expect(page.getByRole('main')).toBeVisible();
    const players = (await (await request.get('/console/api/players')).json()) as { id: string }[];
    // A second id would mean that the early press had signed in a new guest instead of going on
    // with the old one.
    expect(players.map(({ id }) => id)).toEqual([playerId]);
  });
