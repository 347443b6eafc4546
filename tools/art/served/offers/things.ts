// The rewards for loyalty points, in the style of the other objects: a box from -100 to 100.
import { material } from '../../core/colour';
import { points, roundedBox, rounded, star, times } from '../../core/geometry';
import { word } from '../../core/lettering';
import { horizontal, linear, radial, stop, vertical } from '../../core/paint';
import { at, box, circle, ellipse, line, mirrored, path, swollen, within } from '../../core/shapes';
import { bead, embossed, item, jewel, polished, sheen } from '../../objects/item';
import { GOLD, PINK, RAMPS, SILVER, VIOLET } from '../../tones';

/**
 * These three tints are made once, when the module loads, and shared by the drawings below, so a
 * change to the green shows in the hotel, the spa and the cocktail alike.
 */
const LEAF = material(RAMPS.green);
const RED = material(RAMPS.red);
const TEAL = material(RAMPS.teal);

/** Dinner, still under its cover. */
export const dinner = () => {
  // Used twice: as the dome itself and as the clip for its lower shade, whose path runs down to y
  // 30, past the dome's flat edge at 26.
  const cover = 'M-74 26C-74 -34 -40 -62 0 -62C40 -62 74 -34 74 26Z';
  const silver = linear(
    [
      stop(0, SILVER.base),
      stop(0.18, SILVER.white),
      stop(0.34, SILVER.pale),
      stop(0.7, SILVER.light),
      stop(1, SILVER.dark),
    ],
    [0, 0],
    [1, 0.1],
  );
  const steam = 'M-30 -70Q-40 -82 -30 -92M0 -84Q-10 -94 0 -100M30 -70Q20 -82 30 -92';
  // The darker ellipse lies 5 lower than the tray and shows as its thickness. The gold band comes
  // after the dome, since it has to cover the dome's lower edge at y 26.
  return item(
    line(steam, '#ffffff', 5, { opacity: 0.75 }) +
      ellipse(0, 42, 94, 20, SILVER.dark) +
      ellipse(0, 37, 94, 20, sheen(SILVER)) +
      ellipse(0, 34, 78, 14, vertical([SILVER.at(0.3), SILVER.at(0.62)])) +
      path(cover, silver, { filter: embossed(SILVER, 3) }) +
      within(cover, path('M-74 10Q0 34 74 10V30H-74Z', SILVER.dark, { opacity: 0.4 })) +
      path('M-58 4C-56 -28 -38 -46 -18 -52C-34 -36 -42 -18 -42 6Z', '#ffffff', { opacity: 0.85 }) +
      box(-76, 20, 152, 11, 5.5, polished(GOLD)) +
      bead(0, -70, 11, GOLD),
  );
};

