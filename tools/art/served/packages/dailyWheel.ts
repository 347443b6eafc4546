/*
 * Draws the pictures of the daily wheel's screen, from the backdrop and the bar at the foot to the
 * column of days, its lamps and the help pages, and gathers them in one map from file name to
 * picture. A picture gives its size and a draw function that returns the markup, in which later
 * pieces cover earlier ones. Colours that depend on the edition are read inside the draw
 * functions, when a picture is drawn and not when the module loads. The map has two groups: one
 * goes in directly, the other through forAll, and the drawings defined here for that second group
 * use no edition colours.
 */
import { button } from '../../controls/button';
import { label } from '../../controls/label';
import { ribbon } from '../../controls/ribbon';
import { roundButton } from '../../controls/roundButton';
import { layers } from '../../controls/surface';
import { mix } from '../../core/colour';
import { blur } from '../../core/filters';
import { fan, rounded, roundedBox, points, times } from '../../core/geometry';
import { lamps, vignette } from '../../core/light';
import { fading, horizontal, radial, radialAt, stop, vertical } from '../../core/paint';
import type { Picture, Pictures } from '../../core/picture';
import { at, box, circle, path, within } from '../../core/shapes';
import { edition } from '../../editions';
import { lines, poster } from '../../pictures/poster';
import { calendar } from '../../objects/calendar';
import { coinStack } from '../../objects/coinHeaps';
import { crown } from '../../objects/crown';
import { gift } from '../../objects/gift';
import { memberCard } from '../../objects/memberCard';
import { wheel } from '../../objects/wheel';
import { GOLD, METALS, OUTLINE, TONES } from '../../tones';
import { forAll } from '../forAll';
import { packageOf } from './packageOf';
import { page } from './page';
import { hubLogo, wheelFace, wheelFrame, wheelHub, wheelTicker } from './wheel';

/**
 * Moves the origin to the middle of the square, so the callback draws around 0,0: at a size of 54
 * that point is 27,27.
 */
const square = (size: number, draw: () => string, scale = 3): Picture => ({
  width: size,
  height: size,
  scale,
  draw: () => at(size / 2, size / 2, draw()),
});

/** Rays from the middle, where the wheel turns. */
const background: Picture = {
  width: 844,
  height: 390,
  scale: 2,
  draw: () => {
    const { room } = edition();
    // The order counts: the colour at the heart of the rays, the one near it, and the far one.
    const [heart, near, far] = room.rays;
    // The centre is given in picture coordinates because the box is drawn there; the rays'
    // gradient is centred on 0,0 since they are moved as a whole. The radius of 470 reaches just
    // past the corners, which lie about 465 from the middle, so the last colour is met at the very
    // edge.
    const ground = radialAt([stop(0, mix(near, heart, 0.3)), stop(0.5, far), stop(1, room.wall[2])], [422, 195], 470);
    const rays = radialAt([stop(0, heart, 0.5), stop(0.5, near, 0.34), stop(1, near, 0)], [0, 0], 470);
    return (
      box(0, 0, 844, 390, 0, ground) +
      at(422, 195, path(fan(26, 500, 7), rays)) +
      lamps({ count: 30, colours: room.sparks, area: [0, 0, 844, 390], radius: [3, 16], opacity: 0.5, seed: 14 }) +
      vignette(844, 390, room.wall[3], 0.7, 0.5)
    );
  },
};

/** Horizontally uniform, because it is stretched across the screen. */
const bottomBackground: Picture = {
  width: 34,
  height: 54,
  scale: 4,
  draw: () => {
    const { bar, barLight, metal } = edition();
    const { dark, light } = METALS[metal].line;
    const ground = vertical([stop(0, bar[0]), stop(0.14, bar[1]), stop(0.55, bar[2]), stop(1, bar[3])]);
    // Each strip spans the full width and shades from top to bottom only; anything that varied
    // sideways would smear when stretched. The dark outline is laid as one block from y 4, and the
    // strips on it leave it showing above the metal line, at 4 to 4.6, and again below it, at 6.2
    // to 6.6.
    return (
      box(0, 1, 34, 4, 0, vertical([stop(0, '#000000', 0), stop(1, '#000000', 0.55)])) +
      box(0, 4, 34, 50, 0, OUTLINE) +
      box(0, 4.6, 34, 1.6, 0, vertical([light, dark])) +
      box(0, 6.6, 34, 47.4, 0, ground) +
      box(0, 7.4, 34, 0.7, 0, barLight, { opacity: 0.5 })
    );
  },
};

