/*
 * Checks the finished themes in three ways: side menu colours for each edition, single sizes on
 * chosen devices, and whether text stands out from its background. Colours are read from `themeOf`
 * as imported here, while the size table loads the themes afresh for each row, since sizes are
 * fixed at load. The contrast tests turn colours into channels with `channelsOf` and channels into
 * one number with `brightness`.
 */
import { loadOn } from '#/platform/device/loadOn';
import { EDITIONS, type Edition } from '#/shared/editions';
import { EDITIONS as pictures } from '../../tools/art/editions';
import { makeTheme } from './makeTheme';
import { themeOf } from './themes';

type Device = Parameters<typeof loadOn>[0]['device'];

/**
 * Follows a dotted path such as `Tier.CardImage.left` one key at a time. A missing last key gives
 * undefined, but a missing group before it makes the next read throw.
 */
const find = (theme: object, path: string) =>
  path.split('.').reduce<unknown>((found, key) => (found as Record<string, unknown>)[key], theme);

test.each([
  ['corvast', '#092870', '#0D3AA2'],
  ['tolve', '#092870', '#0D3AA2'],
  ['kez', '#2b004a', '#50008A'],
  ['plix', '#2b004a', '#50008A'],
  ['vo', '#003F57', '#006D95'],
  ['dmu', '#551621', '#902639'],
  ['quilborne', '#004068', '#005C9B'],
] as const)('%s has a side menu of %s with a light of %s', (edition, panel, light) => {
  // The light is the third gradient stop, the 50% one in `navyLook` and `dmu`. `kez` and `plix`
  // expect equal colours because neither sets `SideMenu`, so both show the base theme's.
  const { GradientContainer, GradientMenu } = themeOf(edition).SideMenu;
  expect([GradientContainer.backgroundColor, GradientMenu.stops[2]!.color]).toEqual([panel, light]);
});

/** At a width of 1000, `wp(1)` is 10; at 680, the reference length, `rf` does not scale. */
test.each<[Edition, Device, number, number, string, unknown]>([
  ['corvast', 'ios-tablet', 1000, 750, 'BottomBar.NotificationMail.top', 4],
  ['corvast', 'ios-tablet', 1000, 751, 'BottomBar.NotificationMail.top', 6],
  ['corvast', 'ios-tablet', 1000, 1000, 'BottomBar.NotificationMail.top', 6],
  ['corvast', 'ios-tablet', 1000, 1001, 'BottomBar.NotificationMail.top', -6],
  ['corvast', 'ios-tablet', 1000, 1001, 'BottomBar.NotificationWatchAndEarn.top', -15],
  ['corvast', 'android-phone', 640, 360, 'Tier.CardImage.left', -2],
  ['corvast', 'android-phone', 861, 400, 'VideoAds.CloseButton.fontSize', 19],
  ['corvast', 'android-phone', 680, 400, 'VideoAds.CloseButton.fontSize', 14],
  ['corvast', 'android-phone', 1000, 400, 'NavigationBar.FullBuyButton.marginTop', 0],
  ['tolve', 'android-phone', 1000, 400, 'NavigationBar.FullBuyButton.marginTop', 8],
  ['tolve', 'android-phone', 1000, 400, 'NavigationBar.TopBarImage.height', 65],
  ['tolve', 'ios-phone', 680, 400, 'VIPItem.ButtonTextStyle.fontSize', 12],
  ['tolve', 'ios-phone', 680, 400, 'VideoAds.CloseButton.fontSize', 16],
  ['kez', 'ios-phone', 680, 400, 'LinkAccountForm.HeaderContainer.height', 25],
  ['kez', 'android-phone', 680, 400, 'LinkAccountForm.HeaderContainer.height', 35],
  ['kez', 'ios-tablet', 680, 500, 'LinkAccountForm.HeaderContainer.height', 45],
  ['vo', 'ios-tablet', 1280, 800, 'NavigationBar.SplittedLeftButton.fontSize', 25],
  ['vo', 'ios-tablet', 1280, 801, 'NavigationBar.SplittedLeftButton.fontSize', 30],
  ['dmu', 'ios-tablet', 1360, 699, 'LimitedTimeOffer.Amount.fontSize', 52],
  ['dmu', 'ios-tablet', 1360, 700, 'LimitedTimeOffer.Amount.fontSize', 64],
  ['dmu', 'ios-phone', 680, 400, 'LimitedTimeOffer.Amount.fontSize', 20],
  ['plix', 'ios-tablet', 1000, 1001, 'DailySpin.StreakColumnContainerNoLoyalty.marginBottom', 45],
  ['plix', 'ios-tablet', 1000, 1000, 'DailySpin.StreakColumnContainerNoLoyalty.marginBottom', 10],
  ['plix', 'android-phone', 1000, 400, 'TierTooltip.ArrowTip.right', 50],
  ['plix', 'ios-phone', 1000, 400, 'TierTooltip.ArrowTip.right', 80],
  ['quilborne', 'ios-tablet', 1000, 1001, 'DailySpin.StreakColumnContainerNoLoyalty.marginTop', 35],
  ['quilborne', 'ios-tablet', 1000, 1000, 'DailySpin.StreakColumnContainerNoLoyalty.marginTop', 15],
  ['quilborne', 'android-tablet', 1000, 1001, 'DailySpin.StreakColumnContainerNoLoyalty.marginTop', 4],
  ['quilborne', 'ios-tablet', 1000, 800, 'Login.ModalContainerStyleWithKeyboard.marginTop', -8],
])('%s on %s of %i x %i: %s is %s', (edition, device, width, height, path, expected) => {
  // The require has to run inside `loadOn`, since the theme files read the device while loading; a
  // top-level import would fix one device for every row.
  const load = () => require('./themes') as typeof import('./themes');
  const theme = loadOn({ edition, device, width, height }, load).themeOf(edition);
  // Allows for rounding in scaled sizes, so expected values must be numbers. The rows sit on both
  // sides of a limit: a height of 750 does not exceed 750 and gives `wp(0.4)`, 4, while 751 gives
  // `wp(0.6)`, 6.
  expect(find(theme, path)).toBeCloseTo(expected as number);
});

