// The shop, its offers, and what a purchase ends with.
import { label } from '../controls/label';
import { layers } from '../controls/surface';
import { mix } from '../core/colour';
import { blur } from '../core/filters';
import { points, rounded } from '../core/geometry';
import { glint } from '../core/light';
import { fading, stop, vertical } from '../core/paint';
import type { Picture, Pictures } from '../core/picture';
import { at, feathered, box, circle, ellipse, group, line, path, stroke, swollen } from '../core/shapes';
import { edition } from '../editions';
import { coinPile } from '../objects/coinHeaps';
import { crown } from '../objects/crown';
import { gift } from '../objects/gift';
import { item } from '../objects/item';
import { token } from '../objects/token';
import { METALS, OUTLINE, SHADOW, TONES, type ToneName } from '../tones';
import { coinsBought, passBought } from './celebration';
import { offers } from './offers';
import { halo, headline } from './poster';
import { shopPanels } from './shopPanels';
import { stretched } from './stretched';

/** An open frame: its middle shows the picture of the sale. */
const shopFrame = () => {
  const { metal } = edition();
  const ring = (inset: number, width: number, colour: string) =>
    box(inset + width / 2, inset + width / 2, 34 - 2 * inset - width, 34 - 2 * inset - width, 8 - inset, 'none', {
      stroke: colour,
      strokeWidth: width,
    });
  return ring(0, 5, OUTLINE) + ring(0.7, 3.4, vertical(METALS[metal].frame)) + ring(1.2, 0.8, '#ffffff66');
};

const ROWS = {
  purple: () => {
    const { bar, window } = edition();
    return {
      ground: [bar[1], bar[2], mix(bar[3], window[1], 0.4)],
      cap: [bar[0], bar[1], bar[2]],
      edge: METALS[edition().metal].rim,
    };
  },
  gold: () => ({
    ground: ['#fff0a8', '#ffcf3a', '#f0a010'],
    cap: ['#fff8d0', '#ffdc5a', '#ffb81f'],
    edge: METALS.gold.rim,
  }),
};
type RowTone = keyof typeof ROWS;

/** A row of the list: stretched sideways and down, so its ornament is a plain edge. */
const row = (tone: RowTone): Picture => ({
  width: 455,
  height: 39,
  scale: 3,
  draw: () => {
    const { ground, edge } = ROWS[tone]();
    const { layer } = layers(453, 37, 7);
    return at(
      1,
      1,
      layer(-0.8, OUTLINE) +
        layer(0, vertical(edge)) +
        layer(1.4, vertical(ground)) +
        box(4, 2.6, 445, 12, 5, vertical([stop(0, '#ffffff', 0.42), stop(1, '#ffffff', 0.04)])),
    );
  },
});

const rowCap = (tone: RowTone): Picture => ({
  width: 56,
  height: 39,
  scale: 3,
  draw: () => {
    const { cap, edge } = ROWS[tone]();
    return (
      path('M8 1H56V38H8Q1 38 1 31V8Q1 1 8 1Z', vertical(edge)) +
      path('M8.6 2.4H56V36.6H8.6Q2.4 36.6 2.4 30.4V8.6Q2.4 2.4 8.6 2.4Z', vertical(cap))
    );
  },
});

const rowTriangle = (tone: RowTone): Picture => ({
  width: 14,
  height: 39,
  scale: 3,
  draw: () =>
    path('M0 1.6L13 19.5L0 37.4Z', vertical(ROWS[tone]().cap)) +
    stroke('M0 1.6L13 19.5L0 37.4', ROWS[tone]().edge[3]![1], 1, { opacity: 0.7 }),
});

/** A small ribbon on the picture of a package. */
const flag = (text: string, tone: ToneName): Picture => ({
  width: 76,
  height: 17,
  scale: 5,
  draw: () => {
    const { light, upper, lower, ink } = TONES[tone];
    const band = 'M1 2.5H75L71 8.5L75 14.5H1L5 8.5Z';
    const size = Math.min(10, 76 / text.length);
    return (
      at(0, 1, path(band, SHADOW, { opacity: 0.5, filter: blur(0.8, 0.1) })) +
      path(band, vertical([mix(light, upper, 0.5), upper, lower]), {
        stroke: ink,
        strokeWidth: 0.9,
        strokeLinejoin: 'round',
      }) +
      line('M4 3.8H72M4 13.2H72', '#ffe07a', 0.6) +
      at(38, 8.5, label(text, size, { ink, inkWidth: 2, depth: 0.4 }))
    );
  },
});

/** The tile of a VIP pass. Its shadow lies in the margin given by its nine-slice record. */
const passTile = () => {
  const { metal, window, bar } = edition();
  const { layer, shadow } = layers(35, 34, 8);
  return at(
    7,
    4,
    shadow(3.4, 2.4, 0.55) +
      layer(-0.6, OUTLINE) +
      layer(0, vertical(METALS[metal].frame)) +
      layer(1.4, vertical([bar[1], mix(bar[2], window[1], 0.4), window[1]])),
  );
};

const passLight = () => feathered(300, 110, 10, at(150, 58, halo(150, 0.34)));

