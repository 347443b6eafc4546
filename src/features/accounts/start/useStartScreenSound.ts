import { useEffect } from 'react';
import { SoundManager } from '#/services/audio/soundManager';
import { Routes } from '#/shared/routes';

const CROWD = 'crowdsTalking';

/** Loops the crowd sound on the start screen, also for players who have no sound settings yet. */
export const useStartScreenSound = () => {
  useEffect(() => {
    SoundManager.setCurrentScreen(Routes.Start);
    SoundManager.playSfx(CROWD, true, 0.7);
    return () => {
      SoundManager.fadeOut(CROWD);
      SoundManager.setCurrentScreen('');
    };
  }, []);
};
