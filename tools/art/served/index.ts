// Pictures that the local back-end serves while the app runs.
import type { Pictures } from '../core/picture';
import { icons } from './icons';

export const served: Record<string, Pictures> = { icons };
