// The inbox, its rows, and the places for friends.
import { label } from '../controls/label';
import { layers } from '../controls/surface';
import { mix } from '../core/colour';
import { roundedBox } from '../core/geometry';
import { horizontal, stop, vertical } from '../core/paint';
import type { Picture, Pictures } from '../core/picture';
import { at, box, group, path, within } from '../core/shapes';
import { edition } from '../editions';
import { gameIcon } from '../icons/gameIcon';
import { GAMES } from '../icons/games';
import { cog } from '../icons/parts/metal';
import { coinPile } from '../objects/coinHeaps';
import { crown } from '../objects/crown';
import { crystalBall } from '../objects/crystalBall';
import { gift } from '../objects/gift';
import { item, polished } from '../objects/item';
import { ticket } from '../objects/ticket';
import { token } from '../objects/token';
import { figureOf } from '../slot/symbol';
import { GOLD, METALS, OUTLINE, SILVER } from '../tones';
import { icon } from './bars';
import { halo } from './poster';
import { signInButton } from './start';

/**
 * Size of each inbox row, shared by the coloured rows and the plain frame.
 */
const ROW = { width: 620, height: 84 };

/** A row of the inbox: the app writes into its middle. */
const row = (ground: () => readonly [string, string], treasure: () => string): Picture => ({
  ...ROW,
  scale: 2,
  draw: () => {
    // Called while drawing, so a ground may depend on the edition. The order is light first, then
    // dark.
    const [light, dark] = ground();
    const shape = roundedBox(0, 0, ROW.width, ROW.height, 14);
    // Everything is clipped to the rounded row, so treasure may overhang its edge. Treasure is
    // moved 104 to the left: a crystal ball given at 500 lands at 396, near the halo's centre at
    // 372. The group fades as a whole, so overlapping coins do not show through each other. The
    // gloss comes last and lies over the treasure too.
    return within(
      shape,
      box(0, 0, ROW.width, ROW.height, 0, horizontal([dark, mix(dark, light, 0.6), light, mix(dark, light, 0.5)])) +
        at(ROW.width * 0.6, 46, halo(190, 0.4)) +
        group(at(-104, 0, treasure()), { opacity: 0.6 }) +
        box(0, 0, ROW.width, ROW.height * 0.4, 0, vertical([stop(0, '#ffffff', 0.2), stop(1, '#ffffff', 0)])),
    );
  },
});

const rowFrame = () => {
  const { metal, bar, window } = edition();
  // The plate is 2 smaller than the sheet and placed at 1, 1, so the outline, one unit larger on
  // each side, ends exactly at the sheet's edge.
  const { layer } = layers(ROW.width - 2, ROW.height - 2, 14);
  return at(
    1,
    1,
    layer(-1, OUTLINE) +
      layer(0, vertical(METALS[metal].frame)) +
      layer(2.2, vertical([bar[1], bar[2], mix(bar[3], window[1], 0.5)])),
  );
};

/**
 * A function, because the edition is known only while drawing. `as const` keeps the result a pair;
 * a plain array of strings would not fit what `row` accepts.
 */
const enamelled = () => [edition().enamel.base, edition().enamel.at(0.12)] as const;

/** An open letter: the flap stands up, and light comes out. */
const openLetter = () => {
  const { light, base, dark } = edition().enamel;
  // Painted from back to front: the raised flap with the inside, the sheet of paper, the front
  // pocket, then its folds. The pocket has to follow the paper, because it hides the lower corners
  // and makes the sheet look tucked in. The third line of writing is shorter, like the end of a
  // paragraph.
  return item(
    path('M-84 -10L0 -78L84 -10V66H-84Z', vertical([dark, base])) +
      box(-58, -54, 116, 90, 6, vertical(['#ffffff', '#f0e8fa'])) +
      path('M-40 -32H40M-40 -16H40M-40 0H16', 'none', { stroke: '#b8a8cc', strokeWidth: 6, strokeLinecap: 'round' }) +
      path('M-84 -10L0 42L84 -10V66Q84 74 76 74H-76Q-84 74 -84 66Z', vertical([light, base])) +
      path('M-82 72L-14 30M82 72L14 30', 'none', { stroke: dark, strokeWidth: 4 }),
  );
};

