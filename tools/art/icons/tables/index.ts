import { baccarat } from './baccarat';
import { blackjack } from './blackjack';
import { poker } from './poker';
import { roulette } from './roulette';

export const TABLE_GAMES = { roulette, blackjack, baccarat, poker };