const totals: Picture = {
  width: 296,
  height: 44,
  scale: 4,
  draw: () => {
    const { metal, window } = edition();
    // The box is 2 smaller than the picture each way and moved by 1, so the outline, which reaches
    // 0.4 outside it, isn't cut off at the border.
    const { layer } = layers(294, 42, 9);
    return at(
      1,
      1,
      layer(-0.4, OUTLINE) +
        layer(0.4, vertical(METALS[metal].rim)) +
        layer(2, vertical(['#000000', mix(window[1], '#000000', 0.3), window[1]])),
    );
  },
};

/** A tower of lights: golden rails that carry the rows' lamps, and a face that brightens towards the milestone. */
const column: Picture = {
  width: 201,
  height: 274,
  scale: 3,
  smooth: true,
  draw: () => {
    // Smaller than the picture by 2 across and 6 down. With the shift of 1 this leaves 5 units at
    // the foot, where the shadow falls.
    const [width, height] = [199, 268];
    const { enamel } = edition();
    const { layer } = layers(width, height, 16);
    const face = roundedBox(22, 6, width - 44, height - 13, 9);
    // Placed at 4 and at width - 19, which puts both rails 4 from their outer edge, since they are
    // 15 wide. They end 3 short of the face, which runs from 22 to 177.
    const rail = (x: number) =>
      box(x, 8, 15, height - 16, 7.5, horizontal([enamel.at(0.05), enamel.at(0.32), enamel.at(0.05)]), {
        stroke: GOLD.dark,
        strokeWidth: 1,
      });
    const rays = radialAt([stop(0, enamel.white, 0.4), stop(1, enamel.white, 0)], [0, 0], 250);
    // The last piece inside the face is a blurred dark line along its own edge. The clip keeps its
    // inner half, which makes the face look sunk behind the frame, so it has to follow the rays
    // and lamps.
    return at(
      1,
      1,
      at(0, 2, layer(1, '#08000f', { opacity: 0.6, filter: blur(1.6, 0.1) })) +
        layer(-1, OUTLINE) +
        layer(0, horizontal([GOLD.base, GOLD.white, GOLD.light, GOLD.base, GOLD.light, GOLD.white, GOLD.base])) +
        layer(1.6, 'none', { stroke: GOLD.white, strokeWidth: 0.7, opacity: 0.8 }) +
        rail(4) +
        rail(width - 19) +
        path(face, vertical([enamel.at(0.4), enamel.at(0.24), enamel.at(0.1), enamel.at(0)]), {
          stroke: GOLD.ink,
          strokeWidth: 1.6,
        }) +
        within(
          face,
          at(width / 2, 10, path(fan(22, 300), rays)) +
            lamps({
              count: 22,
              colours: ['#ffd84a', enamel.pale],
              area: [22, 40, 155, 220],
              radius: [1, 4],
              opacity: 0.3,
              seed: 4,
            }) +
            path(face, 'none', { stroke: '#10001c', strokeWidth: 7, opacity: 0.6, filter: blur(2.4, 0.1) }),
        ),
    );
  },
};

/** Across the head of the column, with room for the milestone's day and its prize. */
const columnRibbon = (words = ''): Picture => ({
  width: 260,
  height: 84,
  scale: 3,
  // Without words the ribbon stays blank and loses the crown too, while the glow remains. The
  // ribbon runs from x 30 to 230, so crown, glow and words all centre on 130.
  draw: () =>
    at(130, 34, circle(0, 0, 33, fading('#ffe9a0', 0.8))) +
    at(30, 42, ribbon({ width: 200, height: 30, tone: 'pink' })) +
    (words
      ? at(130, 27, crown(), { scale: 0.22 }) +
        at(130, 56.4, label(words, 15.5, { ink: TONES.pink.ink, colours: ['#ffffff', '#ffe98a'] }))
      : ''),
});

