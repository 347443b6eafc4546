// The first screens: sign-in, terms, loading.
import { button, plate } from '../controls/button';
import { label } from '../controls/label';
import { PROVIDERS, type Provider } from '../controls/providers';
import { sign } from '../controls/signs';
import { mix } from '../core/colour';
import { blur } from '../core/filters';
import { word } from '../core/lettering';
import type { Picture, Pictures } from '../core/picture';
import { fading, linearAt, stop, vertical } from '../core/paint';
import { at, box, ellipse, line, path } from '../core/shapes';
import { edition, editionName } from '../editions';
import { logo } from '../logos/logo';
import { houseMark } from '../objects/houseMark';
import { START_HEIGHT, loadingScreen, startScreen } from '../places/startScreen';
import { MIDDLE, WIDTH } from '../places/stage';
import { METALS, OUTLINE, TONES, type ToneName } from '../tones';

/** The editions whose start screen shows a grid of buttons have their logo in the picture behind it. */
const hasGrid = () => editionName() === 'kez' || editionName() === 'quilborne';

const splash = () =>
  startScreen({ isCornerFree: editionName() === 'kez' }) + (hasGrid() ? at(MIDDLE, 118, logo(), { scale: 0.86 }) : '');

const SIGN_IN: Record<Provider, { name: string; tone: ToneName; dark?: boolean }> = {
  facebook: { name: 'Facebook', tone: 'blue' },
  google: { name: 'Google', tone: 'white', dark: true },
  apple: { name: 'Apple', tone: 'black' },
  mail: { name: 'E-mail', tone: 'pink' },
};

/** The size of a sign-in button. Two are side by side in plix, stacked elsewhere. */
const signInSize = () => (editionName() === 'plix' ? { width: 150, height: 36 } : { width: 180, height: 30 });

/** A wide button that names an account to sign in with. */
export const signInButton = (provider: Provider): Picture => ({
  get width() {
    return signInSize().width;
  },
  get height() {
    return signInSize().height;
  },
  scale: 4,
  draw: () => {
    const { tone, dark } = SIGN_IN[provider];
    const whole = signInSize();
    const [width, height] = [whole.width - 3, whole.height - 4];
    const middle = height * 0.47 + 1;
    const { name } = SIGN_IN[provider];
    const text = editionName() === 'plix' ? name : `Continue with ${name}`;
    const size = height * (editionName() === 'plix' ? 0.5 : 0.39);
    const ink = dark ? '#3c4043' : '#ffffff';
    return (
      at(1.5, 1, plate({ width, height, radius: height * edition().corner, tone })) +
      at(height * 0.84, middle, PROVIDERS[provider](), { scale: height / 42 }) +
      at((whole.width + height * 0.9) / 2, middle + size * 0.35, word(text, size, { fill: ink, weight: 700 }))
    );
  },
});

const createAccount: Picture = {
  width: 180,
  height: 30,
  scale: 4,
  draw: () =>
    at(
      1.5,
      1,
      button({
        width: 177,
        height: 26,
        radius: 26 * edition().corner,
        tone: edition().buttons.primary,
        label: 'CREATE ACCOUNT',
        size: 11.5,
      }),
    ),
};

/** The members' button: a large oval in the middle of its start screen. */
const member: Picture = {
  width: 230,
  height: 96,
  scale: 3,
  draw: () =>
    ellipse(115, 50, 114, 46, fading(edition().barLight, 0.65)) +
    at(13, 12, plate({ width: 204, height: 68, tone: edition().buttons.primary })) +
    at(115, 32, label('MEMBER', 25, { ink: TONES[edition().buttons.primary].ink, inkWidth: 5 })) +
    at(115, 56, label('LOG IN', 17, { ink: TONES[edition().buttons.primary].ink, inkWidth: 4 })),
};

/** A bar along the foot of a screen that rises in its middle. */
const risingBar = (width: number, height: number, rise: number): Picture => ({
  width,
  height,
  scale: 1.4,
  smooth: true,
  draw: () => {
    const { bar, barLight, metal } = edition();
    const { dark, light } = METALS[metal].line;
    const edge = `M-6 ${rise + 12}C${width * 0.2} ${rise + 8} ${width * 0.3} 9 ${width / 2} 9S${width * 0.8} ${rise + 8} ${width + 6} ${rise + 12}`;
    const shape = `${edge}V${height + 6}H-6Z`;
    const ground = linearAt(
      [stop(0, bar[0]), stop(0.1, bar[1]), stop(0.5, bar[2]), stop(1, bar[3])],
      [0, 8],
      [0, height],
    );
    return (
      at(0, -3, path(shape, '#000000', { opacity: 0.5, filter: blur(3, 0.1) })) +
      path(shape, ground) +
      at(0, 5, line(edge, barLight, 1.4, { opacity: 0.6 })) +
      line(edge, OUTLINE, 5) +
      line(edge, dark, 3.2) +
      at(0, -0.6, line(edge, light, 1.4))
    );
  },
});

