import type { Dice } from './dice';
import { type Mono, signal } from './signal';

export const noise = (seconds: number, roll: Dice): Mono => signal(seconds, () => roll() * 2 - 1);
