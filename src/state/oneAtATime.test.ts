/*
 * Checks the lock of `oneAtATime` and the lifetime of `perPlayer` values against the real store.
 * Tasks are held open by hand, so a test decides when a run ends and what is called before that.
 */
import { makeStore } from '#/app/store/store';
import { oneAtATime } from './oneAtATime';
import { perPlayer } from './perPlayer';
import { setPlayerId } from './playerInfo';
import { clearToken, setToken } from './session';
import { store } from './store';

/** A task whose calls the test resolves by hand. */
const heldTask = () => {
  const calls: { id: string; end: (result: unknown) => void }[] = [];
  // `end` is the promise's own resolve function, so handing it a rejected promise makes the task
  // fail.
  const task = (id: string) => new Promise((end) => void calls.push({ id, end }));
  return { task, calls, ids: () => calls.map(({ id }) => id) };
};
/**
 * A timer fires after the pending promise callbacks, so a follow-up run has started or a lock is
 * released by then.
 */
const turn = () => new Promise((resolve) => setTimeout(resolve));

// Player and token are set before a test starts its task, so these dispatches cannot release a
// lock under test.
beforeEach(() => {
  makeStore();
  store.dispatch(setPlayerId('1'));
  store.dispatch(setToken('first'));
});

test('who asks meanwhile shares the outcome, a failure too; other keys do not wait', async () => {
  const { task, calls, ids } = heldTask();
  const claim = oneAtATime(task, { key: (id) => id });
  // The third promise is not needed: the run for 'b' just stays open to the end.
  const [first, second] = [claim('a'), claim('a'), claim('b')];
  expect(ids()).toEqual(['a', 'b']);
  calls[0]!.end(Promise.reject(new Error('No.')));
  await expect(Promise.allSettled([first, second])).resolves.toMatchObject([
    { status: 'rejected' },
    { status: 'rejected' },
  ]);
  expect([claim.isRunning('a'), claim.isRunning('b'), claim.isRunning()]).toEqual([false, true, true]);
});

test('a task that calls itself in its first line runs once', async () => {
  let runs = 0;
  const once = oneAtATime(async () => {
    runs += 1;
    // The inner call gets the promise of the outer run. Awaiting it would hang, as that promise
    // waits for this very task.
    void once();
  });
  await once();
  expect(runs).toBe(1);
});

test('runsAgain: many calls during a run make one more, with the last arguments', async () => {
  const { task, calls, ids } = heldTask();
  const refresh = oneAtATime(task, { runsAgain: true });
  const [result] = [refresh('a'), refresh('b'), refresh('c')];
  calls[0]!.end('old');
  await turn();
  // This is the run for 'c', which replaced 'b' as the latest arguments. The first caller gets its
  // result as well.
  calls[1]!.end('new');
  expect([await result, ids()]).toEqual(['new', ['a', 'c']]);
});

test("the next player is neither locked out nor unlocked by the last one's run", async () => {
  const { task, calls } = heldTask();
  const claim = oneAtATime(task);
  void claim('a');
  store.dispatch(clearToken());
  void claim('b');
  // Ends the previous player's run, which may remove only its own lock: the one for 'b' must still
  // be held.
  calls[0]!.end(true);
  await turn();
  expect([calls.length, claim.isRunning()]).toEqual([2, true]);
});

test.each([
  ['a session restart', [setToken('second')], false],
  ['a sign-out and a return', [clearToken(), setPlayerId('1'), setToken('second')], true],
  ["another player's session", [setPlayerId('2')], true],
])('state of a player after %s', (_what, actions, isGone) => {
  const cleanUp = jest.fn();
  const drafts = perPlayer((): string[] => [], cleanUp);
  drafts().push('Hello');
  for (const action of actions) store.dispatch(action);
  // One clean-up with the old value, even after three actions: the return ends a visit in which no
  // draft was made.
  expect([drafts(), cleanUp.mock.calls]).toEqual(isGone ? [[], [[['Hello']]]] : [['Hello'], []]);
});