/** A square sign with two large lines: a phone shows it about 120 points wide. */
const words = (text: readonly [string, string], picture: () => string): Picture => ({
  width: 200,
  height: 200,
  scale: 2.4,
  // The two lines stand at rows 144 and 178 of 200. A third would fall at 212, off the sheet,
  // which is why the text is a pair.
  draw: () =>
    at(100, 70, halo(70) + at(0, -6, picture(), { scale: 0.66 })) +
    text
      .map((line, i) => at(100, 144 + i * 34, label(line, 33, { ink: mix(edition().bar[3], '#000000', 0.3) })))
      .join(''),
});

/**
 * The small cogs follow the large one, so they lie in front where they overlap.
 */
const gears = () =>
  item(cog(66, 10, polished(GOLD), 0.36)) +
  at(70, 50, item(cog(42, 9, polished(SILVER), 0.36))) +
  at(-62, 54, item(cog(34, 8, polished(GOLD), 0.36)));

/**
 * These two games are fixed, so the picture shows the same friends in each edition.
 */
const friends = () =>
  at(-62, 14, figureOf(GAMES.honeyMeadow, { scale: 0.62 })) + at(52, 8, figureOf(GAMES.wispManor, { scale: 0.72 }));

/**
 * An icon is drawn on 300 units from its corner. Moving it by -150 first puts its middle at 0, 0,
 * so the scale shrinks it around its centre, to 180 units.
 */
const peekedGame = () => at(0, 0, at(-150, -150, gameIcon(GAMES.cometFerry).draw()), { scale: 0.6 });

/**
 * Only the coin row takes its ground from the edition; the other three coloured rows have fixed
 * grounds. Opacities multiply: the crown's 0.35 inside the row's 0.6 leaves about 0.21.
 */
export const mail: Pictures = {
  'Mail_Message_Default.png': { ...ROW, scale: 2, draw: rowFrame },
  'mail_icon_open.png': icon(openLetter),
  'Coins_Default.png': row(enamelled, () => at(500, 92, coinPile({ width: 300, height: 60, size: 40, rows: 4 }))),
  'Message_Inbox_Loyalty_Promo.png': row(
    () => ['#0a8f96', '#013444'],
    () => at(440, 54, token({ size: 84 })) + at(520, 46, token({ size: 62 })) + at(576, 60, token({ size: 74 })),
  ),
  'SneakPeek/sneak_peek_background.png': row(
    () => ['#3a6ae0', '#0a1450'],
    () => at(500, 42, crystalBall(), { scale: 0.52 }),
  ),
  'VIP_Message_Assets/VIP_Message_Background.png': row(
    () => ['#b07a1c', '#3a1c04'],
    // Faint, because this row's long subtitle runs across it.
    () => group(at(500, 44, crown(), { scale: 0.5 }), { opacity: 0.35 }),
  ),
  'Coins_Mail_Icon.png': icon(() => at(4, -19, gift())),
  'Loyalty_Mail_Icon.png': icon(() => token({ size: 184 })),
  'SneakPeek/icon_sneak_peek.png': icon(() => peekedGame()),
  'VIP_Message_Assets/VIP_Message_Icon.png': icon(ticket),
  'social/coming-soon.png': words(['COMING', 'SOON'], friends),
  'social/under-maintenance.png': words(['BACK IN A', 'MOMENT'], gears),
  'VIP_Pass.png': { width: 200, height: 140, scale: 1.6, draw: () => at(100, 70, ticket()) },
  'Link_Guest_Account/apple.png': signInButton('apple'),
  'Link_Guest_Account/facebook.png': signInButton('facebook'),
  'Link_Guest_Account/google.png': signInButton('google'),
  'Link_Guest_Account/continueWithMail.png': signInButton('mail'),
};
