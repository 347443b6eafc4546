export { GameLauncher } from './GameLauncher';
export { skipTutorialGame } from './tutorial/skipTutorialGame';
export { GameUnavailable } from './unavailable/GameUnavailable';
