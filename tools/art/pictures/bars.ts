// The lobby's two bars and the side menu, with everything on them.
import { button, plate } from '../controls/button';
import { dial } from '../controls/countdown';
import { label, GOLD_LETTERS } from '../controls/label';
import { lightDivider } from '../controls/lightDivider';
import { barFill, type FillName } from '../controls/progressBar';
import { roundButton } from '../controls/roundButton';
import { layers } from '../controls/surface';
import { mix } from '../core/colour';
import { blur } from '../core/filters';
import { glint } from '../core/light';
import { linearAt, stop, vertical } from '../core/paint';
import type { Picture, Pictures } from '../core/picture';
import { at, box, line, path, stroke, within } from '../core/shapes';
import { edition, editionName } from '../editions';
import { coin } from '../objects/coin';
import { clapperboard } from '../objects/clapperboard';
import { crown } from '../objects/crown';
import { envelope } from '../objects/envelope';
import { gift } from '../objects/gift';
import { higherBet } from '../objects/higherBet';
import { padlock } from '../objects/padlock';
import { slotMachine } from '../objects/slotMachine';
import { star } from '../objects/star';
import { target } from '../objects/target';
import { ticket } from '../objects/ticket';
import { token } from '../objects/token';
import { METALS, OUTLINE, SHADOW, TONES, type ToneName } from '../tones';

/** Square pictures of one object, as large as they fit. */
export const icon = (draw: () => string, { size = 100, scale = 2, room = 1.06 } = {}): Picture => ({
  width: size,
  height: size,
  scale,
  draw: () => at(size / 2, size / 2, draw(), { scale: size / 200 / room }),
});

const metalEdge = (outline: string) => {
  const { dark, light } = METALS[edition().metal].line;
  return stroke(outline, OUTLINE, 4.6) + stroke(outline, dark, 2.8) + at(0, -0.5, stroke(outline, light, 1.3));
};

/** Stretched over the width of the screen; the edge lies above the lower end, where its shadow falls. */
const topBacking: Picture = {
  width: 844,
  height: 59,
  scale: 2,
  draw: () => {
    const { bar, barLight } = edition();
    const foot = 50;
    const edge = `M-4 ${foot}H848`;
    const ground = linearAt(
      [stop(0, bar[0]), stop(0.1, bar[1]), stop(0.55, bar[2]), stop(1, bar[3])],
      [0, 0],
      [0, foot],
    );
    return (
      box(-6, foot - 8, 856, 12, 0, SHADOW, { opacity: 0.7, filter: blur(2.6, 0.4) }) +
      box(0, 0, 844, foot, 0, ground) +
      box(0, 0, 844, 1, 0, '#ffffff', { opacity: 0.35 }) +
      box(0, 2, 844, foot * 0.36, 0, vertical([stop(0, '#ffffff', 0.13), stop(1, '#ffffff', 0)])) +
      at(0, -4, line(edge, barLight, 1, { opacity: 0.5 })) +
      metalEdge(edge)
    );
  },
};

const bottomBacking: Picture = {
  width: 844,
  height: 60,
  scale: 2,
  draw: () => {
    const { bar, barLight } = edition();
    const edge = 'M-4 5H848';
    const ground = linearAt([stop(0, bar[0]), stop(0.12, bar[1]), stop(0.5, bar[2]), stop(1, bar[3])], [0, 4], [0, 60]);
    return (
      box(0, 4, 844, 56, 0, ground) +
      box(0, 8, 844, 18, 0, vertical([stop(0, '#ffffff', 0.12), stop(1, '#ffffff', 0)])) +
      at(0, 4, line(edge, barLight, 1, { opacity: 0.6 })) +
      metalEdge(edge)
    );
  },
};

/** The hollow in which the buy button sits. */
const buyBacking = () => {
  const { metal } = edition();
  const { layer } = layers(142, 44, 22);
  return at(
    15,
    0,
    at(0, 3, layer(0, SHADOW, { opacity: 0.6, filter: blur(2.4) })) +
      layer(-0.8, OUTLINE) +
      layer(0, vertical(METALS[metal].rim)) +
      layer(2, '#0a0410'),
  );
};

type Half = 'whole' | 'left' | 'right';

/** A face of the buy button. The halves have a round and a straight end, and meet in the middle. */
const buyFace = (tone: ToneName, part: Half): Picture => {
  const width = part === 'whole' ? 136 : 68;
  return {
    width,
    height: 42,
    scale: 4,
    draw: () => {
      const face = at(part === 'right' ? -68 : 0, 0.5, plate({ width: 136, height: 39, tone, metal: edition().metal }));
      if (part === 'whole') return face;
      const seam = part === 'left' ? 67.2 : 0.8;
      return within(`M0 0H68V42H0Z`, face) + stroke(`M${seam} 3V37`, TONES[tone].ink, 1.6, { opacity: 0.7 });
    },
  };
};

/** Level sign: a star in a shield of the edition's metal. */
const levelShield = () => star();

