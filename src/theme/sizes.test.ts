/*
 * Checks lengths, font sizes, font families and picture offsets on simulated devices and editions.
 * Each module is required inside the function handed to `loadOn`, not imported at the top, because
 * values worked out at load time would otherwise belong to another device.
 */
import { loadOn } from '#/platform/device/loadOn';

type Device = Parameters<typeof loadOn>[0];
/**
 * The longer side equals the reference length, so font sizes keep their value apart from rounding.
 */
const PHONE: Device = { device: 'ios-phone', width: 680, height: 340 };
/**
 * Twice the reference length, so the scale is exactly 2.
 */
const TABLET: Device = { device: 'ios-tablet', width: 1360, height: 1020 };

test('sizes grow with the longer side and are whole', () => {
  const sizes = (device: Device) =>
    loadOn(device, () => {
      const { responsiveFontSize, wp, hp } = require('./responsiveSize') as typeof import('./responsiveSize');
      return [responsiveFontSize(13.5), responsiveFontSize(20), wp(100), wp(-2), hp(50)];
    });
  // Only font sizes are rounded: 13.5 becomes 14, while -2 percent of 680 stays -13.6.
  expect(sizes(PHONE)).toEqual([14, 20, 680, -13.6, 170]);
  // Rounding comes after scaling: 13.5 doubled is 27, not 28 as from a rounded 14.
  expect(sizes(TABLET)).toEqual([27, 40, 1360, -27.2, 510]);
});

test('letters get smaller where a text is long', () => {
  const calculators = () => require('./FontSizeCalculators') as typeof import('./FontSizeCalculators');
  const onPhone = loadOn(PHONE, calculators);
  const sizesOf = (name: keyof typeof onPhone, lengths: (number | undefined)[]) =>
    lengths.map((length) => onPhone[name](length === undefined ? undefined : 'x'.repeat(length)).fontSize);

  // The lengths lie on both sides of each step. A missing text counts differently per function: as
  // the longest here and in the level bar, as the shortest for the wheel button and the tooltip
  // header, and as a middle one in the tutorial.
  expect(sizesOf('termsModalHeaderfontSizeCalc', [19, 20, 29, 30, undefined])).toEqual([19, 17, 17, 14, 14]);
  expect(sizesOf('levelBarTitleFontSizeCalc', [21, 22, undefined])).toEqual([14, 11, 11]);
  expect(sizesOf('dailyWheelCollectButtonFontSizeCalc', [8, 9, undefined])).toEqual([14, 12, 14]);
  expect(sizesOf('tutorialTooltipFontSizeCalc', [39, 40, 50, 51, undefined])).toEqual([12, 11, 11, 9, 11]);
  expect(sizesOf('corvastTutorialTooltipFontSizeCalc', [39, 40, 50, 51])).toEqual([11, 10, 10, 8]);
  expect(sizesOf('FTUEtooltipHeaderFontSizeCalc', [20, 21, 28, 29, undefined])).toEqual([14, 12, 12, 11, 14]);
  // The phone has 12 for a short text, and doubling would give 24, so the tablet has a step of its
  // own.
  expect(loadOn(TABLET, calculators).tutorialTooltipFontSizeCalc('short').fontSize).toBe(22);
});

// Covers the fallbacks too: a word such as "bold" gives the regular font, and an italic without a
// weight has another family name than an italic of 400.
test.each([
  ['kez', [600], 'OpenSans-SemiBold'],
  ['kez', ['700', true], 'OpenSans-BoldItalic'],
  ['kez', [400, true], 'OpenSans-Italic'],
  ['kez', [undefined, true], 'OpenSans-RegularItalic'],
  ['kez', ['bold'], 'OpenSans-Regular'],
  ['dmu', ['700', true], 'Campton-700-italic'],
  ['dmu', [''], 'Campton-400'],
  ['plix', [], 'Campton-Regular'],
] as const)('%s writes %j in %s, and has that file', (edition, [weight, italic], family) => {
  const load = () => require('./customFontHelper') as typeof import('./customFontHelper');
  expect(loadOn({ edition }, load).customFontHelper(weight, italic)).toEqual({ fontFamily: family });
  // The fonts of kez lie in the common folder, those of the others in their own.
  const folder = edition === 'kez' ? 'common' : edition;
  const { fonts } = jest.requireActual<{ fonts: object }>(`../shared/assets/${folder}/fonts`);
  expect(fonts).toHaveProperty([family]);
});

test.each([
  // The screen height, then the offset in percent of it for kez, corvast, dmu, plix and vo.
  [400, 24.5, 24, 23.5, 23.7, 25],
  [401, 24.5, 24.5, 23, 23.7, 24],
  [751, 23.5, 24.5, 22, 24.2, 24],
  [1001, 23, 25, 21.5, 24.7, 23],
])('the welcome bonus stands on its picture at height %i', (height, ...expected) => {
  const places = loadOn({ height }, () => require('./editionPositions') as typeof import('./editionPositions'));
  const found = [
    places.getKezWelcomeBonusTextBottom(),
    places.getCorvastWelcomeBonusTextBottom(),
    places.getDmuWelcomeBonusTextBottom(),
    places.getPlixWelcomeBonusTextBottom(),
    places.getVoWelcomeBonusTextBottom(),
  ];
  // Turns the offset back into a percentage with one decimal: 98 at a height of 400 gives 24.5.
  expect(found.map((bottom) => Math.round((bottom * 1000) / height) / 10)).toEqual(expected);
});
