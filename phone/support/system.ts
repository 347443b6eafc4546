/** The parts of the phone's system that can surprise the app. */
import { act, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus, DeviceEventEmitter, Modal, type ModalProps, NativeModules } from 'react-native';

const listeners = new Set<(state: AppStateStatus) => void>();
jest.mocked(AppState.addEventListener).mockImplementation((event, listener) => {
  if (event === 'change') listeners.add(listener);
  return { remove: () => listeners.delete(listener) } as unknown as ReturnType<typeof AppState.addEventListener>;
});
AppState.currentState = 'active';

export const setAppState = (state: AppStateStatus) =>
  act(async () => {
    AppState.currentState = state;
    for (const listener of listeners) listener(state);
  });

/**
 * The windows that lie over the app's own. An iPhone opens none while another one is there or still fades out, and React
 * Native takes the new one for open all the same.
 */
jest.mock('react-native/Libraries/Modal/Modal', () => {
  const { createElement, useLayoutEffect, useState } = require('react');
  const FADE_MS = 400;
  let windows = 0;
  const leave = () => void (windows -= 1);
  const Window = ({ children, animationType = 'none', ...props }: ModalProps) => {
    const [isShown, setShown] = useState(false);
    useLayoutEffect(() => {
      if (process.env.EXPO_OS === 'ios' && windows > 0) return undefined;
      windows += 1;
      setShown(true);
      return () => (animationType === 'none' ? leave() : void setTimeout(leave, FADE_MS));
    }, [animationType]);
    return isShown && createElement('Modal', props, children);
  };
  return {
    __esModule: true,
    default: ({ visible = true, ...props }: ModalProps) => (visible ? createElement(Window, props) : null),
  };
});

/** Presses Android's back key. An open window gets it in place of the app's listeners. */
export const pressBack = () =>
  act(async () => {
    const window = screen.UNSAFE_queryAllByType(Modal).findLast(({ props }) => props.visible !== false);
    if (window) window.props.onRequestClose();
    else DeviceEventEmitter.emit('hardwareBackPress');
  });

type Tell = (action: 'buttonClicked' | 'dismissed', button?: number) => void;

const LAST_BUTTON = -1;
let open: Tell | undefined;
const close = (...answer: Parameters<Tell>) => {
  const tell = open;
  open = undefined;
  tell?.(...answer);
};

/** Android's alerts. There is one at a time. */
export const alerts = {
  /** Presses the last button of each alert at once, which allows what is asked. */
  areAllowed: true,
  isOpen: () => open !== undefined,
  allow: () => close('buttonClicked', LAST_BUTTON),
  /** What happens to an alert when the system creates the app's window anew. */
  drop: () => close('dismissed'),
  show: jest.fn((_options: object, _fail: unknown, tell: Tell) => {
    if (AppState.currentState !== 'active') return; // it never appears, and nobody is told
    close('dismissed');
    open = tell;
    if (alerts.areAllowed) alerts.allow();
  }),
};

NativeModules.DialogManagerAndroid = {
  getConstants: () => ({
    buttonClicked: 'buttonClicked',
    dismissed: 'dismissed',
    buttonPositive: LAST_BUTTON,
    buttonNegative: -2,
    buttonNeutral: -3,
  }),
  showAlert: alerts.show,
};
