import { claimPendingMessages, showKeptVideoReward } from '#/features/bonuses/public';
import { toOutOfCoinsOffer } from '#/features/offers/public';
import { type InitAppRecord, isNewToday, showNews } from '#/features/start/public';
import { SoundManager } from '#/services/audio/soundManager';
import { hasFeature } from '#/services/featureFlags/hasFeature';
import { NavigationService } from '#/services/navigation/navigationService';
import { getActiveRouteName } from '#/services/navigation/navState';
import { openPopupAndWait } from '#/services/navigation/openPopup';
import { openShop } from '#/services/navigation/openShop';
import { BOOLEANS, PENDING_MESSAGE } from '#/shared/constants';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { Routes } from '#/shared/routes';
import { setOutOfCoinOfferResponse } from '#/state/consumables';
import { sessionToken } from '#/state/currentSession';
import { ONBOARDING_FLOWS, onboardingSeen } from '#/state/onboarding';
import type { PendingMessage } from '#/state/pendingMessages';
import { watchPlayer } from '#/state/perPlayer';
import { isAccountLinked, setCurrentMemberLevel, setIsDevUser } from '#/state/playerInfo';
import { isOutOfCoinsPurchase } from '#/state/purchases';
import { store } from '#/state/store';
import { hasSeen, showFavouritesUnlocked } from './showFavouritesUnlocked';

/**
 * Start data already applied. A postponed welcome reruns with the same data, which must not undo a card linked since.
 */
const adopted = new WeakSet<InitAppRecord>();

const activeRoute = () => getActiveRouteName(NavigationService.getCurrentRoute());
const isOnHome = () => activeRoute() === Routes.Home;
const isInLobby = () => {
  const { routes = [], index = 0 } = NavigationService.getCurrentRoute() ?? {};
  return routes[index]?.routeName === Routes.Lobby;
};

const showOffer = async ({ LIMITED_TIME_OFFER }: InitAppRecord) => {
  const offer = store.getState().consumables.ltoOffer?.name;
  if (LIMITED_TIME_OFFER && isOnHome() && isNewToday({ offer })) await openPopupAndWait(Routes.LimitedTimeOffer);
};

const showSneakPeek = async ({ SNEAK_PEEK }: InitAppRecord) => {
  const { playerId } = store.getState().playerInfo;
  const onboarding = ONBOARDING_FLOWS.SNEAK_PEEK;
  if (!SNEAK_PEEK || !playerId || !hasFeature(FeatureFlagKeys.FE_SNEAK_PEEK) || hasSeen(onboarding)) return;
  // On any other screen of the lobby: only a game must not be covered.
  if (activeRoute() === Routes.Game) return;
  await openPopupAndWait(Routes.SneakPeekOnboarding);
  store.dispatch(onboardingSeen({ playerId, onboarding }));
};

const keepOutOfCoinsOffer = ({ OUT_OF_COINS }: InitAppRecord) => {
  if (!OUT_OF_COINS) return;
  store.dispatch(setOutOfCoinOfferResponse(toOutOfCoinsOffer(OUT_OF_COINS)));
  store.dispatch(isOutOfCoinsPurchase(false));
};

/** Claims the pending bonus links, including those that arrive while the results are shown. */
const claimLinks = async () => {
  const messages = store.getState().pendingMessages;
  // Ignored: the failure is reported, and the link waits for the next time.
  await claimPendingMessages(messages).catch(() => {});
  const isNew = ({ id }: PendingMessage) => !messages.some((known) => known.id === id);
  if (store.getState().pendingMessages.some(isNew)) await claimLinks();
};

/** A link with a promo code opens the shop, where the code is applied. */
const followPromoLink = async (messages: readonly PendingMessage[]) => {
  const link = messages.find(({ type }) => type === PENDING_MESSAGE.PROMO_LINK);
  if (!link || link.active) return;
  await openShop({ trigger: 'promoLink' });
};

/**
 * Shows the welcome popups that the start data call for, one after another. With `isBlocked` they are postponed.
 * Resolves to whether all were shown.
 */
export const welcomePlayer = async (record: InitAppRecord, isBlocked: boolean) => {
  const { dispatch } = store;
  const { pendingMessages } = store.getState();
  const isStillHere = watchPlayer();
  SoundManager.pauseSfx();
  if (record.SETTINGS && !adopted.has(record)) {
    adopted.add(record);
    dispatch(isAccountLinked(record.SETTINGS.linkedCasinoId ?? false));
    dispatch(setCurrentMemberLevel(record.CURRENT_MEMBER_LEVEL));
  }
  dispatch(setIsDevUser(record.DEV_ACCOUNT === BOOLEANS.YES));
  if (isBlocked) return false;

  // In this order. The server's bonus and the daily wheel come before all of them: see `isEntryCommand`.
  // News can lead into a game, so each popup asks where the player is; all steps are repeated when the player is back.
  const steps: (() => unknown)[] = [
    showKeptVideoReward,
    () => showNews(record.WELCOME),
    () => showOffer(record),
    () => isOnHome() && showFavouritesUnlocked(),
    () => showSneakPeek(record),
    () => keepOutOfCoinsOffer(record),
    claimLinks,
    () => followPromoLink(pendingMessages),
    // A link may have come while the last popups were open.
    claimLinks,
  ];
  for (const step of steps) {
    // The session's end closes the popup; the remaining steps must not run for the next player. A popup can also lead a
    // guest to the log-in screen, where the next one would open unseen, and appear to whoever logs in.
    if (!sessionToken() || !isStillHere() || !isInLobby()) return false;
    await step();
  }
  return isOnHome();
};
