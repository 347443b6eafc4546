/*
 * Checks how a style's weight becomes a font weight, which colours a heading's gradient gets in
 * three editions, and that a nested piece of text reacts to a press as a link.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { loadOn } from '#/platform/device/loadOn';
import { FontText } from './FontText';
import { RichText } from './RichText';
import { textFont } from './textFont';

// Covers a named weight, a numeric string that is parsed, and a missing weight, which has to stay
// undefined so that callers can apply their own default.
test.each([
  ['bold', 600],
  ['normal', 400],
  ['800', 800],
  [undefined, undefined],
] as const)('the weight %p means the letters of weight %p', (fontWeight, weight) => {
  expect(textFont([{ fontWeight }, { color: 'red' }])).toEqual({ weight, italic: false, look: { color: 'red' } });
});

test.each([
  ['dmu', ['#ffffff', '#ffffff'], ['#111111', '#222222']],
  ['plix', ['#ffffff', '#9F4ED1'], ['#111111', '#222222']],
  ['kez', ['#ffffff', '#ffffff'], ['#ffffff', '#ffffff']],
])('%s blends headings from and to its own colours', (edition, plain, given) => {
  // The edition is read while gradientStops loads, so the module is required inside `loadOn`; a
  // normal import at the top would fix one edition for all rows.
  const { gradientStops } = loadOn({ edition }, () => require('./gradientStops') as typeof import('./gradientStops'));
  const colors = (look: Parameters<typeof gradientStops>[0]) => gradientStops(look).map(({ color }) => color);
  expect(colors({})).toEqual(plain);
  expect(colors({ colorStop1: '#111111', colorStop2: '#222222' })).toEqual(given);
});

test('a piece of a text can be pressed', () => {
  const onPress = jest.fn();
  render(
    <RichText>
      See the <FontText onPress={onPress}>rules</FontText>
    </RichText>,
  );
  fireEvent.click(screen.getByRole('link', { name: 'rules' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
