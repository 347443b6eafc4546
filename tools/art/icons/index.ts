// Icons of the games: `png(gameIcon(GAMES.pearlHollow), 2)`.
export { gameIcon, type Game } from './gameIcon';
export { GAMES, type GameKey } from './games/index';
export { lockedIcon, vipIcon } from './looks';
export { TABLE_GAMES } from './tables/index';
