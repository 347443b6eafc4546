import type { ThemeChanges } from '../makeTheme';

export const tolve: ThemeChanges = {};
