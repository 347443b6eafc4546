import type { ThemeChanges } from '../makeTheme';

export const kez: ThemeChanges = {};
