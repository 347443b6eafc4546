import { badge } from '../../controls/badge';
import { label } from '../../controls/label';
import { roundButton } from '../../controls/roundButton';
import { layers } from '../../controls/surface';
import { mix } from '../../core/colour';
import { linearAt, radial, vertical } from '../../core/paint';
import type { Picture, Pictures } from '../../core/picture';
import { at, box, circle, group, path } from '../../core/shapes';
import { edition } from '../../editions';
import { coinPile } from '../../objects/coinHeaps';
import { clock } from '../../objects/clock';
import { envelope } from '../../objects/envelope';
import { gift } from '../../objects/gift';
import { target } from '../../objects/target';
import { ticket } from '../../objects/ticket';
import { trophy } from '../../objects/trophy';
import { showStage } from '../../places/showStage';
import { METALS, OUTLINE, SHADOW } from '../../tones';
import { forAll } from '../forAll';
import { eventCards } from './eventCards';
import { packageOf } from './packageOf';
import { page } from './page';

const square = (size: number, draw: () => string, scale = 3): Picture => ({
  width: size,
  height: size,
  scale,
  draw: () => at(size / 2, size / 2, draw()),
});

/** An entry of the lobby's lower bar. Its state stands beside the picture. */
const entry = (state = '', dim = 1): Picture => ({
  width: 82,
  height: 85,
  scale: 3,
  draw: () =>
    group(at(41, 36, trophy(), { scale: 0.31 }), { opacity: dim }) +
    at(61, 50, state) +
    at(41, 75, label('EVENTS', 11.5, { ink: mix(edition().bar[3], '#000000', 0.35), inkWidth: 3.2, depth: 0.8 })),
});

const background: Picture = { width: 844, height: 390, scale: 1.5, draw: showStage };

const dot = (selected: boolean): Picture =>
  square(16, () =>
    selected
      ? circle(0, 0, 6.6, OUTLINE) + circle(0, 0, 5.8, vertical(['#fff6b0', '#ffc533', '#d07c0a']))
      : circle(0, 0, 5.6, '#150220') + circle(0, 0, 4.6, vertical(['#3a1266', '#9a62d0'])),
  );

const tooltip: Picture = {
  width: 224,
  height: 75,
  scale: 2,
  draw: () => {
    const { layer } = layers(216, 56, 16);
    const metal = linearAt(METALS.gold.frame, [0, 0], [0, 70]);
    const tip = 'M112 52L126 70L140 52Z';
    return at(
      4,
      3,
      at(0, 2, layer(0, SHADOW, { opacity: 0.6 })) +
        path(tip, metal, { stroke: OUTLINE, strokeWidth: 2.4 }) +
        layer(-1, OUTLINE) +
        layer(0, metal) +
        layer(2.6, vertical(['#ffa04a', '#f0602a', '#b8301c'])) +
        path('M116 52L126 65L136 52Z', '#b8301c') +
        box(14, 5, 188, 9, 4.5, '#ffffff', { opacity: 0.28 }),
    );
  },
};

const help: Picture = {
  ...page({
    width: 620,
    height: 330,
    title: ' ',
    size: 12,
    draw: () =>
      at(150, 246, coinPile({ width: 220, height: 60, size: 34, rows: 5 })) +
      at(150, 140, trophy(), { scale: 0.92 }) +
      at(70, 226, gift(), { scale: 0.42, turn: -6 }) +
      at(232, 222, ticket('WIN'), { scale: 0.5, turn: 10 }),
  }),
};

const badges: Pictures = {
  'icons/notification-badge.png': square(34, () => {
    const ground = radial(['#fff6b0', '#ffc93a', '#e08a0a'], { centre: [0.4, 0.3], radius: 0.8 });
    return (
      circle(0, 1.4, 13.6, SHADOW, { opacity: 0.5 }) +
      circle(0, 0, 14, OUTLINE) +
      circle(0, 0, 13, '#ffffff') +
      circle(0, 0, 11.2, ground)
    );
  }),
};

const entries: Pictures = {
  'icons/events-active.png': entry(),
  'icons/events-coming-soon.png': entry(at(0, 0, clock(), { scale: 0.17 }), 0.6),
  'icons/events-must-update.png': entry(roundButton({ size: 28, sign: 'download', tone: 'green' }), 0.6),
  'icons/events-error.png': entry(badge('!', { height: 24 }), 0.6),
};

const tutorial: Pictures = {
  'tutorial/info-targeted-events-icon.png': square(80, () => at(0, 0, target(), { scale: 0.38 })),
  'tutorial/info-sweepstakes-icons.png': square(
    80,
    () => at(-6, -4, trophy(), { scale: 0.33 }) + at(14, 20, ticket('WIN'), { scale: 0.24, turn: 8 }),
  ),
  'tutorial/info-entries-icon.png': square(
    80,
    () => at(-8, -10, ticket('1'), { scale: 0.28, turn: -8 }) + at(8, 12, ticket('2'), { scale: 0.3, turn: 6 }),
  ),
  'tutorial/info-messages-icon.png': square(80, () => at(0, 0, envelope(), { scale: 0.38 })),
  'tutorial/info-dot-selected.png': dot(true),
  'tutorial/info-dot-unselected.png': dot(false),
  'tutorial/info-close-button.png': square(55, () => roundButton({ size: 46, sign: 'close', tone: 'red' })),
};

const helpPage: Pictures = {
  'tutorial/info-modal.png': help,
  'tutorial/info-information-button.png': square(40, () => roundButton({ size: 34, sign: 'info' })),
};

// The app hard-codes this package's name: it uses two of its pictures before it has requested any package.
const inPackage = (pictures: Pictures) => packageOf('EVENTS_FEATURE', 'events-feature-global-default', pictures);

export const events: Pictures = {
  ...inPackage({ 'background/sweepstakes-background.png': background, ...entries, ...helpPage }),
  ...forAll(inPackage({ ...eventCards, ...badges, ...tutorial, 'tooltip/tooltip.png': tooltip })),
};
