import type { Picture, Pictures } from '../core/picture';

/**
 * A picture that the app nine-slices. It has exactly the size given in its nine-slice record, plus a 3x file for
 * high-density screens.
 */
export const stretched = (name: string, picture: Omit<Picture, 'scale'>): Pictures => ({
  [name]: { ...picture, smooth: true },
  [name.replace('.', '@3x.')]: { ...picture, scale: 3, smooth: true },
});
