/*
 * Follows the keyboard's show and hide events for as long as the component is mounted.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

export const useKeyboardVisibility = () => {
  // Starts as false, also when the keyboard is already open, until the next event arrives.
  const [isKeyboardVisible, setVisible] = useState(false);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setVisible(true)),
      Keyboard.addListener('keyboardDidHide', () => setVisible(false)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return { isKeyboardVisible };
};
