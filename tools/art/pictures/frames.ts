// Backgrounds for text: windows, headers, glowing dividers, plates and tabs.
import { dial } from '../controls/countdown';
import { lightDivider } from '../controls/lightDivider';
import { layers } from '../controls/surface';
import { mix } from '../core/colour';
import { blur } from '../core/filters';
import { roundedBox } from '../core/geometry';
import { glint } from '../core/light';
import { fading, horizontal, linearAt, radial, stop, vertical } from '../core/paint';
import type { Picture, Pictures } from '../core/picture';
import { at, box, circle, ellipse, line, path, stroke, within } from '../core/shapes';
import { edition } from '../editions';
import { hall } from '../places/hall';
import { HEIGHT, WIDTH } from '../places/stage';
import { METALS, OUTLINE, TONES, type ToneName } from '../tones';
import { stretched } from './stretched';

/**
 * The background panel of popups, drawn at half its size. A soft light falls on it from above: only rows 40 to 56 are
 * stretched, and most of the light fades there.
 */
const modalBacking = () => {
  // Layers are painted from the outside in, each covering the middle of the one before, so their
  // order must stay. Corners have a radius of 18 on a sheet only 40 wide.
  const { metal, window } = edition();
  const { layer } = layers(40, 96, 18);
  const [top, foot] = window;
  // Turns a picture row into a gradient position. The ground is inset by 6 on a sheet 96 high, so
  // it covers rows 6 to 90: row 6 gives 0, row 90 gives 1, and row 40 gives 34 / 84, about 0.4. If
  // the inset or the height changes, 6 and 84 must change too.
  const shade = (row: number, depth: number) => stop((row - 6) / 84, mix(top, foot, depth));
  const ground = vertical([
    shade(6, 0),
    shade(40, 0.34),
    shade(44, 0.5),
    shade(49, 0.7),
    shade(56, 0.88),
    shade(90, 0.97),
  ]);
  // White that is gone after a quarter of the height, so the thin inner line is seen near the top
  // only.
  const edgeLight = vertical([stop(0, '#ffffff', 0.4), stop(0.25, '#ffffff', 0)]);
  return (
    layer(1, OUTLINE) +
    layer(1.8, vertical(METALS[metal].frame)) +
    layer(5, mix(foot, '#000000', 0.5)) +
    layer(6, ground) +
    layer(6.5, 'none', { stroke: edgeLight, strokeWidth: 1 })
  );
};

/** The bar across the top of a popup, on the panel's upper edge. */
const modalHeader = () => {
  const { metal, bar, barLight } = edition();
  // Rounded at the top and square at the foot. The radius shrinks as the inset grows, which keeps
  // the corners concentric: the curve ends at row 10.5 for any inset. The inset must stay below
  // 9.5 and the foot below that row.
  const outline = (inset: number, foot: number) => {
    const [left, right, radius] = [1 + inset, 899 - inset, 9.5 - inset];
    return (
      `M${left} ${foot}V${1 + inset + radius}a${radius} ${radius} 0 0 1 ${radius} ${-radius}` +
      `H${right - radius}a${radius} ${radius} 0 0 1 ${radius} ${radius}V${foot}Z`
    );
  };
  // Measured in rows of the picture, not of the shape. The frame's gradient runs on to row 120
  // while the bar ends at 56, so less than half of the metal's run is seen.
  const ground = linearAt(
    [stop(0, bar[0]), stop(0.16, bar[1]), stop(0.34, bar[2]), stop(1, mix(bar[2], bar[3], 0.45))],
    [0, 0],
    [0, 56],
  );
  // The dark line covers rows 53.6 to 56, and the light one is laid over it from 53.8 to 54.8.
  // Swapped, the dark line would hide the light one.
  const { dark, light } = METALS[metal].line;
  return (
    path(outline(0, 56), OUTLINE) +
    path(outline(0.5, 56), linearAt(METALS[metal].frame, [0, 0], [0, 120])) +
    path(outline(2.2, 54), ground) +
    path(outline(2.8, 20), linearAt([stop(0, '#ffffff', 0.34), stop(1, '#ffffff', 0)], [0, 3], [0, 20])) +
    box(3.4, 52.4, 893, 0.8, 0, barLight, { opacity: 0.5 }) +
    box(1.5, 53.6, 897, 2.4, 0, dark) +
    box(1.5, 53.8, 897, 1, 0, light)
  );
};

