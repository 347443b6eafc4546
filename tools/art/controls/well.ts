import { mix } from '../core/colour';
import { stop, vertical } from '../core/paint';
import { at, box } from '../core/shapes';
import { coin } from '../objects/coin';
import { gem } from '../objects/gem';
import { edition } from '../editions';
import type { Metal } from '../tones';
import { label } from './label';
import { roundButton } from './roundButton';
import { layers } from './surface';

const DARK = '#07000d';

export interface WellOptions {
  width: number;
  height: number;
  radius?: number;
  metal?: Metal;
  /** Width of its metal edge. */
  edge?: number;
}

/** A dark recess with a metal edge, from its upper left corner: the background of fields, bars and boxes. */
export const well = ({ width, height, radius = height / 2, metal = edition().metal, edge = 1.5 }: WellOptions) => {
  const { layer, rim } = layers(width, height, radius);
  const [top, foot] = edition().window;
  const depth = vertical([stop(0, DARK), stop(0.3, mix(foot, DARK, 0.35)), stop(1, mix(foot, top, 0.45))]);
  const light = { opacity: 0.28 };
  return (
    rim(metal) +
    layer(edge, depth) +
    box(edge + radius / 2, height - edge - 1, width - 2 * edge - radius, 0.7, 0.4, '#ffffff', light)
  );
};

export interface FieldOptions {
  width: number;
  height: number;
  amount: string;
  currency?: 'coins' | 'gems';
  /** Adds the plus button that opens the shop. */
  plus?: boolean;
}

const NUMBERS = ['#fffdf0', '#ffe98a', '#ffc63a'];

/** A field that shows a balance. */
export const currencyField = ({ width, height, amount, currency = 'coins', plus = true }: FieldOptions) => {
  const numbers = label(amount, height * 0.56, { ink: '#2c0a00', colours: NUMBERS, inkWidth: height * 0.1 });
  const sign = currency === 'coins' ? coin({ size: height * 1.36, fine: false }) : gem({ size: height * 0.95 });
  const more = roundButton({ size: height, sign: 'plus', tone: 'green', signSize: 0.62 });
  return (
    well({ width, height }) +
    at(width / 2 + height * (plus ? 0.06 : 0.25), height / 2, numbers) +
    at(height * 0.42, height / 2, sign) +
    (plus ? at(width - height * 0.48, height / 2, more) : '')
  );
};