/** The head of a pass: the more days, the more crowns. */
const passHead = (count: number): Picture => ({
  width: 300,
  height: 110,
  scale: 1.6,
  draw: () => {
    const places = [[150], [108, 192], [80, 220, 150]][count - 1]!;
    return (
      passLight() +
      places
        .map((x, i) => at(x, i === 2 ? 52 : 58, crown(), { scale: i === 2 || count === 1 ? 0.52 : 0.42 }))
        .join('') +
      at(44, 30, glint(8)) +
      at(258, 78, glint(7))
    );
  },
});

const freeHead: Picture = {
  width: 300,
  height: 110,
  scale: 1.6,
  draw: () => passLight() + at(96, 58, gift(), { scale: 0.5 }) + at(200, 62, headline('FREE', 140, 40, 0.1)),
};

/** A glowing plate for the time that a sale lasts. */
const saleBadge = () => {
  const { layer } = layers(116, 42, 21);
  return (
    ellipse(70, 35.5, 69, 35, fading('#ffb42e', 0.85)) +
    at(
      12,
      14,
      layer(-1, OUTLINE) +
        layer(0, vertical(METALS.gold.rim)) +
        layer(2, vertical(['#7a1400', '#d83a10', '#ff8a2a'])) +
        box(12, 4, 92, 11, 6, '#ffffff', { opacity: 0.25 }),
    )
  );
};

const WARNING = rounded(points('0,-82 88,74 -88,74'), 18);

export const warning = () =>
  item(
    path(WARNING, vertical(['#fff7b8', '#ffd83a', '#f59a00'])) +
      stroke(WARNING, '#b85a00', 7) +
      stroke(rounded(points('0,-62 70,62 -70,62'), 12), '#fffbe0', 3, { opacity: 0.8 }) +
      path('M-13 -30Q0 -40 13 -30L7 24H-7Z', '#4a1400') +
      circle(0, 46, 10, '#4a1400'),
  );

/** Two speech bubbles, for customer support. */
const talk = () => {
  const bubble = (colours: readonly string[], dots: string) => {
    const shape = 'M-62 -44H62Q80 -44 80 -26V18Q80 36 62 36H-10L-36 62V36H-62Q-80 36 -80 18V-26Q-80 -44 -62 -44Z';
    return (
      swollen(shape, OUTLINE, 4) +
      path(shape, vertical(colours)) +
      path('M-62 -38H62Q74 -38 74 -26V-12Q0 4 -74 -12V-26Q-74 -38 -62 -38Z', '#ffffff', { opacity: 0.3 }) +
      [-34, 0, 34].map((x) => circle(x, -3, 10, dots)).join('')
    );
  };
  const { light, base, dark } = edition().enamel;
  return group(
    at(42, 30, bubble(['#ffffff', '#f2ecfa', '#d2c6e4'], dark), { scale: -0.74, turn: 180 }) +
      at(-26, -14, bubble([light, base, dark], '#ffffff')),
    {},
  );
};

export const shop: Pictures = {
  ...stretched('Popup_framing.png', { width: 34, height: 34, draw: shopFrame }),
  ...shopPanels,
  ...offers,
  'Coin_Store_Assets/Glowing_Container.png': { width: 140, height: 71, scale: 3, draw: saleBadge },
  'Coin_Store_Assets/Item_Row_Purple.png': row('purple'),
  'Shop_Gold_Backing.png': row('gold'),
  'Shop_Purple_Cap.png': rowCap('purple'),
  'Shop_Gold_Cap.png': rowCap('gold'),
  'Shop_Purple_TriangleDivider.png': rowTriangle('purple'),
  'Shop_Gold_TriangleDivider.png': rowTriangle('gold'),
  'Shop_AMAZING.png': flag('AMAZING', 'red'),
  'Shop_BEST_DEAL.png': flag('BEST DEAL', 'green'),
  'Shop_POPULAR.png': flag('POPULAR', 'violet'),
  'Coin_Store_Assets/loyalty-icon-bonus.png': {
    width: 100,
    height: 100,
    scale: 1.5,
    draw: () => at(50, 50, token({ size: 92 })),
  },
  ...stretched('Tile_Backer_9slice.png', { width: 49, height: 49, draw: passTile }),
  'VIP_Access_Store_Tile_1_Promo.png': passHead(1),
  'VIP_Access_Store_Tile_2_Promo.png': passHead(2),
  'VIP_Access_Store_Tile_3_Promo.png': passHead(3),
  'VIP_Access_Store_Promo_Free.png': freeHead,
  'Promo_Links_Assets/Coin_Graphic_Sale.png': {
    width: 254,
    height: 157,
    scale: 2,
    draw: () =>
      at(127, 84, halo(122, 0.58)) +
      at(127, 136, coinPile({ width: 200, height: 84, size: 40, rows: 6 })) +
      at(60, 36, glint(10)),
  },
  'Purchase_Flow_Assets/Pile_of_Coins.png': coinsBought,
  'Purchase_Flow_Assets/Warning_Symbol.png': {
    width: 120,
    height: 120,
    scale: 2,
    draw: () => at(60, 60, warning(), { scale: 0.56 }),
  },
  'Settings/exclamationIcon.png': {
    width: 120,
    height: 120,
    scale: 2,
    draw: () => at(60, 60, warning(), { scale: 0.56 }),
  },
  'Purchase_Flow_Assets/Message_Chat_Box.png': { width: 240, height: 160, scale: 2, draw: () => at(120, 80, talk()) },
  'VIP_Assets/Purchase_Succeeded.png': passBought,
};