/** Units of an entry's drawing for each percent of the bar's height. */
const ENTRY_UNIT = 85 / 130;

/**
 * An entry of the lower bar: a picture that rises over the bar, and its name. The canvas follows the height that the
 * theme gives the entry, in percent of the bar, so that all names come out at one size on one line.
 */
const entry = (text: string, draw: () => string, percent = () => 130): Picture => ({
  width: 104,
  get height() {
    return Math.round(percent() * ENTRY_UNIT);
  },
  scale: 3,
  draw: () => {
    const height = Math.round(percent() * ENTRY_UNIT);
    const size = height * 0.73;
    const letters = label(text, 11.5, { ink: mix(edition().bar[3], '#000000', 0.35), inkWidth: 3.2, depth: 0.8 });
    return at(52, height - 18 - size / 2, draw(), { scale: size / 200 }) + at(52, height - 10, letters);
  },
});

const roomPercent = () => 150;
const rewardsPercent = () => (editionName() === 'dmu' || editionName() === 'plix' ? 150 : 170);

/** Under the chest: a plate with a clock, beside which the app writes the time left. */
const waitingPlate: Picture = {
  width: 142,
  height: 56,
  scale: 3,
  draw: () => {
    const { metal, window } = edition();
    const { layer, shadow } = layers(118, 26, 13);
    return (
      at(
        17,
        15,
        shadow(2, 1.6) +
          layer(-0.8, OUTLINE) +
          layer(0, vertical(METALS[metal].rim)) +
          layer(1.8, vertical(['#000000', mix(window[1], '#000000', 0.3), window[1]])),
      ) + at(24, 28, dial(edition().enamel.light, 0.7), { scale: 1.12 })
    );
  },
};

const collectPlate: Picture = {
  width: 142,
  height: 56,
  scale: 3,
  draw: () =>
    at(
      17,
      13,
      button({ width: 108, height: 26, radius: 13, tone: edition().buttons.primary, label: 'COLLECT', size: 14 }),
    ) + at(116, 17, glint(6)),
};

const ENTRY = { width: 288, height: 104 };

/** An entry of the side menu: a band across the panel, with a lit rim when its room is open. */
const sideEntry = (lit: boolean): Picture => ({
  ...ENTRY,
  scale: 2,
  draw: () => {
    const { hall, bar, barLight, metal } = edition();
    const shape = (inset: number) => {
      const [top, foot, right, round] = [3 + inset, 95 - inset, 280 - inset, 40 - inset];
      return `M-4 ${top}H${right - round}q${round} 0 ${round} ${round}V${foot - round}q0 ${round} ${-round} ${round}H-4Z`;
    };
    const ground = lit
      ? vertical([bar[2], bar[3], mix(bar[3], '#000000', 0.35)])
      : vertical([stop(0, bar[1]), stop(0.5, mix(bar[2], bar[1], 0.3)), stop(1, bar[3])]);
    return (
      at(0, 4, path(shape(0), '#000000', { opacity: 0.5, filter: blur(2.4, 0.1) })) +
      path(shape(0), OUTLINE, { stroke: OUTLINE, strokeWidth: 2 }) +
      path(shape(0), vertical(METALS[metal].rim)) +
      path(shape(2.6), mix(hall[3], '#000000', 0.4)) +
      path(shape(3.6), ground) +
      path(
        'M-4 8H236Q262 8 268 26Q260 46 236 46H-4Z',
        vertical([stop(0, '#ffffff', lit ? 0.1 : 0.2), stop(1, '#ffffff', 0.03)]),
      ) +
      (lit
        ? stroke(shape(6), '#ffd75a', 9, { opacity: 0.7, filter: blur(3, 0.1) }) + stroke(shape(4), '#fff3c0', 4)
        : stroke(shape(4.6), barLight, 1, { opacity: 0.35 }))
    );
  },
});

/** The side menu's handle. It is free-standing, and flipped while the menu is open. */
const sideHandle: Picture = {
  width: 47,
  height: 173,
  scale: 3,
  draw: () => {
    const { bar, metal } = edition();
    const { layer, shadow } = layers(35, 148, 17.5);
    const gloss = vertical([stop(0, '#ffffff', 0.34), stop(1, '#ffffff', 0.02)]);
    return (
      at(
        6,
        11,
        at(0, 2, shadow(2, 1.6)) +
          layer(-0.8, OUTLINE) +
          layer(0, vertical(METALS[metal].frame)) +
          layer(2.4, OUTLINE) +
          layer(3, vertical([bar[0], bar[1], bar[2], bar[3]])),
      ) +
      box(11.5, 17, 24, 58, 12, gloss) +
      at(24, 85, line('M-5 -12L6 0L-5 12', OUTLINE, 9.5) + line('M-5 -12L6 0L-5 12', vertical(GOLD_LETTERS), 5.5))
    );
  },
};

const fillPart = (fill: FillName, end: boolean): Picture => ({
  width: end ? 20 : 40,
  height: 40,
  scale: 2,
  draw: () =>
    end
      ? within('M0 0H20V40H0Z', at(-80, 0, barFill(100, 40, fill)))
      : within('M0 0H40V40H0Z', at(-44, 0, barFill(220, 40, fill))),
});

