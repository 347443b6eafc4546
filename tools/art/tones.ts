// Colours of the whole kit: materials, tones of the controls, and what an edition varies.
import { material, mix, type Ramp } from './core/colour';
import { stop, type PlacedStop } from './core/paint';

/** The dark line around every part, and the soft shadow under it. */
export const OUTLINE = '#1f0329';
export const SHADOW = '#0b0014';

/** Materials and enamels, each from dark to light. Objects take one and paint all their faces from it. */
export const RAMPS = {
  gold: ['#5c1c00', '#a84a00', '#e88a05', '#ffbf2e', '#ffe77d', '#fffce0'],
  silver: ['#2c2f4a', '#5a6285', '#98a3c4', '#cdd6ea', '#eef3ff', '#ffffff'],
  bronze: ['#3d1206', '#7a3114', '#b65f2c', '#df9155', '#ffc795', '#fff0de'],
  platinum: ['#0e1230', '#27305c', '#4a5a8c', '#9fb4d6', '#e2eeff', '#ffffff'],
  diamond: ['#10245e', '#2a62b8', '#4cb2ee', '#98e3ff', '#d9f7ff', '#ffffff'],
  violet: ['#26003f', '#53068f', '#8a26d4', '#b75cf5', '#deaaff', '#f9ecff'],
  pink: ['#4a0040', '#98087e', '#dc2fb6', '#ff6fdb', '#ffb4f0', '#fff0fc'],
  red: ['#43000f', '#93041f', '#dc1a32', '#ff5357', '#ffa596', '#fff0e8'],
  blue: ['#03124d', '#0a3aa4', '#1a74ea', '#4fadff', '#a7dcff', '#effaff'],
  green: ['#03330f', '#0b7120', '#22b035', '#66dd4c', '#bdf98c', '#f6ffe2'],
  teal: ['#00283a', '#006173', '#06a3a6', '#3edcc8', '#a2f8e2', '#f0fffb'],
  wood: ['#2a0806', '#571808', '#8f3410', '#c35a1c', '#ec8d3a', '#ffd08a'],
  orange: ['#4d1200', '#a83a00', '#f07800', '#ffa726', '#ffd97a', '#fff7dd'],
} as const satisfies Record<string, Ramp>;

export type RampName = keyof typeof RAMPS;

/** The same with names for the tones: `GOLD.pale`, `GOLD.at(0.4)`. */
export const GOLD = material(RAMPS.gold);
export const SILVER = material(RAMPS.silver);
export const VIOLET = material(RAMPS.violet);
export const PINK = material(RAMPS.pink);
export const TEAL = material(RAMPS.teal);
export const WOOD = material(RAMPS.wood);

/** A polished metal, each part from top to bottom. */
interface Polish {
  /** A narrow rim: light, body, dark line of the horizon, light thrown back from below. */
  rim: readonly PlacedStop[];
  /** A tall frame: without the horizon, which would cut it in two. */
  frame: readonly PlacedStop[];
  /** The line that closes a bar. */
  line: { dark: string; light: string };
}

const polish = ([white, pale, base, dark, foot, glow]: Ramp): Polish => ({
  rim: [stop(0, white), stop(0.1, pale), stop(0.42, base), stop(0.7, dark), stop(0.9, foot), stop(1, glow)],
  frame: [stop(0, white), stop(0.12, mix(pale, base, 0.25)), stop(0.5, base), stop(0.88, foot), stop(1, glow)],
  line: { dark: foot, light: pale },
});

export const METALS = {
  gold: polish(['#fffbe0', '#ffeb9a', '#eeab2a', '#8a5200', '#b8720f', '#f0b548']),
  /** Redder than gold, for velvet and wood. */
  copper: polish(['#fff4e4', '#ffdcae', '#d98f48', '#74320e', '#a45a24', '#e8a868']),
  /** Pale and fine, for dark rooms. */
  champagne: polish(['#ffffff', '#fff2cc', '#d9bd7c', '#745a26', '#a08446', '#e6d09a']),
  amber: polish(['#fff6cc', '#ffd65a', '#ff9a14', '#a03c00', '#cf5f00', '#ffae3a']),
  silver: polish(['#ffffff', '#e6ebf5', '#a9b2c6', '#59617a', '#8b94aa', '#dfe5f2']),
  dull: polish(['#b5afc0', '#a9a3b5', '#7d778b', '#4c475a', '#5c566a', '#78728a']),
} satisfies Record<string, Polish>;
export type Metal = keyof typeof METALS;

/**
 * The colours of a control's glossy body: two tones above the fold, one below it, a glow along the bottom, and ink for
 * its icon.
 */
export interface Tone {
  light: string;
  upper: string;
  lower: string;
  glow: string;
  ink: string;
}

export const TONES = {
  green: { light: '#d3ff9e', upper: '#4fc01f', lower: '#2f8f0c', glow: '#7be04a', ink: '#0f3d02' },
  pink: { light: '#ffb7f5', upper: '#d536c8', lower: '#b01aa6', glow: '#e55bd9', ink: '#5c0552' },
  purple: { light: '#dcb6ff', upper: '#8a35d6', lower: '#5f0ba7', glow: '#a062d8', ink: '#2b0452' },
  blue: { light: '#b5e4ff', upper: '#2f8fe8', lower: '#0f5fb8', glow: '#5db5ff', ink: '#05295c' },
  orange: { light: '#ffe39a', upper: '#ff9a1c', lower: '#d56e00', glow: '#ffb84a', ink: '#662500' },
  red: { light: '#ffc3ad', upper: '#f03a28', lower: '#b50f16', glow: '#ff7550', ink: '#520408' },
  gold: { light: '#fff6c2', upper: '#ffcf3a', lower: '#eda10c', glow: '#ffe27a', ink: '#6b3e16' },
  aqua: { light: '#b8f6ff', upper: '#2cb6dc', lower: '#0f7fae', glow: '#62d8f2', ink: '#063a5a' },
  violet: { light: '#d6c4ff', upper: '#7a48e0', lower: '#5220b4', glow: '#9a78f0', ink: '#250a66' },
  lime: { light: '#f2ffae', upper: '#96cc1c', lower: '#649a06', glow: '#bdea4e', ink: '#284600' },
  wine: { light: '#f4b4b0', upper: '#a82c40', lower: '#6e1426', glow: '#cc5060', ink: '#2e0208' },
  navy: { light: '#a8c4ff', upper: '#2c5cd0', lower: '#123284', glow: '#5080ee', ink: '#04123e' },
  sea: { light: '#aee4ff', upper: '#1a84bc', lower: '#0a5082', glow: '#40aade', ink: '#00203a' },
  petrol: { light: '#a4ecea', upper: '#147a8c', lower: '#074654', glow: '#30a4b0', ink: '#00161e' },
  white: { light: '#ffffff', upper: '#ffffff', lower: '#eceaf2', glow: '#ffffff', ink: '#77738a' },
  black: { light: '#8c8c98', upper: '#3a3a44', lower: '#17171d', glow: '#4c4c58', ink: '#000004' },
  grey: { light: '#eeeeee', upper: '#9a9a9a', lower: '#6b6b6b', glow: '#b5b5b5', ink: '#33333f' },
} as const satisfies Record<string, Tone>;
export type ToneName = keyof typeof TONES;
