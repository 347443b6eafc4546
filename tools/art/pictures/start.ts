import type { Pictures } from '../core/picture';
import { HEIGHT, WIDTH } from '../places/stage';
import { startScreen } from '../places/startScreen';
import { lobby } from '../places/lobby';

export const start: Pictures = {
  'Start/Splash_BG.jpg': { width: WIDTH, height: HEIGHT, scale: 2, draw: startScreen },
  'Lobby_Assets/Background.jpg': { width: WIDTH, height: HEIGHT, scale: 2, draw: lobby },
};
