// The menus of the reward centre and the tabs of the profile.
import { plate } from '../../controls/button';
import { label } from '../../controls/label';
import { lightDivider } from '../../controls/lightDivider';
import { roundButton } from '../../controls/roundButton';
import { layers, polished } from '../../controls/surface';
import { blur } from '../../core/filters';
import { linearAt, radial, vertical } from '../../core/paint';
import type { Picture, Pictures } from '../../core/picture';
import { at, box, circle, line, path, stroke } from '../../core/shapes';
import { edition } from '../../editions';
import { panelTones, rimMetal } from './rewardColours';
import { OUTLINE, SHADOW, type ToneName } from '../../tones';

const GOLD_TEXT = ['#fffbd6', '#ffe26a', '#f7a823'];
const FAINT_TEXT = ['#f0ecec', '#b8b4b8'];

const text = (words: string, width: number, height: number, size: number, colours: readonly string[]): Picture => ({
  width,
  height,
  scale: 4,
  draw: () => at(width / 2, height / 2, label(words, size, { ink: edition().hall[3], inkWidth: size * 0.24, colours })),
});

/** A shelf that rises from the lower edge of the screen. */
const closedMenu: Picture = {
  width: 301,
  height: 84,
  scale: 3,
  draw: () => {
    const shape = (inset: number) =>
      `M${inset} 90V${26 + inset}Q${inset} ${6 + inset} ${20 + inset} ${6 + inset}H${281 - inset}` +
      `Q${301 - inset} ${6 + inset} ${301 - inset} ${26 + inset}V90Z`;
    return (
      path(shape(1), SHADOW, { opacity: 0.6, filter: blur(3, 0.1) }) +
      path(shape(2.4), OUTLINE) +
      path(shape(3.4), linearAt(rimMetal().frame, [0, 6], [0, 84])) +
      path(shape(6.6), linearAt(panelTones(), [0, 8], [0, 84])) +
      box(22, 13, 257, 9, 4.5, '#ffffff', { opacity: 0.16 })
    );
  },
};

const openedMenu: Picture = {
  width: 301,
  height: 118,
  scale: 3,
  draw: () => {
    const { layer, shadow } = layers(293, 110, 18);
    return at(
      4,
      3,
      shadow(2.6, 2.4) +
        layer(-1, OUTLINE) +
        layer(0, linearAt(rimMetal().frame, [0, 0], [0, 110])) +
        layer(3, vertical(panelTones())),
    );
  },
};

const arrow = (up: boolean): Picture => ({
  width: 26,
  height: 20,
  scale: 4,
  draw: () => {
    const outline = up ? 'M5 14L13 6L21 14' : 'M5 6L13 14L21 6';
    return line(outline, OUTLINE, 8.4) + line(outline, linearAt(GOLD_TEXT, [0, 3], [0, 17]), 4.4);
  },
});

/** A person on a round plate. */
const profile: Picture = {
  width: 66,
  height: 66,
  scale: 3,
  draw: () => {
    const ground = radial([edition().barLight, edition().bar[1], edition().bar[3]], {
      centre: [0.42, 0.3],
      radius: 0.75,
    });
    const person = 'M-15 17C-15 4 -8 0 0 0C8 0 15 4 15 17Q0 23 -15 17Z';
    const white = vertical(['#ffffff', '#e4e0e4']);
    const edge = { stroke: edition().hall[3], strokeWidth: 3, strokeLinejoin: 'round' } as const;
    return at(
      33,
      32,
      circle(0, 3, 28, SHADOW, { opacity: 0.6, filter: blur(2.2) }) +
        circle(0, 0, 29, OUTLINE) +
        circle(0, 0, 28, polished(edition().metal)) +
        circle(0, 0, 23.6, OUTLINE) +
        circle(0, 0, 22.8, ground) +
        path(person, white, edge) +
        circle(0, -8, 8.6, white, { stroke: edition().hall[3], strokeWidth: 3 }) +
        path(person, white) +
        circle(0, -8, 8.4, white),
    );
  },
};

const menuButton = (tone: () => ToneName): Picture => ({
  width: 76,
  height: 30,
  scale: 4,
  draw: () =>
    at(
      1,
      0.6,
      plate({ width: 74, height: 27, radius: 8, tone: tone(), state: tone() === 'grey' ? 'disabled' : 'normal' }),
    ),
});

const TABS = { 'my-profile': 'MY PROFILE', 'my-history': 'MY HISTORY', 'loyalty-points': 'LOYALTY POINTS' };

const tabs: Pictures = Object.fromEntries(
  Object.entries(TABS).flatMap(([name, words]) => [
    [`menu/tabs/${name}.png`, text(words, 216, 42, 17, FAINT_TEXT)],
    [
      `menu/tabs/${name}-selected.png`,
      {
        ...text(words, 216, 42, 19, GOLD_TEXT),
        draw: () =>
          text(words, 216, 42, 19, GOLD_TEXT).draw() + at(108, 38, lightDivider({ length: 190, spark: false })),
      },
    ],
  ]),
);

export const rewardMenu: Pictures = {
  'menu/closed-menu/closed-menu-background.png': closedMenu,
  'menu/closed-menu/closed-menu-title.png': text('REWARD CENTER', 177, 26, 20, GOLD_TEXT),
  'menu/closed-menu/closed-menu-categories.png': text('CATEGORIES', 84, 16, 12, ['#ffffff', '#e4e0e4']),
  'menu/closed-menu/closed-menu-arrow.png': arrow(true),
  'menu/opened-menu/opened-menu-frame.png': openedMenu,
  'menu/opened-menu/opened-menu-title.png': text('CATEGORIES', 160, 26, 19, GOLD_TEXT),
  'menu/opened-menu/opened-menu-arrow.png': arrow(false),
  'menu/opened-menu/opened-menu-default-button.png': menuButton(() => edition().plain),
  'menu/opened-menu/opened-menu-active-button.png': menuButton(() => edition().buttons.primary),
  'menu/opened-menu/opened-menu-disabled-button.png': menuButton(() => 'grey'),
  ...tabs,
  'menu/tabs/underline.png': {
    width: 720,
    height: 10,
    scale: 2,
    draw: () => at(360, 5, lightDivider({ length: 716, spark: false })),
  },
  'menu/details/history-banner.png': {
    width: 640,
    height: 32,
    scale: 2,
    draw: () =>
      box(0, 1, 640, 30, 6, vertical(edition().bar.slice(0, 3))) +
      stroke('M4 30.4H636M4 1.4H636', '#ffe9a0', 1, { opacity: 0.7 }),
  },
  'main-screen/profile/profile-icon.png': profile,
  'main-screen/background/arrow-back-button.png': {
    width: 40,
    height: 40,
    scale: 4,
    draw: () => at(20, 19.4, roundButton({ size: 34, sign: 'back' })),
  },
};
