// Pictures that the local back-end serves while the app runs.
import type { Pictures } from '../core/picture';
import { icons } from './icons';
import { dailyWheel } from './packages/dailyWheel';
import { events } from './packages/events';
import { missions } from './packages/missions';
import { slots } from './slots';

export const served: Record<string, Pictures> = { icons, slots, missions, events, dailyWheel };