/** A night in the casino's hotel. */
export const hotel = () => {
  // The height follows from the top, so each tower ends on the ground line at y 84: a top of -66
  // gives a height of 150.
  const tower = (x: number, y: number, width: number, colour: readonly string[]) =>
    box(x, y, width, 84 - y, 4, horizontal(colour), { filter: embossed(VIOLET, 2) });
  const windows = (x: number, y: number, columns: number, rows: number) =>
    times(columns * rows, (i) => {
      const [column, row] = [i % columns, Math.floor(i / columns)];
      // A fixed rule instead of chance, so the same windows stay dark in every drawing. With 4
      // columns, window 11 is in column 3, and 77 + 3 = 80 divides by 5: dark. Window 5 is in
      // column 1 and gives 36: lit.
      const lit = (i * 7 + column) % 5 !== 0;
      return box(x + column * 17, y + row * 19, 10, 12, 2, lit ? vertical(['#fff8c8', '#ffc23a']) : '#2a0a5c');
    }).join('');
  // The middle tower is drawn after the side ones and overlaps them, from x -42 to 42. The side
  // windows therefore keep to the strips that stay visible, starting at -78 and 52; a wider middle
  // tower would cover them or crowd them.
  return item(
    tower(-86, -18, 62, ['#5a1ea8', '#9a5cf0', '#4a1090']) +
      tower(26, -18, 62, ['#4a1090', '#9a5cf0', '#5a1ea8']) +
      tower(-42, -66, 84, ['#7a2fd0', '#c58aff', '#6a1fc0']) +
      box(-48, -72, 96, 10, 4, polished(GOLD)) +
      windows(-78, -6, 2, 4) +
      windows(52, -6, 2, 4) +
      windows(-30, -52, 4, 5) +
      path('M-18 84V58A18 18 0 0 1 18 58V84Z', vertical(['#fff6c0', '#ffb02a']), {
        stroke: GOLD.dark,
        strokeWidth: 3,
      }) +
      line('M0 42V84', GOLD.dark, 2.6) +
      path('M-30 46H30L38 58H-38Z', vertical([PINK.light, PINK.dark])) +
      times(3, (i) =>
        at((i - 1) * 26, -84, path(star(5, 10, 4.8), GOLD.light, { stroke: GOLD.dark, strokeWidth: 1.4 })),
      ).join('') +
      box(-94, 82, 188, 8, 3, vertical([LEAF.light, LEAF.dark])),
  );
};

/** Two masks: an evening at the theatre. */
export const show = () => {
  // The sign of the second argument picks both the eyes and the mouth, so the two can't disagree
  // within one mask.
  const mask = (colour: typeof GOLD, smile: 1 | -1) => {
    const face = 'M-44 -42Q0 -54 44 -42Q50 8 28 34Q12 52 0 54Q-12 52 -28 34Q-50 8 -44 -42Z';
    // Just the right eye, from x 10 to 34; mirroring adds the left one. It arches upwards for the
    // smile and sags for the frown.
    const eye = smile > 0 ? 'M10 -16Q22 -28 34 -16Q22 -20 10 -16Z' : 'M10 -18Q22 -6 34 -18Q22 -12 10 -18Z';
    const mouth =
      smile > 0 ? 'M-24 14Q0 28 24 14Q14 42 0 42Q-14 42 -24 14Z' : 'M-22 36Q0 10 22 36Q12 28 0 28Q-12 28 -22 36Z';
    // The stroke in the same ink as the fill, with round joins, widens the narrow eyes and mouth
    // by 1.5 on each side and softens their pointed corners.
    return (
      path(face, linear([colour.white, colour.pale, colour.light, colour.base], [0.1, 0], [0.8, 1]), {
        filter: embossed(colour, 3.4),
        stroke: colour.dark,
        strokeWidth: 2,
      }) +
      mirrored(path(eye, colour.ink, { stroke: colour.ink, strokeWidth: 3, strokeLinejoin: 'round' })) +
      path(mouth, colour.ink, { stroke: colour.ink, strokeWidth: 3, strokeLinejoin: 'round' })
    );
  };
  const ribbon = 'M-60 -62Q-92 -40 -86 -2Q-70 -16 -74 22M60 -62Q92 -40 86 -2Q70 -16 74 22';
  // The ribbon is drawn twice, 11 wide in the dark tint and then 7 wide in the light one, which
  // leaves an edge of 2 on either side. The gold mask comes last and overlaps the silver one.
  return item(
    line(ribbon, PINK.dark, 11) +
      line(ribbon, PINK.light, 7) +
      at(30, -14, mask(SILVER, -1), { scale: 0.94, turn: 14 }) +
      at(-26, 16, mask(GOLD, 1), { scale: 1.06, turn: -10 }),
  );
};

