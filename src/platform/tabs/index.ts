/*
 * Runs the given task at once, as no tabs compete.
 */
import type { Tabs } from './types';

export const tabs: Tabs = { mayBeMany: false, takeTurns: (_name, run) => run(), onStored() {}, startAnew() {} };
