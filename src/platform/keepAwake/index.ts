import { requireOptionalNativeModule } from 'expo';

type Module = { activate: (tag: string) => Promise<unknown>; deactivate: (tag: string) => Promise<unknown> };

const screen = requireOptionalNativeModule<Module>('ExpoKeepAwake');
const TAG = 'game';

/** Keeps the screen from dimming and locking until the returned function is called. */
export const keepAwake = () => {
  void screen?.activate(TAG).catch(() => undefined);
  return () => void screen?.deactivate(TAG).catch(() => undefined);
};