const documentButton = (text: string): Picture => ({
  width: 320,
  height: 60,
  scale: 2.5,
  draw: () => {
    const { ink } = TONES[edition().plain];
    const page =
      path('M-9 -12H4L10 -6V12H-9Z', '#ffffff', { stroke: ink, strokeWidth: 2, strokeLinejoin: 'round' }) +
      line('M-5 -3H6M-5 2H6M-5 7H3', mix(ink, '#ffffff', 0.35), 1.8);
    return (
      at(4, 2, plate({ width: 312, height: 52, radius: 52 * edition().corner, tone: edition().plain })) +
      at(34, 27, page) +
      at(172, 27, label(text, 19, { ink })) +
      at(292, 27, at(0, 0, sign('back', { size: 20, ink }), { turn: 180 }))
    );
  },
});

/** The loading bar's track. The app shows it at a quarter of its height, which makes its ends round. */
const loadingHollow: Picture = {
  width: 333,
  height: 101,
  draw: () => {
    const { metal, window } = edition();
    const shape = (x: number, y: number) =>
      `M${x + 16} ${y}H${333 - x - 16}A16 ${50.5 - y} 0 0 1 ${333 - x - 16} ${101 - y}H${x + 16}A16 ${50.5 - y} 0 0 1 ${x + 16} ${y}Z`;
    return (
      path(shape(0, 0), OUTLINE) +
      path(shape(0.9, 3), vertical(METALS[metal].rim)) +
      path(
        shape(2.6, 10),
        vertical([stop(0, '#000000'), stop(0.4, mix(window[1], '#000000', 0.4)), stop(1, window[1])]),
      )
    );
  },
};

const BAR_TONES = () => TONES[editionName() === 'kez' ? 'orange' : edition().buttons.primary];

const fillColours = () => {
  const { light, upper, lower, glow } = BAR_TONES();
  return vertical([
    stop(0, mix(light, '#ffffff', 0.5)),
    stop(0.1, light),
    stop(0.4, upper),
    stop(0.52, mix(upper, lower, 0.8)),
    stop(0.8, lower),
    stop(1, glow),
  ]);
};

/** The long bar of the edition that opens with its logo: frame, ends and middle of the fill. */
const splashBar: Pictures = {
  'AssetPreloader/loading-bar-backing.png': {
    width: 320,
    height: 70,
    scale: 3,
    draw: () => {
      const { metal, window } = edition();
      return (
        box(-1, 9, 322, 52, 26, '#000000', { opacity: 0.5, filter: blur(2.5, 0.1) }) +
        box(0, 6, 320, 54, 27, OUTLINE) +
        box(1, 7, 318, 52, 26, vertical(METALS[metal].rim)) +
        box(4, 10, 312, 46, 23, vertical(['#000000', window[1]]))
      );
    },
  },
  'AssetPreloader/loading-fill-side.png': {
    width: 23,
    height: 45,
    scale: 3,
    draw: () => path('M23 0A20 22.5 0 0 0 23 45Z', fillColours()),
  },
  'AssetPreloader/loading-fill-center.png': {
    width: 20,
    height: 45,
    scale: 3,
    draw: () => box(0, 0, 20, 45, 0, fillColours()),
  },
};

export const start: Pictures = {
  'Start/Splash_BG.jpg': { width: WIDTH, height: START_HEIGHT, scale: 2, draw: splash },
  'Start/start-screen-logo.png': { width: 260, height: 160, scale: 4, draw: () => at(130, 80, logo()) },
  'Start/Buttons/Facebook_Button.png': signInButton('facebook'),
  'Start/Buttons/Google_Button.png': signInButton('google'),
  'Start/Buttons/Apple_Button.png': signInButton('apple'),
  'Start/Buttons/Guest_Button.png': createAccount,
  'Start/Buttons/Member_Button.png': member,
  'Start/Splash_Bar_Backing/Splash_Bar_Backing.png': risingBar(900, 150, 34),
  'Daily_Spin/DailyBonus_Prizes_BottomBar.png': risingBar(900, 110, 12),
  'TermsAndConditions_Buttons/TermsConditions.png': documentButton('TERMS & CONDITIONS'),
  'TermsAndConditions_Buttons/PrivacyPolicy.png': documentButton('PRIVACY POLICY'),
  'AssetPreloader/loading_screen.jpg': { width: WIDTH, height: START_HEIGHT, scale: 2, draw: loadingScreen },
  'AssetPreloader/Loading_Bar_Inset.png': loadingHollow,
  'AssetPreloader/Loading_Bar_Fill.png': {
    width: 141,
    height: 96,
    draw: () => box(0, 0, 141, 96, 0, fillColours()),
  },
  ...splashBar,
  'AssetPreloader/loading-logo.png': { width: 260, height: 160, scale: 3, draw: () => at(130, 80, logo()) },
  'AssetPreloader/loading-logo-left.png': {
    width: 120,
    height: 90,
    scale: 3,
    draw: () => at(60, 44, houseMark(), { scale: 0.9 }),
  },
};
