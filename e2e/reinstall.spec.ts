import { expect, test } from './guest';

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
  await expect.poll(users).toEqual([guest.playerId]);
});
