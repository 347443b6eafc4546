import {
  AUTH_TYPES,
  leaveFormerPlayer,
  loginApi,
  postLoginActions,
  readSignOnCode,
  sendMemberAccountLinkedEvent,
} from '#/features/accounts/public';
import { callServer, UNREPORTED } from '#/services/http/callServer';
import { readRefusal } from '#/services/http/readRefusal';
import { UNSUBSCRIBED } from '#/services/http/UNSUBSCRIBED';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { getText } from '#/services/texts/getText';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { LONG_AGO, setLastInitApp } from '#/state/load';
import { addNotif } from '#/state/notifications';
import { oneAtATime } from '#/state/oneAtATime';
import { perPlayer } from '#/state/perPlayer';
import { setPlayerId } from '#/state/playerInfo';
import { initiatePurchase, setAuthCallbackIntent } from '#/state/purchases';
import { setAuthorized, setRestart, setToken } from '#/state/session';
import { store } from '#/state/store';

export type SignOnAccount = Record<'email' | 'casinoId' | 'ssoAccessToken' | 'ssoRefreshToken', string>;
/** The account whose e-mail address must be confirmed, or the error text. */
export type LinkStep = { account?: SignOnAccount; problem?: string };
type Session = { playerId?: string | number; sessionId?: string; restartToken?: string };

const { postSsoInitLinkLoyaltyCard, postSsoLinkLoyaltyCard } = loginApi.endpoints;

/** Kept outside the component: a code is single-use, and the screen may remount. */
const visit = perPlayer((): { code?: string; step?: Promise<LinkStep | undefined> } => ({}));

export const leaveLinking = () => {
  visit().step = undefined;
  store.dispatch(setAuthCallbackIntent(''));
  queryParamProxy.navigate(NavigationService, Routes.Lobby);
};

/** An operator's server may answer with the club account's own player, whose coins are not the ones of before. */
const tellOutcome = (isOtherPlayer: boolean) =>
  store.dispatch(
    addNotif(
      isOtherPlayer
        ? {
            title: 'You now play with your club account',
            message: 'For your former account, sign out and sign in as before',
          }
        : { title: getText('YOUR_ACCOUNT_IS_NOW_LINKED'), message: getText('ACCOUNT_LINKED_MESSAGE') },
    ),
  );

const enterAsLinked = ({ playerId, sessionId, restartToken }: Session) => {
  const { dispatch } = store;
  const { callbackIntent, playerInfo } = store.getState();
  const hasNewSession = Boolean(sessionId && playerId && restartToken);
  const isOtherPlayer = hasNewSession && String(playerId) !== playerInfo.playerId;
  if (hasNewSession) leaveFormerPlayer(String(playerId));
  if (playerId) dispatch(setPlayerId(String(playerId)));
  if (sessionId && restartToken) {
    postLoginActions(AUTH_TYPES.MEMBER, false);
    dispatch(setAuthorized(true));
    dispatch(setToken(sessionId));
    dispatch(setRestart(restartToken));
    // Another player has no start data yet, and waits for them before the lobby opens.
    if (store.getState().load.lastInitApp > 0) dispatch(setLastInitApp(LONG_AGO));
  }
  if (callbackIntent.purchaseData) {
    const { purchaseType, sku, name } = callbackIntent.purchaseData;
    dispatch(initiatePurchase(true));
    queryParamProxy.setQueryParams({
      [QueryParams.PARAM_PURCHASE_TYPE]: purchaseType,
      [QueryParams.PARAM_PURCHASE_SKU]: sku,
      [QueryParams.PARAM_PURCHASE_NAME]: name,
    });
  }
  tellOutcome(isOtherPlayer);
  leaveLinking();
};

const tradeCode = async (code: string): Promise<LinkStep | undefined> => {
  try {
    const send = () =>
      store.dispatch(postSsoInitLinkLoyaltyCard.initiate(code, { ...UNSUBSCRIBED, forceRefetch: true })).unwrap();
    const reply = await callServer(UNREPORTED, send);
    const { email = '', casinoId = '', ssoAccessToken = '', ssoRefreshToken = '' } = reply;
    if (!reply.playerId) return { account: { email, casinoId, ssoAccessToken, ssoRefreshToken } };
    enterAsLinked(reply);
    return undefined;
  } catch (failure) {
    store.dispatch(setAuthCallbackIntent(''));
    return { problem: readRefusal(failure).message };
  }
};

/** Exchanges the sign-on code. Returns the step to show, or undefined when it navigates to the lobby. */
export const beginLinking = async (routeCode?: string) => {
  const current = visit();
  const code = routeCode || readSignOnCode(queryParamProxy.getAllParams() ?? {})?.code;
  queryParamProxy.setQueryParams({ code: undefined, sso_token: undefined, [QueryParams.PARAM_MODAL]: undefined });
  if (code && code !== current.code) Object.assign(current, { code, step: tradeCode(code) });
  if (current.step) return current.step;
  // Deferred: as the initial screen, this mounts before the navigator is ready.
  queueMicrotask(leaveLinking);
  return undefined;
};

/** Returns the error text, or "" when the account is linked. */
export const confirmLink = oneAtATime(async (account: SignOnAccount) => {
  try {
    const send = () => store.dispatch(postSsoLinkLoyaltyCard.initiate(account, { track: false })).unwrap();
    const session = await callServer(UNREPORTED, send);
    enterAsLinked(session);
    sendMemberAccountLinkedEvent(account.casinoId);
    return '';
  } catch (failure) {
    return readRefusal(failure).message;
  }
});
