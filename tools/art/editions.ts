// Everything in the pictures that varies by edition. Drawing code reads it through `edition()`.
import { material, type Material } from './core/colour';
import { GOLD, RAMPS, TEAL, type Metal, type ToneName } from './tones';

/** Four tones of one surface, from light to dark. */
type Surface = readonly [string, string, string, string];

/** The casino's rooms: one composition, its own materials, openings and side pieces. */
export interface Room {
  wall: Surface;
  cloth: Material;
  metal: Material;
  /** Coloured light in the openings and beams, and the warm light of bulbs. */
  lamp: string;
  bulb: string;
  /** Colours of the start screen's rays, from the centre outwards. */
  rays: readonly [heart: string, near: string, far: string];
  /** Colours of the far lamps. */
  sparks: readonly string[];
  opening: 'round' | 'stepped' | 'pointed' | 'framed' | 'angular';
  sides: 'velvet' | 'columns' | 'palms' | 'sunflowers' | 'thunder' | 'candy' | 'harbour';
}

export interface Edition {
  /** Rims of buttons, tiles and windows. */
  metal: Metal;
  /** The corner radius of buttons, as a fraction of their height: 0.5 at most. */
  corner: number;
  /** The tone of neutral buttons: menu, back, settings. */
  plain: ToneName;
  /** The buttons that the app labels, by their rank. Their labels have an outline of the same colour. */
  buttons: Record<'primary' | 'secondary' | 'tertiary' | 'quaternary', ToneName>;
  /** The backgrounds behind the controls, of the lobby's two bars, and of windows. */
  hall: Surface;
  bar: Surface;
  window: readonly [top: string, foot: string];
  barLight: string;
  /** The glow under the active entry. */
  active: readonly [string, string, string];
  /** Enamel and wrapping of the objects. */
  enamel: Material;
  accent: Material;
  room: Room;
  /** Panels and cushions of the high-limit room. */
  lounge: { wood: Material; leather: Material };
}

const ORANGE = material(RAMPS.orange);
const PINK = material(RAMPS.pink);
const SKY = material(['#04205c', '#0a52b8', '#2a94f0', '#74c6ff', '#c4e8ff', '#f4fbff']);

