import { createApi } from '@reduxjs/toolkit/query/react';
import { fetchGameRooms } from '#/features/games/public';
import { getPlatform } from '#/platform/device/platformChecks';
import { handleQueryLoggerEvents } from '#/services/analytics/errorReporters';
import { callServer } from '#/services/http/callServer';
import { httpBaseQuery, type QueryFailure } from '#/services/http/httpBaseQuery';
import { TRIES_IN_A_MINUTE } from '#/services/http/outagePause';
import { isOwnAnswer, isRefusal, type RequestFailure } from '#/services/http/requestFailure';
import { type ServerResponse, ServerResponseKeys } from '#/services/http/responseKeys';
import { Endpoints } from '#/shared/endpoints';
import { store } from '#/state/store';
import type { UnfinishedTransaction } from './purchase/unfinishedTransactions';

const { CALL_RESPONSE } = ServerResponseKeys;

/** A gateway's page or a bare error record is no answer, and must not finish the purchase. */
const isAnswer = (reply: unknown) => typeof reply === 'object' && reply !== null && CALL_RESPONSE in reply;

const toFields = ({ sku, orderId, transaction_id, purchaseToken, cpil_id, ...record }: UnfinishedTransaction) => ({
  platform: getPlatform(),
  ptype: record.purchaseType,
  data: JSON.stringify({ sku, orderId, transaction_id, purchaseToken, cpil_id }),
  promocode: record.promocode,
  messageId: record.offerId,
  active_game_id: record.activeGameId,
  trigger_id: record.actionTrigger,
  async: record.async,
});

export const purchaseApi = createApi({
  reducerPath: 'purchaseQuery',
  baseQuery: httpBaseQuery,
  endpoints: (build) => ({
    postFinishMobilePurchase: build.mutation<{ isGranted: boolean }, UnfinishedTransaction>({
      query: (record) => ({
        url: Endpoints.FINISH_MOBILE_PURCHASE,
        method: 'post',
        body: { data: toFields(record) },
        accept: isAnswer,
      }),
      transformResponse: ({ [CALL_RESPONSE]: result }: ServerResponse) => ({
        isGranted: Boolean(result) && !isRefusal(result),
      }),
    }),
  }),
});

/**
 * Whether the back-end grants the purchase. If the player waits it is asked again after a lost reply, for about a
 * minute: it pays once, and says yes ever after. Without an answer the failure is reported and thrown.
 */
export const confirmPurchase = async (record: UnfinishedTransaction, isAwaited: boolean) => {
  const { postFinishMobilePurchase } = purchaseApi.endpoints;
  const ask = () => store.dispatch(postFinishMobilePurchase.initiate(record, { track: false })).unwrap();
  let tries = 0;
  const askAgain = async (failure?: RequestFailure) => {
    if (failure && (isOwnAnswer(failure) || (tries += 1) > TRIES_IN_A_MINUTE)) return undefined;
    return ask().catch((thrown: QueryFailure) => (isOwnAnswer(thrown) ? undefined : Promise.reject(thrown)));
  };
  const { isGranted } = await callServer(
    (failure) => handleQueryLoggerEvents(failure, store.getState, Endpoints.FINISH_MOBILE_PURCHASE),
    ask,
    { ifPaid: isAwaited ? { find: askAgain } : undefined },
  );
  void fetchGameRooms(true);
  return isGranted;
};
