export { gamesApi } from './gamesApi';
export { fetchGameRooms } from './fetchGameRooms';
export { refreshAfterSneakPeek } from './refreshAfterSneakPeek';
export { getUnlockLevel, isFeaturedGame, sneakPeekEndOf } from './gameListUtils';
export { GameRoomService, type InitGameRecord } from './gameRoomService';
export { promoListHandler, showStartPromotions } from './promotions/promoListHandler';
export { Home } from './home/Home';
export { PinnedPanel } from './slider/PinnedPanel';
