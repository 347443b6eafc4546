/*
 * Checks slices against real records, one for each outcome: borders scaled by a factor, borders
 * tied to the element's height, and no slicing.
 */
import { modalBackingNineSlice, roundedRectNineSlice, roundedRectWideNineSlice } from './nineSliceRecords';
import { slices } from './slices';

test('borders keep their size, and leave something to stretch where they overlap', () => {
  // The side borders shrink from 40 to 19.5, then 0.5 * 2 leaves them at 19.5; the top is 40 * 0.5
  // = 20.
  const { cuts, borders } = slices(modalBackingNineSlice, 0.5, 2)!;
  expect(borders).toEqual({ top: 20, bottom: 20, left: 19.5, right: 19.5 });
  expect(cuts.left + cuts.right).toBeCloseTo(39 / 40);
  expect(cuts.top).toBeCloseTo(40 / 96);
});

test('a button face that is all border from top to bottom is as high as its element', () => {
  const { borders, isSizedByHeight } = slices(roundedRectNineSlice, 1, 1)!;
  expect(isSizedByHeight).toBe(true);
  expect(borders.left).toBeCloseTo(28 / 38);
  expect(borders.top + borders.bottom).toBeCloseTo(37 / 38);
});

test('a picture without borders is scaled as a whole', () => {
  expect(slices(roundedRectWideNineSlice, 1, 1)).toBeUndefined();
});
