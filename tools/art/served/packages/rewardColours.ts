import { edition } from '../../editions';
import { METALS } from '../../tones';

/** The edition's metal, for rims. */
export const rimMetal = () => METALS[edition().metal];

/** The edition's enamel between rims, from light to dark. */
export const panelTones = () => edition().bar.slice(1);
