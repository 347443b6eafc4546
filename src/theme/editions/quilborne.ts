import type { ThemeChanges } from '../makeTheme';

export const quilborne: ThemeChanges = {};
