import { aura } from '../core/filters';
import { glint } from '../core/light';
import type { Picture } from '../core/picture';
import { at, group, within } from '../core/shapes';
import { gameTitle, type GameTitle } from './gameTitle';
import type { Layers } from './parts/figure';
import { SQUARE } from './scenery';
import { tileGround, tileShape } from './tile';

/** The parts that differ between game icons. All are drawn on a 300 px square. */
export interface Game {
  name: string;
  /** Fills the square. */
  scene: () => Layers;
  frame: () => string;
  /** May reach over the frame, which gives the icon its depth. */
  figure: () => Layers;
  /** Light that the figure throws on the scene. */
  light?: { colour: string; softness?: number; opacity?: number };
  /** Sparkles on the figure: x, y, radius. */
  glints?: readonly (readonly [x: number, y: number, radius: number])[];
  title: GameTitle;
}

/** The layers of an icon. The backlight is drawn inside the tile, so that it never spills over the rim. */
export const iconLayers = ({ scene, frame, figure, light, glints = [], title: name }: Game) => {
  const body = figure().join('');
  const backlight = light ? group(body, { filter: aura(light.colour, light.softness, light.opacity) }) : '';
  return [
    tileGround(),
    within(tileShape(4), scene().join('') + backlight),
    frame(),
    body,
    ...glints.map(([x, y, radius]) => at(x, y, glint(radius))),
    gameTitle(name),
  ].join('');
};

export const gameIcon = (game: Game): Picture => ({ width: SQUARE, height: SQUARE, draw: () => iconLayers(game) });
