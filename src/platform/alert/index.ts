import { Alert } from 'react-native';
import { APP_STATE, appState } from '#/platform/appState';
import { IS_ANDROID } from '#/platform/device/platformChecks';
import type { AskInAlert } from './types';

/** Android has one alert at a time: a new one replaces the last, which must not come back. */
let stopRepeating = () => {};

export const askInAlert: AskInAlert = ({ title, message, buttons }) =>
  new Promise((resolve) => {
    const systemButtons = buttons.map(({ text, answer, isCancel }) => ({
      text,
      style: isCancel ? ('cancel' as const) : ('default' as const),
      onPress: () => {
        stopRepeating();
        resolve(answer);
      },
    }));
    const show = () => Alert.alert(title, message, systemButtons, { cancelable: false });
    // Android drops an alert when it creates the activity anew, as after a change of the font size or the language, and
    // one that comes while the app is in the background. We may not hear of it, so each return to the app shows the alert
    // again. It replaces one that is still open.
    stopRepeating();
    if (IS_ANDROID)
      stopRepeating = appState.subscribe((state) => {
        if (state === APP_STATE.ACTIVE) show();
      });
    show();
  });