export const EDITIONS = {
  /** Maroon velvet and copper. */
  dmu: {
    metal: 'copper',
    corner: 0.24,
    plain: 'wine',
    buttons: { primary: 'green', secondary: 'lime', tertiary: 'orange', quaternary: 'red' },
    hall: ['#a8283e', '#6a1b29', '#380c16', '#1a0408'],
    bar: ['#c8485a', '#902639', '#5c1522', '#340a12'],
    window: ['#751a2c', '#24060d'],
    barLight: '#ffb9a0',
    active: ['#ffe39a', '#ff9a1c', '#d56e00'],
    enamel: material(['#2e0208', '#7a0a1c', '#c0162d', '#ea4a50', '#ffa89a', '#fff0e8']),
    accent: ORANGE,
    lounge: {
      wood: material(['#0d0303', '#300a0a', '#561614', '#8e3022', '#c86c44', '#f4b890']),
      leather: material(['#2e0208', '#7a0a1c', '#b41a30', '#da4148', '#f49a90', '#fff0e8']),
    },
    room: {
      wall: ['#b32a38', '#8a1f30', '#551621', '#1c0308'],
      cloth: material(['#4d0312', '#89061e', '#c0162d', '#da4148', '#da7e78', '#dab7b5']),
      metal: material(['#4a1a08', '#95521f', '#d08a44', '#efbd7a', '#ffe6bf', '#fffaf0']),
      lamp: '#ff6f52',
      bulb: '#ffcf94',
      rays: ['#ffd8c8', '#e8555a', '#b01c34'],
      sparks: ['#ff8a5a', '#ffce7a', '#ff5a6e', '#ffe8c0'],
      opening: 'framed',
      sides: 'velvet',
    },
  },
  /** Navy and gold, wings and columns. */
  corvast: {
    metal: 'gold',
    corner: 0.34,
    plain: 'navy',
    buttons: { primary: 'green', secondary: 'pink', tertiary: 'orange', quaternary: 'red' },
    hall: ['#2a5cd0', '#0d3aa2', '#071f5c', '#030c28'],
    bar: ['#3a6ee0', '#1546b4', '#092870', '#04143e'],
    window: ['#123c9c', '#050f30'],
    barLight: '#8fb8ff',
    active: ['#fff0b0', '#ffc23c', '#c27d18'],
    enamel: material(['#020a33', '#092870', '#1648b8', '#3f7cf0', '#9ac0ff', '#eef5ff']),
    accent: material(['#2e0052', '#5c14a0', '#8a3ad8', '#b878f6', '#e0c0ff', '#faf2ff']),
    lounge: {
      wood: material(['#02040f', '#081636', '#122e68', '#244c98', '#5c84cc', '#b4ccf4']),
      leather: material(['#1c0a00', '#5c3404', '#a8690c', '#dc9c28', '#f8d47c', '#fff8dc']),
    },
    room: {
      wall: ['#2f6ae6', '#0f3fa8', '#092870', '#020a26'],
      cloth: material(['#020e3c', '#0a2e80', '#1a58c8', '#4a8cf4', '#a4ccff', '#effaff']),
      metal: GOLD,
      lamp: '#6fa8ff',
      bulb: '#ffe09a',
      rays: ['#e4f0ff', '#5c98ff', '#1a50c8'],
      sparks: ['#ffd36b', '#5f9cff', '#ffffff', '#ffb53a'],
      opening: 'stepped',
      sides: 'columns',
    },
  },
  /** Bright blue and sunflowers. */
  tolve: {
    metal: 'silver',
    corner: 0.5,
    plain: 'blue',
    buttons: { primary: 'green', secondary: 'pink', tertiary: 'orange', quaternary: 'red' },
    hall: ['#3aa6f4', '#1268d0', '#083c90', '#041c4c'],
    bar: ['#5cc0ff', '#2488e8', '#0f5cc0', '#08388a'],
    window: ['#1a70d8', '#06265e'],
    barLight: '#c0ecff',
    active: ['#fffbd0', '#ffd83a', '#f09a00'],
    enamel: SKY,
    accent: material(['#5c2c00', '#c07400', '#f8b400', '#ffd83a', '#fff09a', '#fffdea']),
    lounge: { wood: material(['#170a02', '#4a260a', '#84501a', '#bc8030', '#e8b468', '#fce4b4']), leather: SKY },
    room: {
      wall: ['#4ab4ff', '#1a78e0', '#0a48a8', '#052050'],
      cloth: SKY,
      metal: material(['#5c3200', '#b87800', '#f4b818', '#ffdc50', '#fff4b0', '#ffffff']),
      lamp: '#8fdcff',
      bulb: '#fff0a0',
      rays: ['#a8deff', '#4cb0ff', '#1a78e0'],
      sparks: ['#ffe14a', '#8fdcff', '#ffffff', '#ffb83a'],
      opening: 'round',
      sides: 'sunflowers',
    },
  },
  /** Violet and orange thunder. */
  kez: {
    metal: 'amber',
    corner: 0.16,
    plain: 'orange',
    buttons: { primary: 'green', secondary: 'violet', tertiary: 'orange', quaternary: 'red' },
    hall: ['#7a30dc', '#480f9c', '#240650', '#12022c'],
    bar: ['#8c44ec', '#6420c0', '#3c0c84', '#22054e'],
    window: ['#501098', '#180430'],
    barLight: '#ffb45a',
    active: ['#fff0a0', '#ffa01e', '#f05a00'],
    enamel: material(['#1a0048', '#40069a', '#6e22dc', '#9c5cff', '#d0b0ff', '#f6f0ff']),
    accent: ORANGE,
    lounge: { wood: material(['#0a0216', '#20083e', '#3a1270', '#6228aa', '#9a62da', '#d8b8fa']), leather: ORANGE },
    room: {
      wall: ['#8a3af0', '#50109c', '#280656', '#12022c'],
      cloth: material(['#4d1200', '#9c3000', '#f07000', '#ffa02a', '#ffd280', '#fff7dd']),
      metal: ORANGE,
      lamp: '#ffa040',
      bulb: '#ffe08a',
      rays: ['#fff0c0', '#a85cff', '#6a1ed8'],
      sparks: ['#ffa02a', '#b06aff', '#ffe14a', '#ff6a2a'],
      opening: 'angular',
      sides: 'thunder',
    },
  },
  /** Violet and candy. */
  plix: {
    metal: 'gold',
    corner: 0.42,
    plain: 'purple',
    buttons: { primary: 'pink', secondary: 'green', tertiary: 'orange', quaternary: 'aqua' },
    hall: ['#a045e8', '#6a1cb4', '#35056a', '#1c0238'],
    bar: ['#b566f4', '#8a35d6', '#5812a0', '#340668'],
    window: ['#5c1a9c', '#1c0336'],
    barLight: '#ffa8f4',
    active: ['#ff9df4', '#e84fdc', '#b01aa6'],
    enamel: material(RAMPS.violet),
    accent: PINK,
    lounge: { wood: material(['#12021c', '#340850', '#5c1486', '#8e30b6', '#c870e4', '#f0c4fc']), leather: PINK },
    room: {
      wall: ['#a848f0', '#6a1cb4', '#380878', '#1c0238'],
      cloth: material(['#1f0026', '#7c0a80', '#c82ab4', '#f060d8', '#ffaaf0', '#ffe3fb']),
      metal: GOLD,
      lamp: '#ff8cf0',
      bulb: '#fff0c0',
      rays: ['#ffe3fb', '#f78ee2', '#c030c0'],
      sparks: ['#ff7be6', '#5ad8ff', '#ffc46b', '#8aff9a'],
      opening: 'round',
      sides: 'candy',
    },
  },
  /** Black, teal and fine gold. */
  vo: {
    metal: 'champagne',
    corner: 0.1,
    plain: 'petrol',
    buttons: { primary: 'pink', secondary: 'green', tertiary: 'orange', quaternary: 'red' },
    hall: ['#0a6a82', '#04384c', '#021a26', '#010a10'],
    bar: ['#147a92', '#085068', '#042c3c', '#02141c'],
    window: ['#0a4458', '#030d14'],
    barLight: '#8af0f0',
    active: ['#fff6d8', '#e8c87a', '#9c7a30'],
    enamel: TEAL,
    accent: PINK,
    lounge: { wood: material(['#020304', '#0a1114', '#142228', '#284048', '#5c8288', '#b4d0d0']), leather: TEAL },
    room: {
      wall: ['#0c8698', '#03566c', '#022c3c', '#010c12'],
      cloth: material(['#00141c', '#013a48', '#047080', '#1ca8a4', '#7ae0d0', '#e8fffa']),
      metal: material(['#2e2006', '#7a5c22', '#c8a452', '#ead08c', '#fff2cc', '#ffffff']),
      lamp: '#6ff0e4',
      bulb: '#fff0c8',
      rays: ['#2f9a9c', '#0f6070', '#04303e'],
      sparks: ['#5ff2dc', '#ffe6a8', '#48c8ff', '#ffffff'],
      opening: 'pointed',
      sides: 'palms',
    },
  },
  /** Deep sea blue, old paper and gold. */
  quilborne: {
    metal: 'gold',
    corner: 0.28,
    plain: 'sea',
    buttons: { primary: 'green', secondary: 'blue', tertiary: 'violet', quaternary: 'gold' },
    hall: ['#0f7cc0', '#005c9b', '#003358', '#00172c'],
    bar: ['#1c8ad0', '#00609e', '#003c66', '#00213c'],
    window: ['#0a5488', '#001a30'],
    barLight: '#f5e9c0',
    active: ['#fff2cc', '#ffc24a', '#ff8500'],
    enamel: material(['#001a30', '#00406c', '#0a72b0', '#3aa8e4', '#a4dcfa', '#f0faff']),
    accent: material(['#3a1606', '#8a4418', '#d8843c', '#f4b474', '#ffe2b8', '#fff8ea']),
    lounge: {
      wood: material(['#0d0503', '#2a1208', '#4d2410', '#86451e', '#c47a3c', '#f4be84']),
      leather: material(['#001a30', '#00406c', '#0a72b0', '#3aa8e4', '#a4dcfa', '#f0faff']),
    },
    room: {
      wall: ['#1480b8', '#005484', '#003050', '#001424'],
      cloth: material(['#2e1c08', '#7c5a2a', '#b89458', '#dcc088', '#f4e4bc', '#fffaea']),
      metal: GOLD,
      lamp: '#7fd0ff',
      bulb: '#ffe6a8',
      rays: ['#6cc4ee', '#2890cc', '#0a5c94'],
      sparks: ['#7fd0ff', '#ffe6a8', '#ffb45a', '#ffffff'],
      opening: 'round',
      sides: 'harbour',
    },
  },
} as const satisfies Record<string, Edition>;
export type EditionName = keyof typeof EDITIONS;
export const EDITION_NAMES = Object.keys(EDITIONS) as EditionName[];

let current: EditionName = 'plix';

/** The edition that is being drawn. */
export const edition = (): Edition => EDITIONS[current];

/** For the few parts that one operator alone has, such as its logo. */
export const editionName = () => current;

/** Draws for one edition: `inEdition('kez', () => png(lobby))`. */
export const inEdition = <Result>(name: EditionName, draw: () => Result): Result => {
  const before = current;
  current = name;
  try {
    return draw();
  } finally {
    current = before;
  }
};
