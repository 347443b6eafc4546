/*
 * Checks the edition named by the build and makes its theme the context's default value, both at
 * import, so components can read a theme without a provider above them.
 */
import { createContext, use } from 'react';
import { BuildConfig } from '#/shared/buildConfig';
import { type Edition, EDITIONS } from '#/shared/editions';
import type { Theme } from './baseTheme';
import { themeOf } from './themes';

/**
 * The cast checks nothing at runtime; `themeOfThisBuild` does that before the value is used.
 */
const edition = BuildConfig.APPLICATION_TARGET as Edition;

const themeOfThisBuild = (): Theme => {
  if (!EDITIONS.includes(edition))
    throw new Error(`APPLICATION_TARGET is "${edition}"; it must be one of ${EDITIONS.join(', ')}.`);
  return themeOf(edition);
};

/** The theme of the running edition. */
export const ThemeContext = createContext<Theme>(themeOfThisBuild());

export const useThemeContext = () => use(ThemeContext);
