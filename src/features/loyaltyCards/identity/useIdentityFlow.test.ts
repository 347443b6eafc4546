/*
 * Runs the identity hook on a test screen, once for each kind of answer the server can be told to
 * give. Every run submits the personal details twice and then checks the step, the alert, the open
 * popup and the number of duplicate checks sent.
 */
import { act, waitFor } from '@testing-library/react';
import { openTestScreen } from '#/app/navigation/testScreen';
import { forgetPlayer } from '#/features/accounts/public';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { setFormInfo } from '#/state/interface';
import { useIdentityFlow } from './useIdentityFlow';

/**
 * The address needs components, otherwise submit would switch to manual entry and send nothing.
 */
const ENTRIES = {
  firstName: 'Ada',
  lastName: 'King',
  dateOfBirth: '1990-05-03',
  address: { components: [{ street1: 'Mill' }] },
};

// Columns: the server's answer, the expected step, the type of the alert and the popup that should
// be open at the end.
test.each([
  ['pass', 2, 'success', Routes.UpgradeAccountFlow],
  ['documents', 1, 'error', Routes.UpgradeAccountFlow],
  ['retry', 0, 'error', Routes.UpgradeAccountFlow],
  ['member', 0, 'warning', Routes.UpgradeAccountFlow],
  ['fail', 0, 'error', Routes.KYCLockout],
])('a double press asks once, and "%s" leads to step %i', async (identityAnswer, step, type, popup) => {
  const app = await openTestScreen(useIdentityFlow);
  const { playerId } = await app.signIn();
  await app.operate('PATCH', `players/${playerId}`, { identityAnswer });
  act(() => {
    // The popup has to count as open, because showLockout does nothing otherwise and the "fail"
    // row would never see the lock-out.
    queryParamProxy.setQueryParams({ m: Routes.UpgradeAccountFlow });
    for (const [key, value] of Object.entries(ENTRIES))
      app.store.dispatch(setFormInfo({ key, value, validated: true }));
    app.hook.current.submit();
    // Comes in the same tick as the first press, before an answer can arrive or the button could
    // be redrawn as disabled.
    app.hook.current.submit();
  });
  await waitFor(() => expect(app.hook.current).toMatchObject({ step, alert: { type } }), { timeout: 10_000 });
  expect(queryParamProxy.findParam('m')).toBe(popup);
  expect(await app.sent(Endpoints.DE_DUPE_CHECK)).toHaveLength(1);
  act(forgetPlayer);
  await app.close();
});
