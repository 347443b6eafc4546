import type { ThemeChanges } from '../makeTheme';

export const plix: ThemeChanges = {};
