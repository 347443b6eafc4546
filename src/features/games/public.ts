export { gamesApi } from './gamesApi';
