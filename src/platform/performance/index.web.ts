/*
 * Measures nothing in the browser: the call is only recorded with the simulator.
 */
import { recordCall } from '#/platform/simulator/recordCall';
import type { CollectPerformance } from './types';

export const collectPerformance: CollectPerformance = () => recordCall('performance', 'collect');
