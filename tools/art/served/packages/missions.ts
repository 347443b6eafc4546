import { button } from '../../controls/button';
import { badge } from '../../controls/badge';
import { label } from '../../controls/label';
import { roundButton } from '../../controls/roundButton';
import { layers } from '../../controls/surface';
import { tab } from '../../controls/tab';
import { vertical } from '../../core/paint';
import type { Picture, Pictures } from '../../core/picture';
import { at, group } from '../../core/shapes';
import { target } from '../../objects/target';
import { MAP_HEIGHT, mapRoom } from '../../places/mapRoom';
import { METALS, OUTLINE } from '../../tones';
import { forAll } from '../forAll';
import { bubble } from './bubble';
import { missionCards } from './missionCards';
import { missionPages } from './missionPages';
import { packageOf } from './packageOf';

const round = (size: number, draw: () => string): Picture => ({
  width: size,
  height: size,
  scale: 3,
  draw: () => at(size / 2, size / 2, draw()),
});

/** The tutorial's bubble for each step. */
const STEPS: Pictures = {
  'tooltip-0.png': bubble({
    width: 169,
    height: 78,
    lines: ['Check out', 'your MISSIONS!'],
    size: 15,
    tip: { side: 'foot', at: 0.62 },
  }),
  'tooltip-1.png': bubble({
    width: 253,
    height: 117,
    lines: ['Explore your missions', 'and win great prizes!'],
    size: 16,
  }),
  'tooltip-2.png': bubble({
    width: 195,
    height: 98,
    lines: ['This is your GOAL:', 'see what you have', 'to do here'],
    tip: { side: 'foot', at: 0.6 },
    size: 14,
  }),
  'tooltip-3.png': bubble({
    width: 234,
    height: 98,
    lines: ['New missions open', 'one after another'],
    tip: { side: 'foot', at: 0.7 },
    size: 16,
  }),
  'tooltip-4.png': bubble({
    width: 234,
    height: 98,
    lines: ['Here you see', 'what you can WIN'],
    tip: { side: 'foot', at: 0.72 },
    size: 16,
  }),
  'tooltip-5.png': bubble({
    width: 295,
    height: 136,
    lines: ['Complete the missions', 'asked for, and the', 'GRAND PRIZE is yours!'],
    tip: { side: 'left', at: 0.5 },
    size: 17,
  }),
  'tooltip-6.png': bubble({
    width: 234,
    height: 98,
    lines: ['Collect the', 'GRAND PRIZE here'],
    tip: { side: 'foot', at: 0.22 },
    size: 16,
  }),
  'tooltip-7.png': bubble({
    width: 270,
    height: 129,
    lines: ['Ready? Tap the card', 'and START your', 'first mission!'],
    tip: { side: 'foot', at: 0.5 },
    size: 17,
  }),
  'tooltip-8.png': bubble({
    width: 253,
    height: 105,
    lines: ['Play on, and watch', 'your progress here'],
    tip: { side: 'top', at: 0.55 },
    size: 16,
  }),
  'tooltip-9.png': bubble({
    width: 253,
    height: 105,
    title: 'WELL DONE!',
    lines: ['Collect your reward'],
    tip: { side: 'top', at: 0.55 },
    size: 16,
  }),
};

const TABS: Pictures = Object.fromEntries(
  ['battles', 'expert', 'explorer'].flatMap((name) =>
    [1, 2, 3].map((state) => [
      `tabs/${name}/${name}-${state}.png`,
      {
        width: 112,
        height: 34,
        scale: 2,
        draw: () => {
          const drawn = at(1, 1, tab({ width: 110, height: 33, label: name.toUpperCase(), open: state === 2 }));
          return state === 3 ? group(drawn, { opacity: 0.45 }) : drawn;
        },
      },
    ]),
  ),
);

/** A strip for the mission in the bar above the games. */
const strip = (width: number, height: number, colours: readonly string[], text = ''): Picture => ({
  width,
  height,
  scale: 3,
  draw: () => {
    const { layer } = layers(width - 2, height - 2);
    return (
      at(1, 1, layer(0, OUTLINE) + layer(0.8, vertical(METALS.gold.rim)) + layer(2.2, vertical(colours))) +
      (text ? at(width / 2, height / 2, label(text, height * 0.5, { ink: '#0f3d02' })) : '')
    );
  },
});

const topBar: Pictures = {
  'top-bar/mission-icon.png': round(45, () => at(1, 1, target(), { scale: 0.2 })),
  'top-bar/top-bar-timer.png': strip(76, 19, ['#0c0220', '#3a1266']),
  'top-bar/top-bar-base.png': strip(150, 26, ['#0c0220', '#3a1266']),
  'top-bar/top-bar-fill.png': strip(150, 26, ['#bff4ff', '#2fb4ff', '#0f6fd0']),
  'top-bar/top-bar-side.png': strip(26, 26, ['#bff4ff', '#2fb4ff', '#0f6fd0']),
  'top-bar/top-bar-collect-button.png': {
    width: 150,
    height: 28,
    scale: 3,
    draw: () => at(1, 1, button({ width: 148, height: 25, label: 'COLLECT', size: 13 })),
  },
};

const background: Pictures = {
  'background/background.png': {
    width: 844,
    height: MAP_HEIGHT,
    scale: 1.5,
    draw: mapRoom,
  },
};

const inPackage = (pictures: Pictures) => packageOf('MISSIONS_FEATURE', 'missions', pictures);

const help: Pictures = {
  ...missionPages,
  'tutorial/info-button/info-button.png': round(40, () => roundButton({ size: 34, sign: 'info' })),
  'tutorial/info-screen/info-screen-arrow.png': round(55, () => roundButton({ size: 46, sign: 'back' })),
};

export const missions: Pictures = {
  ...inPackage({ ...background, ...help }),
  ...inPackage(Object.fromEntries(Object.entries(STEPS).map(([name, step]) => [`tutorial/tooltips/${name}`, step]))),
  ...forAll(
    inPackage({
      ...missionCards,
      ...TABS,
      ...topBar,
      'notification/notification.png': round(34, () => badge('!', { height: 27 })),
      'tutorial/info-screen/info-screen-close.png': round(55, () =>
        roundButton({ size: 46, sign: 'close', tone: 'red' }),
      ),
    }),
  ),
};
