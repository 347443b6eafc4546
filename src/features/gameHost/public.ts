export { skipTutorialGame } from './tutorial/skipTutorialGame';
