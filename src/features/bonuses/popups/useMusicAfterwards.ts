import { useEffect } from 'react';
import { SoundManager } from '../../../services/audio/soundManager';
import { watchPlayer } from '../../../state/perPlayer';

/** Brings the lobby's music back when the popup goes. After a sign-out the start screen has its own sound. */
export const useMusicAfterwards = () =>
  useEffect(() => {
    const isStillHere = watchPlayer();
    return () => {
      if (!isStillHere()) return;
      SoundManager.fadeOut('crowdsTalking');
      SoundManager.playMusic('backgroundMusic');
    };
  }, []);
