import { useRef, useState } from 'react';
import { SoundManager } from '../../../services/audio/soundManager';
import type { MOUNT_INTENTS } from '../../../shared/queryParams';

export type MountIntent = (typeof MOUNT_INTENTS)[keyof typeof MOUNT_INTENTS];

/**
 * Nobody plays without having accepted the terms. The first press on a way to sign in shows them; once accepted, the same
 * way opens at once for as long as the start screen stands, and any other way asks again.
 */
export const useTermsGate = (signIn: (intent: MountIntent) => void) => {
  const [intent, setIntent] = useState<MountIntent>();
  const [terms, setTicked] = useState(false);
  const accepted = useRef<MountIntent>(undefined);

  const close = () => {
    SoundManager.playSfx('popUpReverse', true);
    setIntent(undefined);
    setTicked(false);
  };

  return {
    isVisible: intent !== undefined,
    /** The box is ticked. */
    terms,
    setTerms() {
      SoundManager.onClick();
      setTicked((isTicked) => !isTicked);
    },
    /** "Continue". Does nothing before the box is ticked. */
    onSubmit() {
      if (!intent || !terms) return;
      SoundManager.onClick();
      accepted.current = intent;
      close();
      signIn(intent);
    },
    close,
    pass(next: MountIntent) {
      if (accepted.current === next) {
        signIn(next);
        return;
      }
      accepted.current = undefined;
      SoundManager.playSfx('popUp', true);
      setTicked(false);
      setIntent(next);
    },
  };
};
