import { useEffect, useRef } from 'react';
import { systemBars } from '#/platform/systemBars';
import { SoundManager } from '#/services/audio/soundManager';
import type { ModalComponent } from '#/services/navigation/modalComponent';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { closeModal } from './useModal';

/** Returns a function that closes the popup and passes its result to the opener. Plays the open and close sounds. */
export const useDismissModal = (Modal: ModalComponent | undefined, isShown: boolean) => {
  const isHeard = useRef(false);
  useEffect(() => {
    if (!isShown || isHeard.current) return;
    isHeard.current = true;
    SoundManager.playSfx('popUp', true);
  }, [isShown]);

  return () => {
    // While it slides out, its close button can still be pressed, which would close the next popup.
    if (!isShown) return true;
    SoundManager.onClick();
    systemBars.hide();
    if (isHeard.current) SoundManager.playSfx('popUpReverse', true);
    isHeard.current = false;
    let result: unknown = false;
    if (Modal?.DismissHandler) result = Modal.DismissHandler();
    else closeModal();
    queryParamProxy.modalPromiseAccept(result);
    return true;
  };
};
