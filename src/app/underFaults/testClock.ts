import { act } from '@testing-library/react';

const STEP_MS = 200;
const PATIENCE_MS = 30_000;

/**
 * For tests: a fake clock that is paused while the back-end handles a request. Delays take no real time, and a busy
 * machine cannot change the order of events.
 */
export const startTestClock = () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });

  const reach = globalThis.fetch;
  let openRequests = 0;
  globalThis.fetch = (...request) => {
    openRequests += 1;
    return reach(...request).finally(() => (openRequests -= 1));
  };
  const answerRequests = async (): Promise<void> => {
    await new Promise((resolve) => setImmediate(resolve));
    if (openRequests > 0) await answerRequests();
  };

  const step = async () => {
    await act(answerRequests);
    await act(() => jest.advanceTimersByTimeAsync(STEP_MS));
  };

  return {
    async pass(ms: number) {
      for (let passed = 0; passed < ms; passed += STEP_MS) await step();
    },
    /** Advances the clock until `find` returns something. */
    async until<Found>(find: () => Found | false | null | undefined) {
      for (let passed = 0; passed < PATIENCE_MS; passed += STEP_MS) {
        const found = find();
        if (found) return found;
        await step();
      }
      throw new Error(`Waited in vain for ${String(find)}\nThe page says: ${document.body.textContent}`);
    },
  };
};
