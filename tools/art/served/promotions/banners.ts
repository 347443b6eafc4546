import type { Pictures } from '../../core/picture';
import { at } from '../../core/shapes';
import { gameIcon } from '../../icons/gameIcon';
import { GAMES } from '../../icons/games';
import { chest } from '../../objects/chest/chest';
import { coinPile } from '../../objects/coinHeaps';
import { envelope } from '../../objects/envelope';
import { gift } from '../../objects/gift';
import { memberCard } from '../../objects/memberCard';
import { ticket } from '../../objects/ticket';
import { token } from '../../objects/token';
import { trophy } from '../../objects/trophy';
import { BANNER_SIZES, banner, type Banner } from './banner';

const treasure = () =>
  at(0, 82, coinPile({ width: 210, height: 40, size: 42, rows: 4 })) + at(0, 56, chest({ lid: 0 }), { scale: 0.82 });

const rewards = () => at(-6, -4, gift(), { scale: 0.92 }) + at(58, 54, token({ size: 84 }));

const cards = () =>
  at(-12, -24, at(-130, -82, memberCard('gold')), { scale: 0.66, turn: -10 }) +
  at(14, 32, at(-130, -82, memberCard('diamond')), { scale: 0.7, turn: 6 });

const game = (name: keyof typeof GAMES) => () =>
  at(0, 0, at(-150, -150, gameIcon(GAMES[name]).draw()), { scale: 0.78 });

const PROMOTIONS: Record<string, Banner> = {
  store: {
    colour: 'violet',
    title: ['COIN', 'STORE'],
    text: 'Coins in a moment',
    button: 'GET COINS',
    art: treasure,
  },
  rewards: {
    colour: 'teal',
    title: ['REWARD', 'CENTER'],
    text: 'Points for gifts',
    button: 'LOOK IN',
    art: rewards,
  },
  card: {
    colour: 'blue',
    title: ['LINK YOUR', 'CARD'],
    text: 'Coins for members',
    button: 'LINK',
    tone: 'orange',
    art: cards,
  },
  mail: { colour: 'pink', title: ['YOU HAVE', 'MAIL'], text: 'Gifts are waiting', button: 'OPEN', art: envelope },
  events: {
    colour: 'red',
    title: ['EVENTS'],
    text: 'Play for prizes',
    button: 'JOIN',
    tone: 'purple',
    art: trophy,
  },
  vip: {
    colour: 'orange',
    title: ['VIP', 'ROOM'],
    text: 'Bet high, win big',
    button: 'ENTER',
    tone: 'purple',
    art: () => ticket(),
  },
  'pearl-hollow': {
    colour: 'blue',
    title: ['PLAY NOW'],
    text: 'Find the pearl',
    button: 'PLAY',
    art: game('pearlHollow'),
  },
  'dragon-lanterns': {
    colour: 'red',
    title: ['JACKPOT!'],
    text: 'Face the dragon',
    button: 'PLAY',
    art: game('dragonLanterns'),
  },
};

export const banners: Pictures = Object.fromEntries(
  Object.entries(PROMOTIONS).flatMap(([name, promotion]) =>
    BANNER_SIZES.map((size) => [`banner-${name}-${size}.png`, banner(promotion, size)]),
  ),
);
