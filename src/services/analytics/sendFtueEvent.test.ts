/*
 * Replaces `MetricsFacade.sendEvent` with a collector and compares the full list of payloads, so
 * their order counts too.
 */
import { MetricsFacade } from './metricsFacade';
import { sendFtueEvent } from './sendFtueEvent';

test('analytics hear of each step on the screen where it is taken', () => {
  const events: unknown[] = [];
  MetricsFacade.sendEvent = (_type, payload) => void events.push(payload);
  sendFtueEvent('START_GAME_TUTORIAL');
  // A displayed step is reported on the lobby whatever its number.
  sendFtueEvent('DISPLAY_GAME_TUTORIAL_STEP', { step: 2 });
  sendFtueEvent('GAME_TUTORIAL_NEXT_STEP', { step: 1 });
  // The same press as before, one step later, moves to the main screen: the boundary lies between
  // 1 and 2.
  sendFtueEvent('GAME_TUTORIAL_NEXT_STEP', { step: 2 });
  sendFtueEvent('GAME_TUTORIAL_COMPLETE', { step: 4, isFtueFlow: true });
  const step = (context_tutorial_step: number) => ({ domain: 'GAME_TUTORIAL', context_tutorial_step });
  const widget = 'TUTORIAL_NEXT_STEP';
  expect(events).toEqual([
    { domain: 'GAME_TUTORIAL', screen: 'LOBBY', action: 'DISPLAY' },
    { ...step(2), screen: 'LOBBY', action: 'DISPLAY' },
    { ...step(1), screen: 'LOBBY', action: 'PRESS', widget },
    { ...step(2), screen: 'MAIN', action: 'PRESS', widget },
    { ...step(4), screen: 'MAIN', action: 'PRESS', isFtueFlow: true },
  ]);
});