/**
 * The ends keep the colour and lose only their opacity, so a line needs no caps. The flanks get
 * 0.7 of the given opacity: with 0.85 that is about 0.6 at a fifth of the length, and the full
 * 0.85 in the whitened middle.
 */
const lineOfLight = (colour: string, opacity = 1) =>
  horizontal([
    stop(0, colour, 0),
    stop(0.2, colour, opacity * 0.7),
    stop(0.5, mix(colour, '#ffffff', 0.7), opacity),
    stop(0.8, colour, opacity * 0.7),
    stop(1, colour, 0),
  ]);

/** A line with light falling from it. */
const dividerGlow = () => {
  // The ellipse is centred near the upper edge and is wider than the sheet. Clipping removes what
  // would rise above row 1 or pass the sides, so the light only falls.
  const { barLight } = edition();
  return (
    within(
      roundedBox(0, 1, 143, 70),
      ellipse(71.5, 2, 74, 66, radial([stop(0, barLight, 0.5), stop(0.45, barLight, 0.16), stop(1, barLight, 0)])),
    ) + box(0, 0.4, 143, 2.2, 0, lineOfLight('#ffdf8a'))
  );
};

/** A line with a glow below it. A second line at the bottom would run through the content. */
const lightBand = () => {
  const { barLight } = edition();
  // The small glow and the bright line share row 16 as their centre and run from 6 to 706. They
  // are added after the large glow, which would otherwise veil them.
  const edge = ellipse(356, 16, 350, 15, fading(barLight, 0.6)) + box(6, 14.5, 700, 3, 1.5, lineOfLight('#ffdf8a'));
  return ellipse(356, 121, 350, 112, fading(barLight, 0.16)) + edge;
};

const divider = (width: number, height: number, spark = true): Picture => ({
  width,
  height,
  scale: 2,
  // The height only centres the divider on its sheet; the length alone sets its size.
  draw: () => at(width / 2, height / 2, lightDivider({ length: width, spark })),
});

/** A plain thin line that fades at both ends. */
const hairline = (width: number): Picture => ({
  width,
  height: 4,
  scale: 2,
  // The edition is asked for inside `draw`, so it is looked up when the picture is drawn and not
  // when the table below is built.
  draw: () => box(0, 1, width, 2, 0, lineOfLight(edition().barLight, 0.85)),
});

/** A small plate for the time left. */
const timerPlate = (tone: () => ToneName) => () => {
  // `tone` is a function for the same reason: `calmTone` depends on the edition and may only be
  // called while drawing.
  const { metal } = edition();
  const { upper, lower, ink } = TONES[tone()];
  const { layer } = layers(333, 101, 10);
  return (
    layer(0, OUTLINE) +
    layer(1, vertical(METALS[metal].frame)) +
    layer(4, vertical([mix(lower, ink, 0.6), mix(lower, ink, 0.25), mix(upper, lower, 0.6)]))
  );
};

/** A tone other than red or orange, which signal that time is running out. */
const calmTone = () => {
  // Keeps the calm plate distinct from the two warning plates: an edition whose plain tone is red
  // would otherwise get the same plate twice. Any other plain tone is used as it is, whatever the
  // file is called.
  const { plain } = edition();
  return plain === 'red' || plain === 'orange' ? 'purple' : plain;
};

const clockIcon = (glow: boolean): Picture => ({
  width: 89,
  height: 100,
  scale: 2,
  // The glow comes first and lies behind the dial. With a radius of 44 it just fits the width of
  // 89. The glowing clock has a fixed colour, the other follows the edition.
  draw: () =>
    (glow ? circle(44.5, 50, 44, fading('#ffe27a', 0.95)) : '') +
    at(46, 51, dial(glow ? '#ffb42e' : edition().enamel.light, 0.72), { scale: 2.5 }),
});

