/*
 * Signs one player out and another in while the start data fail, and checks at each stage that
 * nothing of the first is shown.
 */
import { act } from '@testing-library/react';
import { clearUserData } from '#/features/accounts/public';
import { Endpoints } from '#/shared/endpoints';
import { openTestLobby } from './openTestLobby';

jest.mock('#/platform/sound/speaker', () => ({
  speaker: { context: () => undefined, whenAwake() {}, hasTimeForLongSounds: async () => {} },
}));
jest.mock('#/app/useFetchAhead', () => ({ useFetchAhead() {} }));
jest.setTimeout(120_000);

test('while the start data of the next player fail, nothing of the last one is shown', async () => {
  // The experience lifts this player above level 1, so a leftover level would be noticed.
  const app = await openTestLobby({ player: { xp: 50_000 } });
  const hasLobby = () => app.find('[aria-label^="Level "]') !== null;
  expect(hasLobby()).toBe(true);
  act(clearUserData);
  await app.pass(2000);

  // Two failures match the two rounds of the loop, and the second 'Try Again' succeeds.
  await app.operate('POST', 'faults', { path: Endpoints.INIT_APP, status: 500, times: 2 });
  // The rooms keep failing, so games in the list at the end could only be the last player's.
  await app.operate('POST', 'faults', { path: Endpoints.GET_GAME_ROOMS, status: 500, times: 9 });
  await app.signIn();
  for (let tries = 0; tries < 2; tries += 1) {
    await app.until(() => app.notice()?.includes('Something went wrong'));
    expect(hasLobby()).toBe(false);
    await app.press(() => app.button('Try Again'));
    expect(hasLobby()).toBe(false);
  }
  await app.until(hasLobby);
  expect(app.button('Level 1')).toBeDefined();
  await app.pass(1000);
  expect(app.shows('LEVEL-UP')).toBe(false);
  expect(app.store.getState().slotGames.gameList).toEqual([]);
  await app.close();
});
