import { countdownEvents } from '../components/countdown/countdownEvents';
import { refreshAfterSneakPeek } from '../features/games/public';
import { AppInterface } from '../features/start/public';
import { httpHandlers } from '../services/http/httpHandlers';
import { dispatchRestartSession } from '../services/session/dispatchRestartSession';
import { forgetFormerPlayer } from './store/forgetFormerPlayer';

/** Who does what the lower rooms only announce. */
export const wire = () => {
  Object.assign(httpHandlers, {
    restartSession: dispatchRestartSession,
    initApp: AppInterface.initApp,
  });
  forgetFormerPlayer();
  countdownEvents.on('SNEAK_PEEK_ENDED', () => void refreshAfterSneakPeek());
};
