import type { Edition } from '../shared/editions';
import type { Theme } from './baseTheme';
import { corvast } from './editions/corvast';
import { dmu } from './editions/dmu';
import { kez } from './editions/kez';
import { plix } from './editions/plix';
import { quilborne } from './editions/quilborne';
import { tolve } from './editions/tolve';
import { vo } from './editions/vo';
import { makeTheme } from './makeTheme';

/** The look of each edition. */
export const themes: Record<Edition, Theme> = {
  corvast: makeTheme(corvast),
  tolve: makeTheme(tolve),
  kez: makeTheme(kez),
  dmu: makeTheme(dmu),
  plix: makeTheme(plix),
  vo: makeTheme(vo),
  quilborne: makeTheme(quilborne),
};
