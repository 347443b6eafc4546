export { getPlayerProfile } from './getPlayerProfile';