/** Stones, a flower and a candle: an afternoon in the spa. */
export const spa = () => {
  const pebble = (y: number, half: number) =>
    ellipse(0, y, half, 15, radial(['#a8b4c8', '#5c6880', '#2c3448'], { centre: [0.4, 0.2], radius: 0.8 }), {
      stroke: '#1c2234',
      strokeWidth: 2,
    });
  // The petal's base is at the origin, so turning it keeps the base in place and all petals meet
  // in one point.
  const petal = (turn: number, colour: readonly string[]) =>
    at(
      0,
      0,
      path('M0 0C-17 -18 -15 -42 0 -56C15 -42 17 -18 0 0Z', vertical(colour), { stroke: PINK.dark, strokeWidth: 1.6 }),
      { turn },
    );
  // The outer petals go first and the upright one last, so the flower closes towards its middle.
  const flower =
    [-74, 74, -46, 46].map((turn) => petal(turn, [PINK.pale, PINK.light])).join('') +
    [-22, 22, 0].map((turn) => petal(turn, ['#ffffff', PINK.pale, PINK.light])).join('');
  // From the bottom up: the pebbles are 30 high but only 24 and 22 apart, so each rests on the one
  // before and hides its upper edge. The flame starts at y 12, where the wick ends.
  return item(
    pebble(70, 62) +
      pebble(46, 46) +
      pebble(24, 32) +
      at(-4, 14, flower) +
      box(56, 22, 30, 58, 5, horizontal(['#fff6e0', '#ffffff', '#e8c8a0'])) +
      line('M71 22V12', '#4a2a10', 3) +
      path('M71 12C60 2 66 -8 71 -18C76 -8 82 2 71 12Z', vertical(['#fffbe0', '#ffc23a', '#ff7a1a'])) +
      path('M-92 82Q-60 58 -46 76Q-66 90 -92 82Z', vertical([LEAF.light, LEAF.dark]), {
        stroke: LEAF.ink,
        strokeWidth: 1.6,
      }),
  );
};

/** A shopping bag from the casino's shop. */
export const shopping = () => {
  const bag = rounded(points('-62,-28 62,-28 72,86 -72,86'), 7);
  // The ends reach y -26, two units below the bag's upper edge, and the handle is drawn before the
  // bag, which hides them.
  const handle = 'M-28 -26C-30 -82 30 -82 28 -26';
  return item(
    line(handle, GOLD.dark, 10) +
      line(handle, GOLD.light, 6) +
      jewel(bag, {
        enamel: PINK,
        rim: 5,
        gloss:
          path('M-62 -28H-8L-26 90H-76Z', '#ffffff', { opacity: 0.22 }) +
          box(-80, -30, 160, 20, 0, vertical([stop(0, PINK.ink, 0.5), stop(1, PINK.ink, 0)])),
      }) +
      at(0, 34, swollen(star(5, 30, 15), GOLD.dark, 4) + path(star(5, 30, 15), polished(GOLD))),
  );
};

/** A tall glass with fruit and a straw. */
export const cocktail = () => {
  // Drawn twice: as a pale fill behind the drink, then as a bare outline over the drink and the
  // ice, so the rim stays unbroken. The drink's own outline is slightly narrower and must follow
  // any change to this one.
  const glass = 'M-46 -44H46L34 46Q30 60 0 60Q-30 60 -34 46Z';
  const drink = 'M-43 -26H43L33 45Q29 56 0 56Q-29 56 -33 45Z';
  return item(
    line('M14 -40L34 -92L56 -96', '#ffffff', 10) +
      line('M14 -40L34 -92L56 -96', PINK.light, 6, { strokeDasharray: '7 9', strokeLinecap: 'butt' }) +
      path(glass, '#e8fbff', { opacity: 0.85 }) +
      path(drink, vertical(['#ffe27a', '#ff9a3a', '#f0406a'])) +
      path('M-38 -30H-24L-18 44L-28 44Z', '#ffffff', { opacity: 0.55 }) +
      ellipse(0, -26, 43, 7, '#ffd88a', { opacity: 0.9 }) +
      [-18, 8]
        .map((x, i) =>
          at(x, -12 + i * 14, box(-10, -10, 20, 20, 4, '#ffffff', { opacity: 0.45 }), { turn: 18 - i * 40 }),
        )
        .join('') +
      path(glass, 'none', { stroke: '#ffffff', strokeWidth: 4 }) +
      at(
        -44,
        -46,
        circle(0, 0, 25, LEAF.dark) +
          circle(0, 0, 22, '#e8ffb0') +
          times(8, (i) => at(0, 0, path('M-5 -18H5L0 -2Z', LEAF.light), { turn: i * 45 })).join(''),
      ) +
      box(-6, 58, 12, 18, 2, '#dff4ff') +
      ellipse(0, 80, 36, 8, vertical(['#ffffff', '#a8cce8'])),
  );
};

