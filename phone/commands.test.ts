/*
 * Hands the app three server commands, a popup and two tutorials, and works through each as a
 * player would. Every command carries a trigger with an id of its own, and the request log must
 * show these ids once each, in the order the commands were finished. The popup's button also has
 * to change the player's setting on the server.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import type { ActionCommand } from '#/shared/actionCommandTypes';
import { notifications } from './support/kits';
import { enterAsGuest, press, whenGone } from './support/openApp';

/**
 * The `executionId` comes back as the last part of the path `triggers/notify/…`, which is how the
 * end of the test tells the answers apart.
 */
const trigger = (executionId: string) => ({
  actionType: 'NOTIFY_TRIGGER_PROCESSED_REQUEST',
  triggerExecution: { executionId },
});

test("a phone draws the server's popup and both tutorials, and answers each once", async () => {
  const app = await enterAsGuest();
  const { handleActionsCommands } = await import('#/services/http/handleActionsCommands');
  const { setOnboardingHighlightedPosition } = await import('#/state/onboarding');
  const { store } = await import('#/state/store');
  // The action type serves as the uuid. That keeps the ids distinct only because each type is sent
  // once.
  const send = (command: Omit<ActionCommand, 'uuid'>) =>
    act(() => handleActionsCommands([{ uuid: command.actionType, ...command }]));

  // Forgets calls made during the start, so the single call expected later belongs to the popup's
  // button.
  notifications.requestPermission.mockClear();
  notifications.forbid();
  const onClickAction = { actionType: 'TOGGLE_ALLOW_NOTIFICATIONS_REQUEST', allowNotifications: true };
  await send({
    actionType: 'DISPLAY_MODAL',
    modal: {
      modalType: 'ALLOW_NOTIFICATIONS',
      assetsPackageId: 'allow-notifications',
      onDisplayAction: trigger('popup'),
      buttons: [{ buttonType: 'ACCEPT', label: 'YES!', onClickAction }],
    },
  });
  await press(screen.findByText('YES!'));
  await whenGone('modal-container-view');
  expect(notifications.requestPermission).toHaveBeenCalledTimes(1);

  await send({ actionType: 'DISPLAY_GAME_TUTORIAL', gameTutorial: { gameId: '1', onSkipAction: trigger('game') } });
  await waitFor(() => expect(store.getState().currentOnboarding.ftueStep).toBe(1));
  // There is no layout in this test, so the tile cannot measure its position.
  const circle = { x: 590, y: 144, width: 152, height: 152, isCircle: true };
  act(() => void store.dispatch(setOnboardingHighlightedPosition(circle, { message: 'Spin!', position: 'left' })));
  await screen.findByText('Spin!');
  await press(screen.getByTestId('ftue-skip-button'));

  await send({ actionType: 'DISPLAY_MISSIONS_TUTORIAL', missionsTutorial: { onSkipAction: trigger('missions') } });
  await screen.findByTestId('missions-tutorial-step-0');
  await press(screen.getByLabelText(/^Missions/));
  // Step 0 was left by pressing Missions, so the presses go on from step 2. Each waits for its
  // step to be drawn.
  for (const step of [2, 4, 5, 6]) await press(screen.findByTestId(`missions-tutorial-step-${step}`));
  await press(screen.getByTestId('missions-tutorial-skip-button'));

  await waitFor(async () => {
    const paths = (await app.operate<{ path: string }[]>('GET', 'requests')).map(({ path }) => path);
    // Paths that do not match give an empty list, which `flatMap` removes. Comparing the whole
    // list also catches a repeated answer: it would make four entries instead of three.
    const answers = paths.flatMap((path) => /triggers\/notify\/(\w+)/.exec(path)?.[1] ?? []);
    expect(answers).toEqual(['popup', 'game', 'missions']);
  });
  expect(await app.operate('GET', `players/${app.playerId}`)).toMatchObject({ allowNotifications: true });
  await waitFor(() => expect(app.isIdle()).toBe(true));
  expect(app.complaints()).toEqual([]);
});
