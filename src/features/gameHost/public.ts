export { GameLauncher } from './GameLauncher';
export { GameUnavailable } from './unavailable/GameUnavailable';
export { gamePrompts } from './providers/gamePrompts';
