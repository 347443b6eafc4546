import { button } from '../../controls/button';
import { roundButton } from '../../controls/roundButton';
import { layers } from '../../controls/surface';
import { glint } from '../../core/light';
import { linearAt, radial, stop, vertical } from '../../core/paint';
import type { Picture, Pictures } from '../../core/picture';
import { at, box, ellipse } from '../../core/shapes';
import { edition } from '../../editions';
import { coinPile } from '../../objects/coinHeaps';
import { gift } from '../../objects/gift';
import { token } from '../../objects/token';
import { halo, lines, poster } from '../../pictures/poster';
import { hall } from '../../places/hall';
import { OUTLINE } from '../../tones';
import { scene } from '../offers/scene';
import { dinner, hotel, show } from '../offers/things';
import { packageOf } from './packageOf';
import { rewardCards } from './rewardCards';
import { panelTones, rimMetal } from './rewardColours';
import { rewardMenu } from './rewardMenu';

const background: Picture = {
  width: 844,
  height: 390,
  scale: 2,
  draw: () => {
    const { hall: tones, barLight } = edition();
    return (
      hall({ width: 844, height: 390, seed: 44 }) +
      box(0, 330, 844, 60, 0, vertical([stop(0, tones[3], 0), stop(1, tones[3], 0.9)])) +
      ellipse(422, 372, 400, 34, radial([stop(0, barLight, 0.4), stop(1, barLight, 0)]))
    );
  },
};

const onboarding = poster({
  width: 760,
  height: 360,
  title: 'REWARD CENTER',
  size: 50,
  scene: () =>
    at(380, 160, token({ size: 118 })) +
    at(190, 160, hotel(), { scale: 0.66, turn: -5 }) +
    at(570, 166, dinner(), { scale: 0.66, turn: 5 }) +
    at(286, 182, show(), { scale: 0.42 }) +
    at(474, 182, gift(), { scale: 0.4 }) +
    at(
      380,
      258,
      lines(['Your loyalty points are worth more than coins:', 'dinners, nights, shows and gifts are waiting.'], 16),
    ),
  button: "LET'S GO",
});

/** Its edges keep their size when a panel of the profile is larger. */
const profileFrame: Picture = {
  width: 92,
  height: 100,
  scale: 4,
  draw: () => {
    const { layer } = layers(90, 98, 9);
    return at(
      1,
      1,
      layer(-0.4, OUTLINE) +
        layer(0.3, linearAt(rimMetal().frame, [0, 0], [0, 98])) +
        layer(2, vertical(panelTones())) +
        layer(2.6, 'none', { stroke: edition().barLight, strokeWidth: 0.6, opacity: 0.5 }),
    );
  },
};

const inPackage = (pictures: Pictures) => packageOf('REWARD_CENTER_FEATURE', 'reward-center', pictures);

export const rewardCenter: Pictures = inPackage({
  'main-screen/background/main-screen-background.jpg': background,
  'onboarding-modal/onboarding.png': onboarding,
  ...rewardCards,
  ...rewardMenu,
  'offer-details/purchase-success.png': {
    width: 200,
    height: 100,
    scale: 3,
    draw: () =>
      at(100, 54, halo(98, 0.5)) +
      at(100, 92, coinPile({ width: 150, height: 26, size: 22, rows: 3 })) +
      at(88, 46, gift(), { scale: 0.42 }) +
      at(130, 62, roundButton({ size: 40, sign: 'tick', tone: 'green' })) +
      at(52, 28, glint(7)),
  },
  'offer-details/offer-details-arrow.png': {
    width: 40,
    height: 40,
    scale: 3,
    draw: () => at(20, 19.4, roundButton({ size: 34, sign: 'back' })),
  },
  'coins-cards/coin-card-3.png': scene({
    width: 127,
    height: 150,
    scale: 2,
    colour: 'orange',
    draw: () => at(0, 70, coinPile({ width: 190, height: 120, size: 46, rows: 7 })),
  }),
  'profile/profile-frame-card.png': profileFrame,
  'profile/link-button.png': {
    width: 110,
    height: 36,
    scale: 4,
    draw: () =>
      at(
        1.5,
        1,
        button({
          width: 107,
          height: 32,
          radius: 32 * edition().corner,
          tone: edition().buttons.primary,
          label: 'LINK CARD',
          size: 13.5,
        }),
      ),
  },
});
