/*
 * Mounts a tile that draws nothing, starts the tutorial in the store, then calls the press
 * function that the hook has put there along with the highlight's position.
 */
import { act, render, waitFor } from '@testing-library/react';
import { memo, useImperativeHandle } from 'react';
import type { View } from 'react-native';
import { Provider } from 'react-redux';
import { openTestClient } from '#/services/http/testClient';
import { textsApi } from '#/services/texts/textsApi';
import { setFtueGameId, setOnboardingFtueStep } from '#/state/onboarding';
import { useTutorialHighlight } from './useTutorialHighlight';

/**
 * Answers at once with x 1, y 2, width 3 and height 4. The middle is then 1 + 3 / 2 = 2.5, which
 * counts as in sight.
 */
const measurable: Pick<View, 'measureInWindow'> = { measureInWindow: (take) => take(1, 2, 3, 4) };

/**
 * Memoised and without props, so only the hook's own store subscription can make it notice that
 * the tutorial has begun.
 */
const Tile = memo(() => {
  const { tile } = useTutorialHighlight('7', 'icon.png', (onTurn) => onTurn());
  useImperativeHandle(tile, () => measurable as unknown as View);
  return null;
});

test('a press on the highlight moves the tutorial on, also when the tile was drawn before it began', async () => {
  const { store, events, close } = await openTestClient(textsApi);
  render(
    <Provider store={store}>
      <Tile />
    </Provider>,
  );
  act(() => {
    // A number, while the tile's id is the text '7': the hook has to match the two as strings.
    store.dispatch(setFtueGameId(7));
    store.dispatch(setOnboardingFtueStep(1));
  });
  await waitFor(() => expect(store.getState().currentOnboarding.position).not.toBeNull());
  act(store.getState().currentOnboarding.position?.func as () => void);
  expect(store.getState().currentOnboarding.ftueStep).toBe(2);
  expect(events).toMatchObject([{ payload: { widget: 'TUTORIAL_NEXT_STEP', context_tutorial_step: 1 } }]);
  await close();
});
