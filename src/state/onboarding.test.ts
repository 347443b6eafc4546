/*
 * Checks the three onboarding reducers through `stateAfter`: the limit on remembered players, the
 * highlight that goes with a step, and the tutorial's hold on the lobby. Each test starts from the
 * initial state or from one given to it.
 */
import {
  clearOnboarding,
  onboardingSeen,
  setActiveTutorial,
  setOnboardingFtueStep,
  setOnboardingHighlightedPosition,
  setTutorialStep,
} from './onboarding';
import { stateAfter } from './stateAfter';

/**
 * Everyone has already seen one onboarding, so the test can tell an extended list from a new one.
 */
const players = (ids: number[]) => Object.fromEntries(ids.map((id) => [id, ['dailySpin']]));
/**
 * The 100 is there for the comparison: as text '100' sorts before '9', as a number it is the
 * largest.
 */
const ten = [9, 10, 11, 12, 13, 14, 15, 16, 17, 100];

test.each([
  ['a new player takes the place of the smallest id', ten, '50', [...ten.slice(1), 50]],
  ['a known one too', ten, '12', ten.slice(1)],
  ['the smallest id keeps its own place', ten, '9', ten],
  ['with fewer players nobody goes', ten.slice(1), '50', [...ten.slice(1), 50]],
])('ten players are remembered: %s', (_rule, known, playerId, expected) => {
  const ftue = { vipRoom: true, onboardingsSeen: players(known), onboardingsUnlockLevels: {} };
  const { onboardingsSeen } = stateAfter([onboardingSeen({ playerId, onboarding: 'favourites' })], { ftue }).ftue;
  expect(
    Object.keys(onboardingsSeen)
      .map(Number)
      .sort((a, b) => a - b),
  ).toEqual(expected.sort((a, b) => a - b));
  // A known player's list grows; a new one starts with this entry alone. For '9' this proves that
  // the list survives its own removal.
  expect(onboardingsSeen[playerId]).toEqual([...(players(known)[playerId] ?? []), 'favourites']);
});

test('the next step of the game tutorial takes the highlight away', () => {
  const position = { x: 1, y: 2, width: 3, height: 4 };
  const highlighted = stateAfter([setOnboardingHighlightedPosition(position, { message: 'Play' })]);
  expect(highlighted.currentOnboarding).toMatchObject({ position, tooltip: { message: 'Play' } });
  const next = stateAfter([setOnboardingFtueStep(2)], highlighted);
  expect(next.currentOnboarding).toMatchObject({ position: null, tooltip: { message: null }, ftueStep: 2 });
  expect(stateAfter([clearOnboarding()], next)).toEqual(stateAfter([]));
});

// Step 0 blocks and a later step does not. Without `blockLobby`, or with null, `activeTutorial`
// decides; an explicit false wins over it.
test.each([
  [setTutorialStep(0), true],
  [setTutorialStep(2), false],
  [setActiveTutorial({ activeTutorial: true, tutorialName: 'missions' }), true],
  [setActiveTutorial({ activeTutorial: true, tutorialName: 'missions', blockLobby: false }), false],
  [setActiveTutorial({ activeTutorial: false, tutorialName: null, blockLobby: null }), false],
])('%j blocks the lobby: %s', (action, isBlocked) => {
  expect(stateAfter([action]).tutorial.blockLobby).toBe(isBlocked);
});
