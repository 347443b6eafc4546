import { Alert } from 'react-native';
import type { AskInAlert } from './types';

export const askInAlert: AskInAlert = ({ title, message, buttons }) =>
  new Promise((resolve) => {
    const systemButtons = buttons.map(({ text, answer, isCancel }) => ({
      text,
      style: isCancel ? ('cancel' as const) : ('default' as const),
      onPress: () => resolve(answer),
    }));
    Alert.alert(title, message, systemButtons, { cancelable: false });
  });