/**
 * Names that `channelsOf` can look up. Any other name holds no digits, so its match is null and
 * the test throws.
 */
const NAMED: Record<string, string> = { red: '#ff0000', green: '#008000' };

/** How bright a colour is to the eye, from 0 to 1. */
const brightness = ([red, green, blue]: number[]) => {
  // Undoes the screen's gamma, so a half-strength channel counts for far less than half: 128 gives
  // about 0.22.
  const [r, g, b] = [red!, green!, blue!].map((channel) => (channel / 255) ** 2.2);
  // The weights add up to 1, so white gives 1, black 0 and pure red 0.2126.
  return 0.2126 * r! + 0.7152 * g! + 0.0722 * b!;
};

/**
 * Reads hex digits in pairs, so '#0D3AA2' gives 13, 58 and 162, and a hex colour needs six digits.
 * In the `rgb` form it collects whole numbers; `brightness` uses the first three, so alpha has no
 * effect.
 */
const channelsOf = (color: string) => {
  const code = NAMED[color] ?? color;
  return code.startsWith('#')
    ? code.match(/\w\w/g)!.map((channel) => Number.parseInt(channel, 16))
    : code.match(/\d+/g)!.map(Number);
};

/**
 * Styles whose text is drawn on a window's background. Each needs a `color` in every edition,
 * because the test reads it without a fallback.
 */
const ON_WINDOWS = [
  'Account.SectionTitle',
  'Account.SwitchDisabled',
  'Account.SwitchEnabled',
  'CustomerSupport.GuestMessageText',
  'FormFooter.TermsLinkText',
  'LinkAccountForm.ErrorMessage',
  'LinkAccountForm.NeedHelpText',
  'RateUs.SubtitleText',
  'RewardCenter.ProfileFooterLink',
  'Settings.SwitchDisabled',
  'Signup.errorMessage',
  'Signup.successMessage',
];

test.each(EDITIONS)('no text is lost on the windows of %s', (edition) => {
  const [top, foot] = pictures[edition].window.map(channelsOf);
  // Averages the top and foot colours channel by channel, so text is judged against the middle of
  // the window.
  const ground = brightness(top!.map((channel, at) => (channel + foot![at]!) / 2));
  const lost = ON_WINDOWS.filter((path) => {
    const letters = brightness(channelsOf(find(themeOf(edition), `${path}.color`) as string));
    // Text has to be lighter than the ground, as darker letters give a ratio below 1. Letters of
    // 0.15 on a ground of 0.05 give 0.2 / 0.1, or 2, and count as lost.
    return (letters + 0.05) / (ground + 0.05) < 2.2;
  });
  // Comparing the whole list makes a failure name each unreadable style.
  expect(lost).toEqual([]);
});

test('an edition that changes nothing has readable links on the dark bar of its start screen', () => {
  const { color } = makeTheme({}).Start.GuestText;
  // No ground is measured here, only the letters: a plain grey passes from 187 upwards.
  expect(brightness(channelsOf(color as string))).toBeGreaterThan(0.5);
});
