import type { ThemeChanges } from '../makeTheme';

export const vo: ThemeChanges = {};