const toast = (): string => {
  const { bar, metal } = edition();
  // The plate is 516 by 52 on a sheet of 524 by 60. Placed at 4, 2 it leaves 4 at each side, 2
  // above and 6 below, where the shadow falls. A radius of 26 is half the height, which makes the
  // ends round.
  const { layer, shadow } = layers(516, 52, 26);
  return at(
    4,
    2,
    shadow(3, 2.4) +
      layer(0, OUTLINE) +
      layer(0.8, vertical(METALS[metal].rim)) +
      layer(2.6, vertical([stop(0, bar[1]), stop(0.5, bar[2]), stop(1, bar[3])])) +
      box(18, 4, 480, 15, 8, vertical([stop(0, '#ffffff', 0.26), stop(1, '#ffffff', 0.02)])),
  );
};

/** A plain background for forms. */
const formGround = () => {
  const [top, foot] = edition().window;
  return (
    box(0, 0, WIDTH, HEIGHT, 0, vertical([top, mix(top, foot, 0.6), foot])) +
    ellipse(WIDTH / 2, 0, 520, 170, fading(edition().barLight, 0.16))
  );
};

/**
 * Shared by both tabs and the single frame, so their shapes line up when one picture takes the
 * place of another.
 */
const FRAME = { width: 549, height: 390 };
const TAB = { top: 52, foot: 116, reach: 276 };

/** The body of a window with a tab on its left half. */
const tabOutline = (inset: number, closed: boolean) => {
  // At inset 0 the window spans 5 to 544 across and 52 to 384 down. The shoulder, where the tab
  // meets the body, moves down with the inset as the top does.
  const [left, right, top, foot, shoulder] = [
    5 + inset,
    FRAME.width - 5 - inset,
    TAB.top + inset,
    FRAME.height - 6 - inset,
    TAB.foot + inset,
  ];
  const end = TAB.reach - inset;
  const radius = 20 - inset;
  // True gives the whole window with its tab: at inset 0 the tab's edge slopes from 276, 66 to
  // 284, 116. False gives only the right tab. At inset 4 that one has its top at row 52, level
  // with the front tab, and reaches down to row 180, past the front's shoulder, so an overlap
  // leaves no gap.
  return closed
    ? `M${left} ${top + radius}q0 ${-radius} ${radius} ${-radius}H${end - 16}q12 0 16 14l8 ${shoulder - top - 14}H${right - radius}q${radius} 0 ${radius} ${radius}V${foot - radius}q0 ${radius} ${-radius} ${radius}H${left + radius}q${-radius} 0 ${-radius} ${-radius}Z`
    : `M${FRAME.width - end - 24} ${shoulder + 30}l8 ${top - shoulder - 22}q4 -12 16 -12H${right - radius}q${radius} 0 ${radius} ${radius}V${shoulder + 60}H${FRAME.width - end - 24}Z`;
};

const tabFront = () => {
  const { metal, window, bar, barLight } = edition();
  const frame = linearAt(METALS[metal].frame, [0, TAB.top], [0, FRAME.height]);
  // The stops follow the tab: 0.17 is about row 109, just above the shoulder at 116, and by 0.3,
  // about row 153, only the window's own colours are left.
  const ground = linearAt(
    [
      stop(0, bar[1]),
      stop(0.17, mix(bar[2], window[0], 0.5)),
      stop(0.3, mix(window[0], window[1], 0.3)),
      stop(1, window[1]),
    ],
    [0, TAB.top],
    [0, FRAME.height],
  );
  // The stroke of 2 is centred on this outline, so one unit of it stays visible around the metal
  // frame painted next.
  const outline = tabOutline(0, true);
  return (
    at(0, 3, path(outline, '#000000', { opacity: 0.55, filter: blur(3, 0.05) })) +
    path(outline, OUTLINE, { stroke: OUTLINE, strokeWidth: 2 }) +
    path(outline, frame) +
    path(tabOutline(3, true), ground) +
    stroke(tabOutline(4, true), barLight, 1, { opacity: 0.35 })
  );
};

