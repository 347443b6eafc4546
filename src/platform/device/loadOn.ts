/*
 * Prepares the window size, address and page settings and then loads modules in a fresh registry,
 * in this order because they read those values while loading. The globals stay changed afterwards.
 */
import type { SimulatedDevice } from './simulatedDevice';

type Settings = { device?: SimulatedDevice; width?: number; height?: number; edition?: string; address?: string };

/** For tests: reloads modules as another device or edition, since both are fixed at start-up. */
export const loadOn = <Module>(
  { device, width = 844, height = 390, edition, address = '/' }: Settings,
  load: () => Module,
): Module => {
  Object.assign(window, { innerWidth: width, innerHeight: height });
  window.history.replaceState(null, '', address);
  const buildConfig = edition === undefined ? undefined : { APPLICATION_TARGET: edition };
  Object.assign(globalThis, { pageSettings: { device, buildConfig } });
  let loaded: { module: Module } | undefined;
  jest.isolateModules(() => {
    loaded = { module: load() };
  });
  // `isolateModules` runs its callback before it returns, so `loaded` is set by now.
  return loaded!.module;
};
