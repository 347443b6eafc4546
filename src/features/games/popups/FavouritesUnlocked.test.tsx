/*
 * Opens the popup in a test app and presses its X twice, first by key and then by click, to prove
 * that only the first press counts.
 */
import { fireEvent, screen } from '@testing-library/react';
import { openTestPopups } from '#/app/modals/openTestPopups';
import { Routes } from '#/shared/routes';
import { FAVOURITE_ONBOARDING_STEPS } from '#/state/onboarding';

test('the back key presses its own X, and a press while it slides out starts the onboarding no second time', async () => {
  const app = await openTestPopups();
  await app.open(Routes.FavouritesUnlocked);
  const close = await screen.findByRole('button', { name: 'Close' });
  fireEvent.keyDown(document.body, { key: 'Escape' });
  // Follows the key with no `await` between, so the second press comes before `whenGone` has
  // waited for the popup to leave.
  fireEvent.click(close);
  await app.whenGone();
  expect(app.events).toEqual([
    { type: 'TUTORIAL_STARTED', payload: { id: 'favourites' } },
    { type: 'TUTORIAL_STEP_COMPLETE', payload: { id: 'favourites', step: 1 } },
  ]);
  expect(app.store.getState().currentOnboarding.currentStep).toBe(FAVOURITE_ONBOARDING_STEPS.FINISH);
  await app.close();
});
