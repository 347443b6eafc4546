/** Rarely seen: they are loaded when they are first opened. */
export { FavouriteOnboardingDialogue } from './FavouriteOnboardingDialogue';
export { FavouritesExpired } from './FavouritesExpired';
export { FavouritesInformation } from './FavouritesInformation';
export { FavouritesUnlocked } from './FavouritesUnlocked';
export { VipAccessFlow } from './VipAccessFlow';
