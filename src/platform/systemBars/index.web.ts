import type { SystemBars } from './types';

/** The simulated phone has no bars. */
export const systemBars: SystemBars = { hide() {} };
