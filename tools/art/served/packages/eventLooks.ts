/** Tones of an event's card and of its details, from light to dark. */
export interface Look {
  light: string;
  upper: string;
  middle: string;
  dark: string;
  ink: string;
}

export const LOOKS = {
  blue: { light: '#9ae0ff', upper: '#3a90f8', middle: '#1c4cc4', dark: '#0c1f6c', ink: '#060c3a' },
  purple: { light: '#e4b0ff', upper: '#9a44ec', middle: '#5c1ca8', dark: '#2a0860', ink: '#160338' },
  orange: { light: '#ffe49a', upper: '#ff9a2a', middle: '#d8521c', dark: '#7a1c14', ink: '#3c0a0c' },
  pink: { light: '#ffc0f0', upper: '#f050c0', middle: '#b02090', dark: '#5c0c58', ink: '#300430' },
  grey: { light: '#c8c4d4', upper: '#8a8598', middle: '#5a5568', dark: '#322e3e', ink: '#1a1822' },
} satisfies Record<string, Look>;
