import type { Picture, Pictures } from '../core/picture';

/**
 * A picture that the app cuts into nine and stretches. It has exactly the size that its record says, and a second file
 * with three times the pixels, which devices with a fine screen take instead.
 */
export const stretched = (name: string, picture: Omit<Picture, 'scale'>): Pictures => ({
  [name]: { ...picture, smooth: true },
  [name.replace('.', '@3x.')]: { ...picture, scale: 3, smooth: true },
});
