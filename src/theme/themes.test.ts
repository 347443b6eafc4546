/*
 * Checks that merging changes into the base theme is precise and leaves the base untouched, then
 * that each edition yields a complete theme.
 */
import { loadOn } from '#/platform/device/loadOn';
import { EDITIONS } from '#/shared/editions';
import { baseTheme } from './baseTheme';
import { makeTheme } from './makeTheme';
import { themeOf } from './themes';

test('an edition changes single properties and shares the rest', () => {
  const before = JSON.stringify(baseTheme);
  const theme = makeTheme({
    BottomBar: { Divider: { width: 2 } },
    CoinsItem: { textStrokeColor: 'red' },
    SideMenu: { GradientMenu: { stops: [{ offset: 0, color: 'red' }] } },
  });
  expect(theme.BottomBar.Divider).toEqual({ ...baseTheme.BottomBar.Divider, width: 2 });
  // Identity, not equality: a style without changes is the base's own object.
  expect(theme.BottomBar.VipIcon).toBe(baseTheme.BottomBar.VipIcon);
  expect(theme.CoinsItem.textStrokeColor).toBe('red');
  // The list of stops is replaced whole, not merged with the base's entries.
  expect(theme.SideMenu.GradientMenu.stops).toHaveLength(1);
  expect(theme.Shop).toBe(baseTheme.Shop);
  expect(JSON.stringify(baseTheme)).toBe(before);
});

test.each(EDITIONS)('%s has every style of the base theme, with numbers for sizes', (edition) => {
  for (const [group, styles] of Object.entries(baseTheme)) {
    // The order counts as well. A misspelt style name in an edition would show up here as an extra
    // key at the end.
    expect(Object.keys(themeOf(edition)[group as keyof typeof baseTheme])).toEqual(Object.keys(styles));
  }
  // JSON writes NaN as null, which would hide a failed calculation, so it is swapped for a marker
  // first.
  expect(
    JSON.stringify(themeOf(edition), (_key, value: unknown) => (Number.isNaN(value) ? 'lost' : value)),
  ).not.toContain('"lost"');
});

test('an unknown edition stops the app with a sentence that says which ones there are', () => {
  const load = () => require('./ThemeContext') as typeof import('./ThemeContext');
  expect(() => loadOn({ edition: 'nowhere' }, load)).toThrow(
    'APPLICATION_TARGET is "nowhere"; it must be one of corvast, tolve, kez, dmu, plix, vo, quilborne.',
  );
});