const prizeCircle = () => {
  const { light, base, ink } = GOLD;
  const { enamel } = edition();
  // The rings share the centre 0,5 rather than the origin, which leaves room above for the crown.
  // They are painted from the largest to the smallest, and each shows as the margin that the next
  // leaves free.
  return (
    circle(0, 5, 21.4, OUTLINE) +
    circle(0, 5, 20.4, vertical([GOLD.white, light, base, GOLD.dark])) +
    circle(0, 5, 16.4, ink) +
    circle(0, 5, 15.2, vertical([enamel.at(0.5), enamel.at(0.3), enamel.at(0.1)])) +
    at(0, -18, crown(), { scale: 0.13 })
  );
};

/** A lamp beside a row: off, or lit in the colour of its row. */
const LIGHTS = ['#c88aff', '#a88aff', '#7aa8ff', '#5ad0ff', '#5af0d0', '#8af07a', '#d8f05a', '#ffd84a', '#ff9a3a'];

/**
 * No colour means a lamp that is off: it loses its glow and gets a dull violet face and a fainter
 * highlight. The glow's radius of 11 fills the square of 22 exactly, so a larger one would be cut.
 */
const sideLight = (colour?: string): Picture =>
  square(
    22,
    () =>
      (colour ? circle(0, 0, 11, fading(colour, 1)) : '') +
      circle(0, 0, 6.4, OUTLINE) +
      circle(0, 0, 5.7, vertical(METALS.gold.rim)) +
      circle(
        0,
        0,
        4.4,
        colour ? radial(['#ffffff', mix(colour, '#ffffff', 0.35), colour]) : radial(['#6a4a8a', '#2a1044']),
      ) +
      circle(-1.2, -1.5, 1, '#ffffff', { opacity: colour ? 1 : 0.5 }),
    4,
  );

/** A drop whose tip points at the row of today. */
const dayIndicator: Picture = {
  width: 45,
  height: 37,
  scale: 4,
  draw: () => {
    // The tip is at 34,18.5, and 18.5 is half the picture's height, so centring the picture on a
    // row makes the drop point at the row's middle.
    const drop = 'M17.5 9A9.5 9.5 0 1 0 17.5 28Q27 28 34 18.5Q27 9 17.5 9Z';
    return (
      at(0, 1.4, path(drop, '#08000f', { opacity: 0.6, filter: blur(1.4, 0.3) })) +
      path(drop, OUTLINE, { stroke: OUTLINE, strokeWidth: 3, strokeLinejoin: 'round' }) +
      path(drop, vertical(METALS.gold.rim), { stroke: '#ffe9a0', strokeWidth: 1.2 }) +
      circle(17.5, 18.5, 7.9, vertical(['#f06ae0', '#b01aa6', '#5c0552']))
    );
  },
};

const divider: Picture = {
  width: 152,
  height: 1.2,
  scale: 4,
  // Transparent at both ends and brightest in the middle, so the line has no hard ends.
  draw: () =>
    box(0, 0, 152, 1.2, 0, horizontal([stop(0, '#e0a8ff', 0), stop(0.5, '#ffe9a0', 0.9), stop(1, '#e0a8ff', 0)])),
};

const arrow = () => {
  // Lies along the x axis around the origin and points right, so it can be scaled and placed
  // between two days.
  const shape = rounded(points('-14,-6 4,-6 4,-15 20,0 4,15 4,6 -14,6'), 2);
  return (
    path(shape, OUTLINE, { stroke: OUTLINE, strokeWidth: 4, strokeLinejoin: 'round' }) +
    path(shape, vertical(['#ffffff', '#ffe98a', '#ffb020']))
  );
};

/** The help page that explains the streak. */
const streakHelp = page({
  width: 600,
  height: 360,
  title: 'YOUR LOGIN STREAK',
  size: 38,
  draw: () => {
    // Everything grows with the index to show the reward rising: from day 1 to day 5 the stacks go
    // from 2 to 10 coins, their size from 33.8 to 59.8 and the glow from 0.35 to 0.75. The arrow
    // sits 46 to the right, about half of the 95 between days, and the last day has none.
    const days = times(5, (i) => {
      const x = 110 + i * 95;
      const size = 26 + i * 5;
      return (
        at(
          x,
          132,
          circle(0, 0, 38, fading('#ffe9a0', 0.35 + i * 0.1)) + coinStack({ size: size * 1.3, count: 2 + i * 2 }),
        ) +
        at(x, 182, label(`DAY ${i + 1}`, 15, { ink: '#2b0452' })) +
        (i < 4 ? at(x + 46, 140, arrow(), { scale: 0.5 }) : '')
      );
    });
    return (
      days.join('') +
      at(300, 222, lines(['Come back every day: the longer your streak,', 'the larger your daily bonus.'], 17)) +
      at(164, 296, crown(), { scale: 0.26 }) +
      at(328, 306, lines(['Day 10 is the great prize!'], 17, '#ffe98a', 700))
    );
  },
});

