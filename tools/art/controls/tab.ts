import { linearAt, stop, type Stop } from '../core/paint';
import { at, box, line, path } from '../core/shapes';
import { edition } from '../editions';
import { METALS, OUTLINE, TONES } from '../tones';
import { label } from './label';
import { gloss } from './surface';

export interface TabOptions {
  width: number;
  height: number;
  label: string;
  /** The open tab stands a little higher and is lit. */
  open?: boolean;
}

/** A tab on the upper edge of a list, from its upper left corner. */
export const tab = ({ width, height, label: text, open = false }: TabOptions) => {
  const top = open ? 0 : 5;
  const outline = (inset: number) => {
    const [left, right, roof] = [inset, width - inset, top + inset];
    return (
      `M${left} ${height}V${top + 11}Q${left} ${roof} 11 ${roof}H${width - 11}` +
      `Q${right} ${roof} ${right} ${top + 11}V${height}Z`
    );
  };
  const down = (colours: readonly Stop[]) => linearAt(colours, [0, 0], [0, height]);
  const rim = open ? down(METALS[edition().metal].rim.slice(0, 4)) : down(['#b78a4a', '#5c3a1c']);
  const face = open
    ? down([stop(0, '#ffb7f5'), stop(0.22, '#e04fd3'), stop(0.6, '#a81fa8'), stop(1, '#5a1690')])
    : down(['#5d2a94', '#3a0f6b', '#23054a']);
  const light =
    box(4.4, 4, width - 8.8, height * 0.42, 8, gloss()) +
    line('M7 13Q7.4 7.4 13 6.6', '#ffffff', 1.8, { opacity: 0.9 });
  const lettering = open
    ? label(text, 12, { ink: TONES.pink.ink, inkWidth: 2.6 })
    : label(text, 12, { ink: OUTLINE, inkWidth: 2.6, colours: ['#c9a9e8', '#a583c9'] });
  return (
    path(outline(0), rim, { stroke: OUTLINE, strokeWidth: 1.4 }) +
    path(outline(2.4), face) +
    (open ? light : '') +
    at(width / 2, (top + height) / 2 + 1, lettering)
  );
};
