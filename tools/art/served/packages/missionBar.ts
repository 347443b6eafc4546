// The progress bar on a mission's card.
import { button } from '../../controls/button';
import { layers } from '../../controls/surface';
import { mix } from '../../core/colour';
import { roundedBox, times } from '../../core/geometry';
import { horizontal, stop, vertical } from '../../core/paint';
import type { Picture, Pictures } from '../../core/picture';
import { at, box, path, within } from '../../core/shapes';
import { METALS, OUTLINE } from '../../tones';
import { LOOKS, type Look } from './missionLooks';

const BAR = { width: 136, height: 20 };
const SCALE = 3;
const GOLD = METALS.gold;

const barBase = ({ dark, ink, light }: Look): Picture => ({
  ...BAR,
  scale: SCALE,
  draw: () => {
    const { layer } = layers(BAR.width, BAR.height);
    return (
      layer(0, OUTLINE) +
      layer(0.9, vertical(GOLD.rim)) +
      layer(2.4, vertical([ink, mix(ink, dark, 0.6), dark])) +
      box(12, BAR.height - 4, BAR.width - 24, 0.8, 0.4, light, { opacity: 0.5 })
    );
  },
});

const FILL_HEIGHT = 17.6;
const GREEN = vertical([stop(0, '#e6ff8a'), stop(0.25, '#6fdc1e'), stop(0.6, '#2f9a08'), stop(1, '#b8ff4a')]);

/** The round beginning of the fill; its end is the same turned round. */
const fillSide: Picture = {
  width: 11,
  height: FILL_HEIGHT,
  scale: 4,
  draw: () =>
    path('M11 0H8.8A8.8 8.8 0 0 0 8.8 17.6H11Z', GREEN) +
    path('M11 2H8.6Q4.6 2.2 3.6 7.4H11Z', '#ffffff', { opacity: 0.5 }),
};

/** Horizontally uniform, because it is stretched. */
const fill: Picture = {
  width: 8,
  height: FILL_HEIGHT,
  scale: 4,
  draw: () => box(0, 0, 8, FILL_HEIGHT, 0, GREEN) + box(0, 2, 8, 5.4, 0, '#ffffff', { opacity: 0.5 }),
};

const barShadow: Picture = {
  ...BAR,
  scale: 2,
  draw: () =>
    within(
      roundedBox(2.6, 2.6, BAR.width - 5.2, BAR.height - 5.2, 8),
      box(0, 0, BAR.width, 8, 0, vertical([stop(0, '#000018', 0.55), stop(1, '#000018', 0)])) +
        box(0, 14, BAR.width, 6, 0, vertical([stop(0, '#ffffff', 0), stop(1, '#ffffff', 0.25)])),
    ),
};

/** A gleam that runs over the bar, in 27 steps. */
const lightSweep = (step: number): Picture => ({
  ...BAR,
  scale: 2,
  draw: () => {
    const x = -40 + (step / 26) * (BAR.width + 40);
    const light = horizontal([stop(0, '#ffffff', 0), stop(0.5, '#ffffff', 0.9), stop(1, '#ffffff', 0)]);
    const band = `M${x + 14} 0H${x + 46}L${x + 32} 20H${x}Z`;
    const thin = `M${x + 52} 0H${x + 58}L${x + 44} 20H${x + 38}Z`;
    return within(
      roundedBox(0, 0, BAR.width, BAR.height, 10),
      path(band, light) + path(thin, '#ffffff', { opacity: 0.4 }),
    );
  },
});

export const missionBar: Pictures = {
  'cards/card-progress-bar/bar-base-blue.png': barBase(LOOKS.blue),
  'cards/card-progress-bar/bar-base-purple.png': barBase(LOOKS.purple),
  'cards/card-progress-bar/bar-fill-side.png': fillSide,
  'cards/card-progress-bar/bar-fill.png': fill,
  'cards/card-progress-bar/bar-shadow.png': barShadow,
  'cards/card-progress-bar/collect-button.png': {
    ...BAR,
    scale: 4,
    draw: () => at(1, 0.6, button({ width: BAR.width - 2, height: BAR.height - 2, label: 'COLLECT', size: 11 })),
  },
  ...Object.fromEntries(
    times(27, (i) => [`animations/progress-bar/light-sweep-${String(i).padStart(2, '0')}.png`, lightSweep(i)]),
  ),
};
