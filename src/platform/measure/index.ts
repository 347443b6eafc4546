/*
 * Passes window coordinates on unscaled; without a view, `tell` is not called.
 */
import type { MeasureInApp } from './types';

export const measureInApp: MeasureInApp = (view, tell) => view?.measureInWindow(tell);