/** A free-play voucher for the casino. */
export const freePlay = () => {
  const sheet = rounded(points('-84,-50 84,-50 84,50 -84,50'), 10);
  // The whole ticket is laid out upright and tilted once at the end. The dotted line at x 46
  // divides the panel, which runs from -76 to 76: the words centre on -16, about the middle of the
  // left part, and the star on 61, the middle of the stub. Its dashes are 0.1 long, so they read
  // as dots only with round line ends.
  return item(
    at(
      0,
      0,
      path(sheet, polished(GOLD), { filter: embossed(GOLD) }) +
        path(roundedBox(-76, -42, 152, 84, 6), vertical([TEAL.light, TEAL.base, TEAL.dark])) +
        path('M-76 -42H76V-8Q0 10 -76 -8Z', '#ffffff', { opacity: 0.2 }) +
        line('M46 -38V38', TEAL.pale, 3, { strokeDasharray: '.1 8' }) +
        at(-16, 6, word('FREE', 38, { ink: TEAL.ink, inkWidth: 8 })) +
        at(-16, 33, word('PLAY', 27, { ink: TEAL.ink, inkWidth: 7, fill: '#ffe98a' })) +
        at(61, 0, path(star(5, 13, 6), '#ffe98a', { stroke: TEAL.ink, strokeWidth: 2 })),
      { turn: -10 },
    ),
  );
};

/** A club jacket: wool, leather sleeves and ribbed cuffs. */
export const jacket = () => {
  const body = 'M-20 -72H20L52 -58L48 72H-48L-52 -58Z';
  const sleeve = 'M50 -59Q70 -52 76 -20L88 58L62 64L46 -8Z';
  // A wide dark line with a thin gold one along its middle. It follows whatever path it gets, so
  // cuffs, collar and hem share one look; the butt ends stop them flush with the cloth.
  const ribbed = (outline: string) =>
    line(outline, RED.ink, 12, { strokeLinecap: 'butt' }) + line(outline, GOLD.light, 2);
  // The sleeves come before the body, which covers their inner edge and so hides the seam. The
  // hem's line is 12 wide around y 76, so it ends at 82, just where the front opening stops. The
  // buttons sit at x 5, beside that opening, 22 apart from y -30 to 58.
  return item(
    mirrored(
      path(sleeve, horizontal(['#fffaf0', '#d8bc94']), { stroke: '#6c4c2c', strokeWidth: 1.6 }) +
        line('M62 8Q70 12 78 6M64 20Q72 24 80 18', '#a88860', 1.4) +
        ribbed('M64 68L88 63'),
    ) +
      path(body, vertical([RED.base, RED.dark]), { filter: embossed(RED, 3), stroke: RED.ink, strokeWidth: 2 }) +
      path('M-20 -72H20L0 -48Z', '#2c0810') +
      mirrored(ribbed('M22 -72Q18 -54 2 -46') + line('M28 24L38 50', '#fff0d8', 4)) +
      ribbed('M-48 76H48') +
      line('M0 -44V82', RED.ink, 2) +
      times(5, (i) => bead(5, -30 + i * 22, 3.2, GOLD)).join('') +
      at(-27, -20, swollen(star(5, 14, 6.4), '#fff0d8', 2.4) + path(star(5, 14, 6.4), GOLD.base)),
  );
};
