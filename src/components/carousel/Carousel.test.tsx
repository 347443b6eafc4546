/*
 * Checks on fake timers in which order slides come to rest: `open` draws three empty slides, and
 * `onSettle` collects their indexes in `settled`.
 */
import { act, render } from '@testing-library/react';
import { createRef } from 'react';
import { Carousel, type CarouselHandle } from './Carousel';

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

const open = (loops: boolean) => {
  const settled: number[] = [];
  const ref = createRef<CarouselHandle>();
  const rules = { slideWidth: 100, autoPlayMs: 4000, loops, onSettle: (index: number) => settled.push(index) };
  return { settled, ref, ...render(<Carousel ref={ref} slides={[null, null, null]} {...rules} />) };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Each turn takes 4000 ms of rest and 350 ms of scrolling, so 18 s hold four, the last settling at
// about 17,400 ms.
test.each([
  [false, [1, 2]],
  [true, [1, 2, 0, 1]],
])('with loops %s it plays %j', (loops, expected) => {
  const { settled } = open(loops);
  wait(18_000);
  expect(settled).toEqual(expected);
});

test('a chosen slide stands its whole time, and nothing settles after the end', () => {
  const { settled, ref, unmount } = open(true);
  wait(3000);
  // Cancels the turn due at 4000 ms; the next is due at about 7350 ms.
  act(() => ref.current?.snapToItem(2));
  wait(3000);
  expect(settled).toEqual([2]);
  unmount();
  wait(20_000);
  expect(settled).toEqual([2]);
});
