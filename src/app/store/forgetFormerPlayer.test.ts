import { missionsApi } from '#/features/missions/public';
import { textsApi, textsArgument } from '#/services/texts/textsApi';
import { setPlayerId } from '#/state/playerInfo';
import { clearToken } from '#/state/session';
import { forgetFormerPlayer } from './forgetFormerPlayer';
import { makeStore } from './store';

test('replies to one player are gone when another signs in, and stay for the same one', async () => {
  const store = makeStore();
  const stop = forgetFormerPlayer();
  store.dispatch(setPlayerId('1'));
  const question = { playerId: '1', requestAssetsData: false };
  await store.dispatch(missionsApi.util.upsertQueryData('getMissions', question, {} as never) as never);
  await store.dispatch(textsApi.util.upsertQueryData('getTexts', textsArgument, { OK: 'Yes' }));
  const known = () => ({
    missions: missionsApi.endpoints.getMissions.select(question)(store.getState() as never).isSuccess,
    texts: textsApi.endpoints.getTexts.select(textsArgument)(store.getState()).isSuccess,
  });

  store.dispatch(clearToken());
  store.dispatch(setPlayerId('1'));
  expect(known()).toEqual({ missions: true, texts: true });

  store.dispatch(clearToken());
  store.dispatch(setPlayerId('2'));
  expect(known()).toEqual({ missions: false, texts: true });
  stop();
});
