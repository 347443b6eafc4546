export { GameLauncher } from './GameLauncher';
export { GameUnavailable } from './unavailable/GameUnavailable';
