// Pictures that fill the screen: greetings, a game of the week, the lobby in its festive dress, the sale of the shop.
import { button } from '../../controls/button';
import { mix } from '../../core/colour';
import { times } from '../../core/geometry';
import { glint, vignette } from '../../core/light';
import { linearAt, vertical } from '../../core/paint';
import type { Picture, Pictures } from '../../core/picture';
import { at, box, line, path } from '../../core/shapes';
import { edition } from '../../editions';
import { gameIcon } from '../../icons/gameIcon';
import { GAMES } from '../../icons/games';
import { chest } from '../../objects/chest/chest';
import { coinBurst, coinPile } from '../../objects/coinHeaps';
import { title } from '../../objects/title';
import { lines, poster } from '../../pictures/poster';
import { lobby } from '../../places/lobby';
import { HEIGHT, WIDTH } from '../../places/stage';
import { landscape } from '../../slot/landscape';
import { SLOT_THEMES } from '../../slot/themes';
import { METALS, OUTLINE } from '../../tones';

const icon = (name: keyof typeof GAMES) => at(-150, -150, gameIcon(GAMES[name]).draw());

const welcome = poster({
  width: 760,
  height: 390,
  title: 'WELCOME!',
  size: 60,
  scene: () =>
    at(196, 186, icon('cherryParlour'), { scale: 0.48, turn: -8 }) +
    at(564, 186, icon('polarGlow'), { scale: 0.48, turn: 8 }) +
    at(292, 176, icon('scarabNoon'), { scale: 0.56, turn: -4 }) +
    at(468, 176, icon('dragonLanterns'), { scale: 0.56, turn: 4 }) +
    at(380, 178, icon('pearlHollow'), { scale: 0.68 }) +
    at(
      380,
      308,
      lines(['A new game opens with every level.', 'Your free coins wait in the lobby, every few hours.'], 17),
    ),
});

/** A game in its own scenery. */
const featured = (
  name: keyof typeof SLOT_THEMES & keyof typeof GAMES,
  headline: string,
  text: readonly string[],
): Picture => ({
  width: WIDTH,
  height: HEIGHT,
  scale: 2,
  draw: () => {
    const theme = SLOT_THEMES[name];
    const frame = box(3, 3, WIDTH - 6, HEIGHT - 6, 3, 'none', {
      stroke: linearAt(METALS.gold.frame, [0, 0], [0, HEIGHT]),
      strokeWidth: 6,
    });
    return (
      landscape(theme.landscape, theme.props()).join('') +
      vignette(WIDTH, HEIGHT, theme.colours.ink, 0.6, 0.45) +
      frame +
      box(6.6, 6.6, WIDTH - 13.2, HEIGHT - 13.2, 1, 'none', { stroke: OUTLINE, strokeWidth: 1.4 }) +
      at(246, 196, icon(name), { scale: 1.04 }) +
      at(738, 272, theme.guest(), { scale: 1.35, turn: 6 }) +
      at(566, 116, title(headline, { size: 48, rise: 0.1 })) +
      at(552, 170, lines(text, 20, '#ffffff', 700)) +
      at(446, 258, button({ width: 212, height: 56, label: 'PLAY NOW', size: 23 })) +
      at(104, 64, glint(14)) +
      at(708, 58, glint(11))
    );
  },
});

/** Pennants in the colours of the edition, hung between the sides of the room. */
const bunting = (sag: number, count: number) => {
  const { enamel, accent } = edition();
  const colours = [accent.light, '#ffffff', enamel.light, '#ffd23a'];
  const y = (part: number) => 4 + sag * 4 * part * (1 - part);
  const string = times(41, (i) => `${i ? 'L' : 'M'}${(i / 40) * WIDTH} ${y(i / 40)}`).join('');
  const pennants = times(count, (i) => {
    const part = (i + 0.5) / count;
    const half = (WIDTH / count) * 0.36;
    const colour = colours[i % colours.length]!;
    return at(
      part * WIDTH,
      y(part),
      path(`M${-half} 0H${half}L0 ${half * 2.1}Z`, vertical([colour, mix(colour, '#000000', 0.3)]), {
        stroke: OUTLINE,
        strokeWidth: 1.2,
      }),
      { turn: (0.5 - part) * sag * 0.5 },
    );
  });
  return line(string, OUTLINE, 4) + line(string, '#ffe9a0', 1.8) + pennants.join('');
};

const festiveLobby: Picture = {
  width: WIDTH,
  height: HEIGHT,
  scale: 2,
  draw: () =>
    lobby() +
    box(0, 0, WIDTH, HEIGHT, 0, edition().hall[3], { opacity: 0.22 }) +
    bunting(58, 22) +
    bunting(96, 17) +
    at(96, 396, coinPile({ width: 240, height: 44, size: 34, rows: 4 })) +
    at(WIDTH - 96, 396, coinPile({ width: 240, height: 44, size: 34, rows: 4, seed: 9 })),
};

/** The shop's background during a sale. Only the top and the sides show around the item panel. */
const sale: Picture = {
  width: WIDTH,
  height: 455,
  scale: 1.6,
  draw: () => {
    const rays = times(20, (i) => {
      const angle = (i * Math.PI) / 10;
      const corner = (turn: number) => `L${422 + Math.cos(angle + turn) * 620} ${150 + Math.sin(angle + turn) * 620}`;
      return `M422 150${corner(-0.075)}${corner(0.075)}Z`;
    });
    return (
      box(0, 0, WIDTH, 455, 0, vertical(['#ff5a5a', '#c8143c', '#5a0428'])) +
      path(rays.join(''), '#ffd0a0', { opacity: 0.2 }) +
      at(422, 150, coinBurst({ radius: 420, count: 34, smallest: 14, largest: 54, flat: 0.42 })) +
      at(90, 460, coinPile({ width: 230, height: 70, size: 38, rows: 5 })) +
      at(754, 460, coinPile({ width: 230, height: 70, size: 38, rows: 5, seed: 9 })) +
      vignette(WIDTH, 455, '#2a0014', 0.55) +
      at(422, 58, title('COIN SALE', { size: 44, rise: 0.06, growth: 0.06, edge: ['#ff6a6a', '#c8143c', '#5a0428'] }))
    );
  },
};

/** In the tones of the edition. */
export const greetings: Pictures = { 'news-welcome.png': welcome, 'lobby-festival.jpg': festiveLobby };

export const news: Pictures = {
  'news-pearl-hollow.jpg': featured('pearlHollow', 'DIVE IN!', ['The great pearl stands', 'for every symbol.']),
  'news-dragon-lanterns.jpg': featured('dragonLanterns', 'JACKPOT!', ['The dragon guards', 'the largest of them all.']),
  'news-store.png': {
    ...poster({
      width: 760,
      height: 390,
      title: 'COINS FOR TONIGHT',
      size: 50,
      scene: () =>
        at(380, 262, chest({ lid: 104 }), { scale: 0.86 }) +
        at(380, 318, lines(['Fresh coins for your favourite games.'], 17)),
      button: 'GO TO THE STORE',
    }),
  },
  'shop-sale.jpg': sale,
};
