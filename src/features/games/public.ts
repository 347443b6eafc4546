export { gamesApi } from './gamesApi';
export { fetchGameRooms } from './fetchGameRooms';
export { refreshAfterSneakPeek } from './refreshAfterSneakPeek';
export { getUnlockLevel } from './gameListUtils';
export { GameRoomService, type InitGameRecord } from './gameRoomService';
export { promoListHandler } from './promotions/promoListHandler';
export { PromotionAction } from './promotions/promotionAction';
export { promoImageAddress } from './promotions/promoImageAddress';
