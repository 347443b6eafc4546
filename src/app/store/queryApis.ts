import { linkGuestAccountApi, loginApi, oneTimePasswordApi, signupApi } from '#/features/accounts/public';
import { actionCommandsApi } from '#/features/actionCommands/public';
import { dailyWheelApi } from '#/features/bonuses/public';
import { eventsApi } from '#/features/events/public';
import { gamesApi } from '#/features/games/public';
import { registerNewCardApi } from '#/features/loyaltyCards/public';
import { missionsApi } from '#/features/missions/public';
import { rewardCenterApi } from '#/features/rewardCenter/public';
import { purchaseApi, shopApi } from '#/features/shop/public';
import { friendsInviteApi } from '#/features/social/public';
import { assetsPackageApi } from '#/services/assets/assetsPackageApi';
import { restartSessionApi } from '#/services/session/restartSessionApi';
import { textsApi } from '#/services/texts/textsApi';
import { urlsApi } from '#/services/urls/urlsApi';

/** Every query API of the app; a new one is added here. */
export const queryApis = [
  missionsApi,
  assetsPackageApi,
  linkGuestAccountApi,
  purchaseApi,
  restartSessionApi,
  urlsApi,
  loginApi,
  signupApi,
  oneTimePasswordApi,
  registerNewCardApi,
  rewardCenterApi,
  textsApi,
  dailyWheelApi,
  gamesApi,
  actionCommandsApi,
  eventsApi,
  shopApi,
  friendsInviteApi,
];
