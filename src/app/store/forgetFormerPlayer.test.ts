/*
 * Fills the cache for one player, signs out and in again, and checks which replies survive.
 */
import { missionsApi } from '#/features/missions/public';
import { textsApi, textsArgument } from '#/services/texts/textsApi';
import { setPlayerId } from '#/state/playerInfo';
import { clearToken, setToken } from '#/state/session';
import { forgetFormerPlayer } from './forgetFormerPlayer';
import { makeStore } from './store';

test.each([
  ['another player signs in', '2'],
  ['the same one comes back', '1'],
])('replies to one player are gone when %s, and the texts stay', async (_who, next) => {
  const store = makeStore();
  const stop = forgetFormerPlayer();
  // The id goes first because the listener acts as soon as a token is present.
  const signIn = (playerId: string) => {
    store.dispatch(setPlayerId(playerId));
    store.dispatch(setToken(`the token of ${playerId}`));
  };
  // The same argument stores and looks up the reply, so the check stays on player 1's entry even
  // when player 2 signs in.
  const question = { playerId: '1', requestAssetsData: false };
  const known = () => ({
    missions: missionsApi.endpoints.getMissions.select(question)(store.getState() as never).isSuccess,
    texts: textsApi.endpoints.getTexts.select(textsArgument)(store.getState()).isSuccess,
  });

  signIn('1');
  await store.dispatch(missionsApi.util.upsertQueryData('getMissions', question, {} as never) as never);
  await store.dispatch(textsApi.util.upsertQueryData('getTexts', textsArgument, { OK: 'Yes' }));
  // A new token for the same player is no new visit, so nothing is cleared.
  store.dispatch(setToken('renewed'));
  expect(known()).toEqual({ missions: true, texts: true });

  store.dispatch(clearToken());
  signIn(next);
  expect(known()).toEqual({ missions: false, texts: true });
  stop();
});
