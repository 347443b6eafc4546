/** Tones of a card from light to dark: blue for the mission under way, violet for all others. */
export const LOOKS = {
  blue: { light: '#8ad8ff', upper: '#2f84f0', middle: '#1a52c8', dark: '#0c2470', ink: '#061244' },
  purple: { light: '#e4a8ff', upper: '#a24cf0', middle: '#6a22b8', dark: '#340a6c', ink: '#1c0442' },
};
export type Look = (typeof LOOKS)[keyof typeof LOOKS];
