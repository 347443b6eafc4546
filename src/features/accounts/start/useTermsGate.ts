import { useRef, useState } from 'react';
import { SoundManager } from '#/services/audio/soundManager';
import type { MOUNT_INTENTS } from '#/shared/queryParams';

export type MountIntent = (typeof MOUNT_INTENTS)[keyof typeof MOUNT_INTENTS];

/**
 * Requires the terms to be accepted before a sign-in. The first press on a login method shows them. Once accepted, that
 * method skips them while the start screen stays mounted; any other method asks again.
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