const onboarding = poster({
  width: 700,
  height: 390,
  title: 'DAILY SPIN',
  size: 56,
  // The gift and the calendar stand 222 to either side of the wheel at 350; keep the two distances
  // equal when moving them.
  scene: () =>
    at(350, 212, wheel(), { scale: 0.54 }) +
    at(128, 196, gift(), { scale: 0.62, turn: -8 }) +
    at(572, 196, calendar(), { scale: 0.62, turn: 8 }) +
    at(350, 358, lines(['One free spin, every day you play'], 17)),
});

/**
 * Both groups go through this, so the category and the folder are written down once.
 */
const inPackage = (pictures: Pictures) => packageOf('DAILY_WHEEL', 'daily-wheel', pictures);

/**
 * The lamps' file names come from their place in the list of colours, counted from 1: the first is
 * light-1 and the ninth light-9. Reordering the colours therefore changes which row gets which,
 * and adding one adds a file.
 */
export const dailyWheel: Pictures = {
  ...inPackage({
    'background/background.jpg': background,
    'bottom-bar/bottom-background.png': bottomBackground,
    'bottom-bar/bottom-inset.png': totals,
    'info/daily-spin-info.png': onboarding,
    'wheel/wheel-frame.png': wheelFrame,
    'wheel/skip-button.png': {
      width: 68,
      height: 32,
      scale: 4,
      draw: () => {
        // The corner is a share of the height: 0.5 would give a radius of 14 and fully round ends.
        const { corner, plain } = edition();
        return at(2, 1, button({ width: 64, height: 28, radius: 28 * corner, tone: plain, label: 'SKIP', size: 13 }));
      },
    },
    'column/column-background.png': column,
    'column/prize-circle.png': square(54, () => at(0, -3, prizeCircle(), { scale: 0.76 }), 5),
    'column/info-icon.png': square(51, () => roundButton({ size: 43, sign: 'info' })),
    'column/info-popup.png': streakHelp,
  }),
  ...forAll(
    inPackage({
      'wheel/wheel-big.png': wheelFace,
      'wheel/wheel-ticker.png': wheelTicker,
      'wheel/wheel-spin-button.png': wheelHub,
      'wheel/wheel-logo-button.png': hubLogo,
      'wheel/coin-stack.png': square(38, () => at(0, 8, coinStack({ size: 30, count: 6 }))),
      'column/ribbon.png': columnRibbon(),
      'column/ribbon-hero.png': columnRibbon('WHEEL HERO'),
      'column/row-indicator.png': dayIndicator,
      'column/row-divider.png': divider,
      'column/light-off.png': sideLight(),
      ...Object.fromEntries(LIGHTS.map((colour, i) => [`column/light-${i + 1}.png`, sideLight(colour)])),
      'bottom-bar/text-total.png': {
        width: 90,
        height: 20,
        scale: 4,
        draw: () => at(45, 10, label('YOU WIN', 15, { ink: '#2b0452', colours: ['#fffbd6', '#ffe26a', '#f7a823'] })),
      },
      'bottom-bar/text-login.png': {
        width: 334,
        height: 20,
        scale: 4,
        draw: () => at(167, 10, label('LOG IN EVERY DAY FOR BIGGER BONUSES!', 13, { ink: '#1c0330', inkWidth: 3 })),
      },
      'bottom-bar/wheel.png': square(60, () => at(0, 2, wheel(), { scale: 0.125 })),
      'bottom-bar/calendar.png': square(60, () => at(0, 0, calendar(), { scale: 0.28 })),
      'bottom-bar/cards.png': {
        width: 74,
        height: 60,
        scale: 3,
        // The inner shift is applied first and moves each card by -130,-82, so that the scale and
        // turn act around a point within the card instead of its own origin. The gold card comes
        // second and overlaps the silver one.
        draw: () =>
          at(30, 25, at(-130, -82, memberCard('silver')), { scale: 0.19, turn: -14 }) +
          at(42, 34, at(-130, -82, memberCard('gold')), { scale: 0.22, turn: 5 }),
      },
    }),
  ),
};
