/*
 * Runs `expireSessionHandler` in a test app with a signed-in guest and checks what remains. The
 * state is first filled with leftovers of that player, so that the empty values expected
 * afterwards show a reset and not just the initial state.
 */
import { act } from '@testing-library/react';
import { openTestScreen } from '#/app/navigation/testScreen';
import { Routes } from '#/shared/routes';
import { setActionCommand } from '#/state/actionCommands';
import { setIsDiveInitialized } from '#/state/load';
import { setCasinoId } from '#/state/playerInfo';
import { setAuthCallbackPurchaseData } from '#/state/purchases';
import { setLastLoginInfo } from '#/state/session';
import { expireSessionHandler } from './expireSessionHandler';

test('an ended session leaves nothing for the next player, but the way back for this one', async () => {
  const app = await openTestScreen(() => null, Routes.Lobby);
  const { restartToken } = await app.signIn();
  // The restart token moves from `restart` into the guest's record, where `resumeSession` reads it
  // as `userRestartToken`.
  const guest = { loginMethod: 'guest', userRestartToken: restartToken, logout: true };
  await act(async () => {
    const command = { uuid: '1', actionType: 'DISPLAY_MODAL' };
    for (const action of [
      setLastLoginInfo({ loginMethod: 'guest' }),
      setActionCommand({ actions: [command] }),
      setIsDiveInitialized(true),
      setCasinoId('CARD-42'),
      setAuthCallbackPurchaseData({ purchaseType: 'currency', sku: 'coins.1', name: 'Coins' }),
    ])
      app.store.dispatch(action);
    // Awaited inside `act`, so that the updates it causes are applied before the checks.
    await expireSessionHandler();
  });
  expect(app.route()?.name).toBe(Routes.Start);
  // `toMatchObject` compares only the fields listed here.
  expect(app.store.getState()).toMatchObject({
    token: { token: '', lastLoginInfo: guest },
    restart: { token: '' },
    playerInfo: { playerId: null, casinoId: '' },
    actionCommands: { actions: [] },
    load: { isDiveInitialized: false },
    callbackIntent: { auth: '', purchaseData: null },
  });
  await app.close();
});
