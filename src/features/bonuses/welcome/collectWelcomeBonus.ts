/*
 * Posts the claim with the expected coins given to `watchPayment`, together with the reply to use
 * if the payment is found to have arrived. The amount is read from the store at the moment of the
 * call, not when the module loads.
 */
import { readAmount } from '#/features/bonuses/balanceBefore';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { callServer } from '#/services/http/callServer';
import { apiPost } from '#/services/http/requestHelper';
import { watchPayment } from '#/services/http/watchPayment';
import { Endpoints } from '#/shared/endpoints';
import { oneAtATime } from '#/state/oneAtATime';
import { store } from '#/state/store';

/**
 * `error` is the text shown to the player when the claim is refused.
 */
type WelcomeBonusReply = { success?: boolean; error?: string };

/** Claims the welcome bonus. A refusal resolves with `success` false. */
export const collectWelcomeBonus = oneAtATime(() =>
  callServer(
    FrontendErrorCodes.COLLECT_WELCOME_BONUS_FAIL,
    () => apiPost<WelcomeBonusReply>({ endpoint: Endpoints.COLLECT_WELCOME_BONUS }, true),
    {
      keepsRefusal: true,
      ifPaid: watchPayment({ coin: readAmount(store.getState().consumables.welcomeBonus) }, { success: true }),
    },
  ),
);
