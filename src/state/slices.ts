/*
 * Gathers the reducers into one map and derives the type of the whole state from it, so a new
 * entry in `slices` appears in `RootState` without a second list. The map builds no store itself.
 * Once its reducers are combined, an action reaches each of them, which is how a single
 * `clearToken` can empty several slices. The key given here decides where a slice lives in the
 * state, not the `name` inside it: the slice named "LEVEL" is read as `levelInfo`. Renaming a key
 * therefore moves the slice for all its readers.
 */
import { actionCommandsReducer } from './actionCommands';
import { appReducer } from './app';
import { AssetsPackageSlice } from './assetsPackage';
import { audioReducer } from './audio';
import { coinReducer, lastWinReducer, loyaltyReducer, premiumReducer } from './balances';
import { ProgressiveJackpotsSlice, PropertiesSlice, TermsAndConditionsSlice } from './collections';
import { consumablesReducer } from './consumables';
import { deviceReducer } from './device';
import {
  apiRootIndexReducer,
  appsFlyerValidationReducer,
  limitedTimeOfferReducer,
  promotionsReducer,
  rewardCenterReducer,
  timeRemainingReducer,
  tooltipReducer,
  updateReducer,
  videoAdsReducer,
} from './featureRecords';
import { featureFlagsReducer } from './featureFlags';
import { gameDownloadReducer } from './gameDownload';
import {
  betInfoReducer,
  favouriteGamesReducer,
  featuredGamesReducer,
  gameInfoReducer,
  newGamesReducer,
  slotGamesReducer,
  sportsGamesReducer,
  tableGamesReducer,
  vipGamesReducer,
} from './games';
import { formInfoReducer, layoutReducer, modalReducer, navStateReducer, sidebarStateReducer } from './interface';
import { loadReducer } from './load';
import { missionsReducer } from './missions';
import { notificationReducer } from './notifications';
import { currentOnboardingReducer, ftueReducer, tutorialReducer } from './onboarding';
import { pendingMessagesReducer } from './pendingMessages';
import { playerInfoReducer } from './playerInfo';
import { levelReducer, xpReducer } from './progression';
import { callbackIntentReducer, prePurchaseReducer, purchaseReducer, shopListReducer } from './purchases';
import { rateTheAppReducer } from './rateTheApp';
import {
  attPermissionReducer,
  authorizedReducer,
  fbTokenReducer,
  lastActiveReducer,
  loginProgressReducer,
  restartReducer,
  tokenReducer,
} from './session';
import { agsiReducer, spinEventsReducer } from './spinEvents';

/** The reducers of the app's state, one key per slice. */
export const slices = {
  // The app, the session and the device
  app: appReducer,
  load: loadReducer,
  device: deviceReducer,
  token: tokenReducer,
  fbToken: fbTokenReducer,
  restart: restartReducer,
  authorized: authorizedReducer,
  lastActive: lastActiveReducer,
  loginProgressState: loginProgressReducer,
  attPermission: attPermissionReducer,
  featureFlags: featureFlagsReducer,
  audio: audioReducer,
  gameDownload: gameDownloadReducer,

  // The UI
  modal: modalReducer,
  navState: navStateReducer,
  sidebarState: sidebarStateReducer,
  layout: layoutReducer,
  formInfo: formInfoReducer,
  notifications: notificationReducer,
  pendingMessages: pendingMessagesReducer,
  currentOnboarding: currentOnboardingReducer,
  ftue: ftueReducer,
  tutorial: tutorialReducer,
  rateTheApp: rateTheAppReducer,
  lastSpinEvents: spinEventsReducer,
  agsi: agsiReducer,

  // The player, the games and the economy
  playerInfo: playerInfoReducer,
  gameInfo: gameInfoReducer,
  newGames: newGamesReducer,
  featuredGames: featuredGamesReducer,
  slotGames: slotGamesReducer,
  tableGames: tableGamesReducer,
  vipGames: vipGamesReducer,
  sportsGames: sportsGamesReducer,
  favouriteGames: favouriteGamesReducer,
  coin: coinReducer,
  premium: premiumReducer,
  loyalty: loyaltyReducer,
  lastWin: lastWinReducer,
  xpInfo: xpReducer,
  levelInfo: levelReducer,
  prePurchase: prePurchaseReducer,
  purchase: purchaseReducer,
  shopList: shopListReducer,
  callbackIntent: callbackIntentReducer,
  apiRootIndex: apiRootIndexReducer,
  limitedTimeOffer: limitedTimeOfferReducer,
  rewardCenter: rewardCenterReducer,
  betInfo: betInfoReducer,
  videoAds: videoAdsReducer,
  update: updateReducer,
  promotions: promotionsReducer,
  tooltip: tooltipReducer,
  timeRemaining: timeRemainingReducer,
  appsFlyerValidation: appsFlyerValidationReducer,

  // Back-end data that is read in many places
  termsAndConditions: TermsAndConditionsSlice.reducer,
  progressiveJackpots: ProgressiveJackpotsSlice.reducer,
  properties: PropertiesSlice.reducer,
  assetsPackage: AssetsPackageSlice.reducer,
  consumables: consumablesReducer,
  missions: missionsReducer,
  actionCommands: actionCommandsReducer,
};

/**
 * Takes each slice's state from what its reducer returns: `lastActive`, for example, becomes `{
 * timestamp: number | null | '' }`. A changed initial state or annotation in a slice thus reaches
 * the readers of `RootState` through the compiler, with nothing to update here. The mapped type
 * needs this name of its own because an interface can extend a named type but not a mapped type
 * written in place. `RootState` in turn has to stay an interface, although its body is empty: a
 * type alias cannot be declared again elsewhere to add keys.
 */
type SliceStates = { [Key in keyof typeof slices]: ReturnType<(typeof slices)[Key]> };

/** The store's state. A query API adds its cache where it is declared: `interface RootState { urlsQuery: ... }`. */
export interface RootState extends SliceStates {}
