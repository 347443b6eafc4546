/*
 * Runs the skip through the real button and store, and listens on the event bus for the requests
 * that result. The cases differ in where the tutorial's command is found: in the queue, only as
 * the last executed action, or nowhere. The last cases check when the button stays hidden.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { AppEventBus } from '#/shared/appEventBus';
import { setActionCommand, setLastActionExecuted } from '#/state/actionCommands';
import { setOnboardingFtueStep } from '#/state/onboarding';
import { SkipTutorialButton } from './SkipTutorialButton';
import { skipTutorialGame } from './skipTutorialGame';

let client: TestClient;
/**
 * One array serves all tests because `follow` holds on to it; it is emptied before each test
 * instead of being replaced.
 */
const requests: unknown[] = [];
const follow = (request: unknown) => requests.push(request);
beforeEach(async () => {
  client = await openTestClient();
  requests.length = 0;
  AppEventBus.on('ACTION_COMMANDS', follow);
});
afterEach(async () => {
  // Needs the same function reference as the subscription, or requests of later tests would be
  // recorded more than once.
  AppEventBus.off('ACTION_COMMANDS', follow);
  await client.close();
});

/**
 * The step is set before rendering, since the button renders nothing without one. Its absence
 * after the click shows that the skip cleared the step.
 */
const skipAt = (step: number) => {
  client.store.dispatch(setOnboardingFtueStep(step));
  render(
    <Provider store={client.store}>
      <SkipTutorialButton />
    </Provider>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Skip' }));
  expect(screen.queryByRole('button')).toBeNull();
};

test('a skip ends the tutorial and answers the command that began it', () => {
  const skip = { triggerExecution: { executionId: 'e7' }, payload: { skipped: true } };
  const tutorial = { payload: { featureGroup: 'FTUE' }, gameTutorial: { onSkipAction: skip } };
  client.store.dispatch(
    setActionCommand({ actions: [{ actionType: 'DISPLAY_GAME_TUTORIAL', uuid: '1', ...tutorial }] }),
  );
  skipAt(2);
  // The answer has to come before the clearing. Its data equals the skip action alone, because a
  // skip, unlike a completion, adds no `isFtueFlow` to it.
  expect(requests).toEqual([
    { actionType: 'NOTIFY_TRIGGER_PROCESSED_REQUEST', data: skip },
    {
      actionType: 'CLEAR_ACTION_COMMAND',
      data: { command: expect.objectContaining({ gameTutorial: expect.anything() }) },
    },
  ]);
  expect(client.events).toMatchObject([
    { type: 'UI_EVENT', payload: { widget: 'TUTORIAL_SKIP', context_tutorial_step: 2, isFtueFlow: true } },
  ]);
});

test('a tutorial whose command was cleared by a session restart is still answered, once', () => {
  const skip = { triggerExecution: { executionId: 'e7' } };
  const gameTutorial = { onSkipAction: skip };
  // Only the last executed action is set and the queue stays empty, so the command can be found
  // only through the fallback.
  client.store.dispatch(setLastActionExecuted({ actionType: 'DISPLAY_GAME_TUTORIAL', uuid: '1', gameTutorial }));
  skipAt(2);
  // The first skip has cleared the step, so this second one finds no command and adds no request.
  skipTutorialGame(2);
  expect(requests).toMatchObject([
    { actionType: 'NOTIFY_TRIGGER_PROCESSED_REQUEST', data: skip },
    { actionType: 'CLEAR_ACTION_COMMAND' },
  ]);
});

test('a skip that no command has asked about is not reported to the server', () => {
  skipAt(4);
  expect(requests).toEqual([]);
  expect(client.events).toMatchObject([{ payload: { isFtueFlow: false } }]);
});

// Null counts as the initial step, 0 is not past it, and 3 is the step at which the spin button is
// highlighted.
test.each([null, 0, 3])('there is no button at step %s', (step) => {
  client.store.dispatch(setOnboardingFtueStep(step));
  render(
    <Provider store={client.store}>
      <SkipTutorialButton />
    </Provider>,
  );
  expect(screen.queryByRole('button')).toBeNull();
});