const hollowPart = (end: boolean): Picture => ({
  width: end ? 24 : 40,
  height: 48,
  scale: 2,
  draw: () => {
    const { layer } = layers(240, 48, 24);
    const hollow =
      layer(0, vertical(METALS[edition().metal].rim)) + layer(2, vertical(['#000000', edition().window[1]]));
    return end ? within('M0 0H24V48H0Z', at(-216, 0, hollow)) : within('M0 0H40V48H0Z', at(-100, 0, hollow));
  },
});

const vipEntry = (locked: boolean) => () => crown() + (locked ? at(44, 46, padlock(), { scale: 0.52 }) : '');

export const bars: Pictures = {
  'Top_Bar_Backing.png': topBacking,
  'TopBarIAP_Backing.png': { width: 172, height: 52, scale: 3, draw: buyBacking },
  'Top_Bar_Assets/IAP_Whole.png': buyFace('green', 'whole'),
  'Top_Bar_Assets/IAP_WholeSale.png': buyFace('red', 'whole'),
  'Top_Bar_Assets/IAP_SplitGreen.png': buyFace('green', 'left'),
  'Top_Bar_Assets/IAP_SplitSale.png': buyFace('red', 'left'),
  'Top_Bar_Assets/IAP_SplitPink.png': buyFace('pink', 'right'),
  'Top_Bar_Assets/Home_Button.png': {
    width: 60,
    height: 60,
    scale: 3,
    draw: () => at(30, 29, roundButton({ size: 53, sign: 'home' })),
  },
  'Top_Bar_Assets/Menu_Hamburger.png': {
    width: 43,
    height: 33,
    scale: 5,
    draw: () => at(21.5, 15.5, roundButton({ size: 30, sign: 'menu' })),
  },
  'Top_Bar_Assets/Coin_Icon.png': icon(() => coin({ size: 196 })),
  'Top_Bar_Assets/loyalty-icon.png': icon(() => token({ size: 196 }), { size: 100, room: 1.4 }),
  'Top_Bar_Assets/EXP_Shield.png': icon(levelShield),
  'Top_Bar_Assets/VIP_Ticket.png': {
    width: 100,
    height: 70,
    scale: 3,
    draw: () => at(50, 35, ticket(), { scale: 0.5 }),
  },
  'Coin_Icon.png': icon(() => coin({ size: 196 })),
  'Coin_Assets/Coin_Icon.png': icon(() => coin({ size: 196 })),
  'loyalty-icon.png': icon(() => token({ size: 196 }), { size: 100, room: 1.4 }),
  'Bottom_Bar_Assets/Backing.png': bottomBacking,
  'Divider.png': {
    width: 6,
    height: 96,
    scale: 2,
    draw: () => at(3, 48, lightDivider({ length: 94, upright: true, spark: false, colour: edition().barLight })),
  },
  'Bottom_Bar_Assets/WATCH.png': entry('WATCH & EARN', clapperboard),
  'Bottom_Bar_Assets/MAIL.png': entry('MAIL', envelope),
  'Bottom_Bar_Assets/MISSIONS.png': entry('MISSIONS', target),
  'Bottom_Bar_Assets/REWARDS.png': entry('REWARDS', gift, rewardsPercent),
  'Bottom_Bar_Assets/SLOTS.png': entry('SLOTS', slotMachine, roomPercent),
  'Bottom_Bar_Assets/VIP_Room.png': entry('VIP ROOM', vipEntry(false), roomPercent),
  'Bottom_Bar_Assets/VIP_Entry_Locked.png': entry('VIP ROOM', vipEntry(true), roomPercent),
  'Bottom_Bar_Assets/KLX_Missions_Icon_Text.png': {
    width: 120,
    height: 30,
    scale: 3,
    draw: () => at(60, 15, label('MISSIONS', 19, { ink: mix(edition().bar[3], '#000000', 0.35), inkWidth: 5 })),
  },
  'Timed_Bonus_Assets/Timer_WAITING.png': waitingPlate,
  'Timed_Bonus_Assets/Timer_COLLECT.png': collectPlate,
  'SideBar_Assets/sidebar-button.png': sideEntry(false),
  'SideBar_Assets/sidebar-button-highlighted.png': sideEntry(true),
  'SideBar_Assets/sidebar-arrow-button.png': sideHandle,
  'Bars_Assets/Bar_Inset.png': hollowPart(false),
  'Bars_Assets/Bar_Inset_End.png': hollowPart(true),
  'Bars_Assets/EXP_Bar_Fill.png': fillPart('gold', false),
  'Bars_Assets/EXP_Bar_Fill_End.png': fillPart('gold', true),
  'Bars_Assets/Challenge_Bar_Fill.png': fillPart('green', false),
  'Bars_Assets/Challenge_Bar_Fill_End.png': fillPart('green', true),
  'Level_Up/Max_Bet.png': icon(higherBet),
};
