import { createContext, use } from 'react';
import { BuildConfig } from '../shared/buildConfig';
import { EDITIONS } from '../shared/editions';
import type { Theme } from './baseTheme';
import { themes } from './themes';

const edition = BuildConfig.APPLICATION_TARGET;

const themeOfThisBuild = (): Theme => {
  const theme = (themes as Partial<Record<string, Theme>>)[edition];
  if (!theme) throw new Error(`APPLICATION_TARGET is "${edition}"; it must be one of ${EDITIONS.join(', ')}.`);
  return theme;
};

/** The look of the running edition, for every screen, popup and notice. */
export const ThemeContext = createContext<Theme>(themeOfThisBuild());

export const useThemeContext = () => use(ThemeContext);
