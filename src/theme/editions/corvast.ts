import type { ThemeChanges } from '../makeTheme';

export const corvast: ThemeChanges = {};
