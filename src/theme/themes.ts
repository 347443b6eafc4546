/*
 * Connects each edition's name with its changes and builds the finished theme from them.
 */
import type { Edition } from '#/shared/editions';
import type { Theme } from './baseTheme';
import { corvast } from './editions/corvast';
import { dmu } from './editions/dmu';
import { kez } from './editions/kez';
import { plix } from './editions/plix';
import { quilborne } from './editions/quilborne';
import { tolve } from './editions/tolve';
import { vo } from './editions/vo';
import { makeTheme, type ThemeChanges } from './makeTheme';

/**
 * The `Record` type makes an edition without changes a compile error.
 */
const CHANGES: Record<Edition, ThemeChanges> = { corvast, tolve, kez, dmu, plix, vo, quilborne };

/**
 * Merges anew on each call, so two calls return different objects.
 */
export const themeOf = (edition: Edition): Theme => makeTheme(CHANGES[edition]);
