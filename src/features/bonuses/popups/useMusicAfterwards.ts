import { useEffect } from 'react';
import { SoundManager } from '#/services/audio/soundManager';
import { watchPlayer } from '#/state/perPlayer';

/** Restarts the lobby music when the popup unmounts, unless the player has signed out. */
export const useMusicAfterwards = () =>
  useEffect(() => {
    const isStillHere = watchPlayer();
    return () => {
      if (!isStillHere()) return;
      SoundManager.fadeOut('crowdsTalking');
      SoundManager.playMusic('backgroundMusic');
    };
  }, []);
