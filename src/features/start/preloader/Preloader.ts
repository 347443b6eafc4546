import { generateRender } from '#/shared/editions';
import { DefaultPreloader } from './DefaultPreloader';
import { SplashPreloader } from './SplashPreloader';

/** The loading screen that a signed-in player sees until the lobby is ready. */
export const Preloader = generateRender({ default: DefaultPreloader, kez: SplashPreloader });
