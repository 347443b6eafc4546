// Pictures that the local back-end serves while the app runs.
import type { Pictures } from '../core/picture';
import { icons } from './icons';
import { slots } from './slots';

export const served: Record<string, Pictures> = { icons, slots };
