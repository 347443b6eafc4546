// Frames, ribbons and icons of the rewards, on a phone 844 pixels wide.
import { label } from '../../controls/label';
import { ribbon } from '../../controls/ribbon';
import { layers } from '../../controls/surface';
import { mix } from '../../core/colour';
import { blur, filter } from '../../core/filters';
import { roundedBox } from '../../core/geometry';
import { linearAt, stop, vertical } from '../../core/paint';
import type { Picture, Pictures } from '../../core/picture';
import { at, box, group, path, stroke, within } from '../../core/shapes';
import { coin } from '../../objects/coin';
import { token } from '../../objects/token';
import { edition } from '../../editions';
import { panelTones, rimMetal } from './rewardColours';
import { METALS, OUTLINE, TONES, type ToneName } from '../../tones';

const CARD = { width: 160, height: 228 };

/** A card with a window for the reward's picture and a plate for its words. */
const frame = (disabled: boolean) => () => {
  const { width, height } = CARD;
  const [metal, light, upper, dark] = disabled
    ? ([METALS.dull.frame, '#a8a4b4', '#5c586a', '#24202e'] as const)
    : ([rimMetal().frame, edition().barLight, edition().bar[1], edition().bar[3]] as const);
  const outer = roundedBox(4, 5, width - 8, height - 10, 17);
  const window = roundedBox(15, 16, width - 30, 150, 10);
  const rim = linearAt(metal, [0, 0], [0, height]);
  const plate = roundedBox(12, 168, width - 24, 47, 11);
  return (
    at(0, 2.4, path(outer + window, '#08000f', { fillRule: 'evenodd', opacity: 0.6, filter: blur(2.4, 0.1) })) +
    path(outer + window, rim, { fillRule: 'evenodd' }) +
    path(
      roundedBox(8.6, 9.6, width - 17.2, height - 19.2, 13) + roundedBox(12.4, 13.4, width - 24.8, 155, 12),
      vertical([upper, dark]),
      {
        fillRule: 'evenodd',
      },
    ) +
    stroke(outer, OUTLINE, 1.6) +
    stroke(window, OUTLINE, 2.4) +
    stroke(roundedBox(13.8, 14.8, width - 27.6, 152.4, 11), rim, 1.8) +
    path(plate, vertical([mix(upper, dark, 0.25), dark])) +
    within(plate, box(12, 168, width - 24, 15, 0, vertical([stop(0, light, 0.45), stop(1, light, 0.05)]))) +
    stroke(plate, light, 1, { opacity: 0.5 })
  );
};

const band = (text: string, tone: ToneName): Picture => ({
  width: 118,
  height: 37,
  scale: 4,
  draw: () =>
    at(21, 3.4, ribbon({ width: 76, height: 24, tone })) +
    at(59, 15.2, label(text, Math.min(13, 88 / text.length), { ink: TONES[tone].ink, inkWidth: 2.6 })),
});

const greyed = (drawing: string) =>
  group(drawing, { filter: filter('<feColorMatrix type="saturate" values=".08"/>', 0.05) });

const icon = (draw: () => string): Picture => ({ width: 24, height: 24, scale: 4, draw: () => at(12, 12, draw()) });

/** Over the slides of a reward: its middle is open. */
const slideFrame: Picture = {
  width: 146,
  height: 146,
  scale: 5,
  draw: () => {
    // Outside `outer` is the margin given by the picture's nine-slice record.
    const inset = (by: number, radius: number) => roundedBox(5 + by, 2 + by, 136 - 2 * by, 137 - 2 * by, radius);
    const [outer, inner] = [inset(0, 10), inset(6.4, 5)];
    return (
      at(0, 2, path(outer + inner, '#08000f', { fillRule: 'evenodd', opacity: 0.6, filter: blur(1.6, 0.1) })) +
      path(outer + inner, linearAt(rimMetal().frame, [0, 0], [0, 146]), { fillRule: 'evenodd' }) +
      path(inset(2.4, 8) + inset(4.6, 6.4), vertical(panelTones()), { fillRule: 'evenodd' }) +
      stroke(outer + inner, OUTLINE, 0.9)
    );
  },
};

export const rewardCards: Pictures = {
  'main-screen/frame-card/main-screen-frame-card.png': { ...CARD, scale: 3, draw: frame(false) },
  'main-screen/frame-card/main-screen-frame-card-disabled.png': { ...CARD, scale: 3, draw: frame(true) },
  'main-screen/frame-card/main-screen-frame-card-shadow.png': {
    ...CARD,
    scale: 1.5,
    draw: () => box(4, 5, CARD.width - 8, CARD.height - 10, 17, '#000000'),
  },
  'main-screen/ribbons/exclusive-ribbon.png': band('EXCLUSIVE', 'purple'),
  'main-screen/ribbons/featured-ribbon.png': band('FEATURED', 'blue'),
  'main-screen/ribbons/hot-ribbon.png': band('HOT', 'red'),
  'main-screen/ribbons/limited-ribbon.png': band('LIMITED', 'orange'),
  'main-screen/ribbons/new-ribbon.png': band('NEW', 'green'),
  'main-screen/ribbons/sold-out-ribbon.png': band('SOLD OUT', 'grey'),
  'offer-details/offer-details-frame-card.png': slideFrame,
  'offer-details/coins-icon.png': icon(() => coin({ size: 22, fine: false })),
  'offer-details/coins-icon-disabled.png': icon(() => greyed(coin({ size: 22, fine: false }))),
  'offer-details/loyalty-icon.png': icon(() => token({ size: 22 })),
  'offer-details/loyalty-icon-disabled.png': icon(() => greyed(token({ size: 22 }))),
  'offer-details/purple-bar.png': {
    width: 150,
    height: 34,
    scale: 3,
    draw: () => {
      const { layer } = layers(146, 29, 10);
      return at(2, 2, layer(-0.6, OUTLINE) + layer(0.2, vertical(rimMetal().rim)) + layer(2, vertical(panelTones())));
    },
  },
};
