export { gamesApi } from './gamesApi';
export { fetchGameRooms } from './fetchGameRooms';
export { promoListHandler } from './promoListHandler';
