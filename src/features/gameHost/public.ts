export { gamePrompts } from './providers/gamePrompts';
export { skipTutorialGame } from './tutorial/skipTutorialGame';
