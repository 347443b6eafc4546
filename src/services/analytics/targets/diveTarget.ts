/*
 * Translates the app's analytics events into Dive events. A login names the player, sets the
 * session's details and then launches the session as soon as the AppsFlyer id has arrived, while
 * the other handlers record one event apiece. The exported target wraps every handler in a check
 * of the store's ATT flag. An event that comes before the flag is set is not kept for later, so a
 * login dropped then launches no session.
 */
import { attribution } from '#/platform/attribution';
import { dive } from '#/platform/dive';
import type { EventType } from '#/services/analytics/eventTypes';
import type { EventPayload } from '#/services/analytics/metricsFacade';
import { gameVersion } from '#/services/http/gameVersion';
import { BuildConfig } from '#/shared/buildConfig';
import { store } from '#/state/store';
import { pick, type LoggerTarget } from './loggerTarget';

type DiveItems = { sessionId?: unknown; userLevel?: unknown; userXP?: unknown; loginMethod?: unknown };

/**
 * Shared by the pending, failed and completed events, so that all three carry the same fields.
 * Whatever the payload says, is_test is 0 in the PROD environment and 1 in any other.
 */
const purchaseBody = (payload: EventPayload) => ({
  ...pick(payload, 'trigger', 'product_id', 'currency', 'amount', 'type'),
  is_test: BuildConfig.ENVIRONMENT === 'PROD' ? 0 : 1,
  transaction_uuid: payload.id,
  ...pick(payload, 'store', 'store_tx_id', 'promo_code', 'product_name', 'receipt_date'),
  ...pick(payload, 'loyalty_points', 'loyalty_points_before', 'level_after', 'coins', 'promo_coins'),
  ...pick(payload, 'game_id', 'game_provider', 'balance_before'),
  finish_attempt: payload.finishAttempt,
  ...pick(payload, 'purchase_info', 'async'),
});

/** Starts the player's Dive session, tagged with the device's AppsFlyer id. */
const launch = async (loginMethod: unknown, queryParams: unknown) => {
  try {
    // The wait puts the launch after the setters, which LOGIN_COMPLETE calls in the same turn.
    const id = await attribution.getAppsFlyerUID();
    dive.Launch({ appsflyer_id: id, login_type: loginMethod, query_string_params: queryParams });
  } catch {
    // Ignored: without the id no launch is recorded.
  }
};

const EVENTS: LoggerTarget = {
  LOGIN_COMPLETE({ userID, diveItems, queryParams }) {
    const { sessionId, userLevel, userXP, loginMethod } = (diveItems ?? {}) as DiveItems;
    // A missing, empty or zero id leaves Dive's player id as it is. The setters below run even so,
    // with undefined for each missing item.
    if (userID) dive.SetPlayerId(userID);
    dive
      .SetServerSessionId(sessionId)
      .SetPlayerLevel(userLevel)
      .SetPlayerXp(userXP)
      .SetGameVersion(`${gameVersion()}-${BuildConfig.ENVIRONMENT}`);
    // Not awaited, as handlers return nothing. Failures are caught inside launch, so no rejection
    // goes unhandled.
    void launch(loginMethod, queryParams);
  },
  // Unlike in purchaseBody, is_test comes from the payload here.
  TRANSACTION_INITIATED: (payload) =>
    dive.RecordEvent('transactionInitiated', {
      ...pick(payload, 'trigger', 'product_id', 'currency', 'amount', 'type', 'is_test'),
      transaction_uuid: payload.id,
      ...pick(payload, 'balance_before', 'game_provider', 'game_id'),
    }),
  TRANSACTION_PENDING: (payload) => dive.RecordEvent('transactionPending', purchaseBody(payload)),
  TRANSACTION_FAILED: (payload) => dive.RecordEvent('transactionFailed', purchaseBody(payload)),
  PURCHASE_COMPLETE: (payload) => dive.RecordEvent('transactionCompleted', purchaseBody(payload)),
  FRONTEND_ERROR: (payload) =>
    dive.RecordEvent('frontendError', {
      ...pick(payload, 'requestId', 'headers', 'body', 'error', 'code', 'status'),
      game_id: payload.gameId,
      ...pick(payload, 'downloadRequestId', 'url', 'currentScreen', 'openedModal'),
    }),
  REQUEST_SENT: (payload) => dive.RecordEvent('requestSent', pick(payload, 'requestId', 'headers', 'body', 'uri')),
  RESPONSE_RECEIVED: (payload) => dive.RecordEvent('responseReceived', pick(payload, 'requestId', 'status', 'body')),
  ACCOUNT_DELETION_REQUESTED: () => dive.RecordEvent('accountDeletionRequested', {}),
  MISS_YOU_NOTIFICATION_INTERACTION: () => dive.RecordEvent('missYouNotificationInteraction', {}),
  // The misspelling is the event's name in Dive.
  TUTORIAL_SKIPPED: (payload) => dive.RecordEvent('tutorialSkipeed', pick(payload, 'id', 'skipped')),
  PROMOLINK_CLICKED: ({ code }) => dive.RecordEvent('promolinkClicked', { promo_code: code }),
  // The payload goes out whole, so any field a caller adds reaches Dive.
  UI_EVENT: (payload) => dive.RecordEvent('uiEvent', payload),
};

const isConsentAsked = () => store.getState().attPermission.isAttPermissionRequested;

/** Drops all events until the player has been asked about tracking. */
export const DiveTarget = Object.fromEntries(
  Object.entries(EVENTS).map(([type, handle]) => [
    type,
    (payload: EventPayload) => isConsentAsked() && handle(payload),
  ]),
) as { [Type in EventType]?: (payload: EventPayload) => void };