const tabBack = () => {
  const { bar } = edition();
  const outline = tabOutline(4, false);
  return (
    path(outline, OUTLINE, { stroke: OUTLINE, strokeWidth: 2.4 }) +
    path(outline, vertical([mix(bar[2], '#000000', 0.15), mix(bar[3], '#000000', 0.35)])) +
    stroke(outline, METALS[edition().metal].line.dark, 1.6, { opacity: 0.8 })
  );
};

/** One frame instead of the tabs. */
const singleFrame = () => {
  const { metal, window, bar, barLight } = edition();
  // The same box as the tabbed window at inset 0, 539 by 332, placed at 5, 52. The bar's colours
  // end sooner here, around row 68 of the box, just below the divider at row 56.
  const { layer } = layers(FRAME.width - 10, FRAME.height - TAB.top - 6, 20);
  return at(
    5,
    TAB.top,
    layer(-1, OUTLINE) +
      layer(0, vertical(METALS[metal].frame)) +
      layer(
        3,
        vertical([
          stop(0, bar[1]),
          stop(0.14, mix(bar[2], window[0], 0.5)),
          stop(0.2, mix(window[0], window[1], 0.3)),
          stop(1, window[1]),
        ]),
      ) +
      layer(4, 'none', { stroke: barLight, strokeWidth: 1, opacity: 0.35 }) +
      at((FRAME.width - 10) / 2, 56, lightDivider({ length: 460, spark: true })),
  );
};

/**
 * All areas are merged into one table by name, so a name used in another area too would replace a
 * picture without notice. Where `divider` is spread, the `scale` after it wins over its own 2.
 */
export const frames: Pictures = {
  ...stretched('Modal_Backing_9Slice.png', { width: 40, height: 96, draw: modalBacking }),
  ...stretched('Full_Modal_Header.png', { width: 900, height: 57, draw: modalHeader }),
  ...stretched('Shop_VIP_Divider_Glows.png', { width: 143, height: 71, draw: dividerGlow }),
  ...stretched('Purple_Timer.png', { width: 333, height: 101, draw: timerPlate(calmTone) }),
  ...stretched('Orange_Timer.png', { width: 333, height: 101, draw: timerPlate(() => 'orange') }),
  ...stretched('Red_Timer.png', { width: 333, height: 101, draw: timerPlate(() => 'red') }),
  'Light_Divider.png': { width: 712, height: 243, smooth: true, draw: lightBand },
  'Level_Up/Light_Divider.png': { ...divider(975, 30), scale: 1, smooth: true },
  'Purchase_Flow_Assets/Light_Divider.png': divider(420, 20),
  'Shop_VIP_Divider.png': hairline(200),
  'Settings/Settings_Divider.png': hairline(600),
  'Clock_Icon.png': clockIcon(false),
  'Clock_Icon_Glowing.png': clockIcon(true),
  'Toast_Assets/Background.png': { width: 524, height: 60, scale: 2, draw: toast },
  'Background.png': {
    width: WIDTH,
    height: HEIGHT,
    scale: 1.2,
    smooth: false,
    draw: () => hall({ width: WIDTH, height: HEIGHT }),
  },
  'Mobile_Background_Input_Forms.png': { width: WIDTH, height: HEIGHT, scale: 1, draw: formGround },
  'Tabs_Assets/tab-front.png': { ...FRAME, scale: 2, draw: tabFront },
  'Tabs_Assets/tab-back.png': { ...FRAME, scale: 1.5, draw: tabBack },
  'social/message-background.png': { ...FRAME, scale: 2, draw: singleFrame },
  'FlyOut-star.png': {
    width: 60,
    height: 60,
    scale: 3,
    draw: () => circle(30, 30, 28, fading('#ffe27a', 0.8)) + at(30, 30, glint(28)) + line('M30 30h.01', '#ffffff', 5),
  },
};
