/*
 * Loads one redemption's details, derives the voucher code from them and offers a handler that
 * mails the voucher. The details come through `useLatestReply`, while the outcome of the mail is
 * kept in local state for the view to show. Both requests send the same item id.
 */
import { useCallback, useState } from 'react';
import {
  usePostRewardOfferHistoryDetailsMutation,
  usePostRewardOfferHistorySendEmailMutation,
} from '#/features/rewardCenter/api/rewardCenterApi';
import { useLatestReply } from '#/features/rewardCenter/useLatestReply';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { SoundManager } from '#/services/audio/soundManager';
import { callServer } from '#/services/http/callServer';
import { getText } from '#/services/texts/getText';

const { GET_OFFER_HISTORY_DETAILS_REQUEST_ERROR, SEND_OFFER_EMAIL_REQUEST_ERROR } = FrontendErrorCodes;

/** One redemption with its voucher, which can be mailed to the player. */
export const useRewardCenterHistoryDetails = (activeHistoryItemId: string) => {
  const [postDetails] = usePostRewardOfferHistoryDetailsMutation();
  const [postSendEmail] = usePostRewardOfferHistorySendEmailMutation();
  const [emailSentMessage, setEmailSentMessage] = useState<{ message: string; isError?: boolean } | null>(null);
  const request = useCallback(() => {
    SoundManager.onClick();
    return callServer(GET_OFFER_HISTORY_DETAILS_REQUEST_ERROR, () => postDetails({ activeHistoryItemId }).unwrap());
  }, [postDetails, activeHistoryItemId]);
  const { data: offerHistoryDetails } = useLatestReply(request);
  // The voucher code is what follows the first "=" of this address: "qr?data=AB12" gives "AB12".
  // The empty fallback lets the code be derived before the details arrive.
  const address = offerHistoryDetails?.barcodeImageURL ?? '';

  return {
    offerHistoryDetails,
    voucherCode: address.slice(address.indexOf('=') + 1),
    emailSentMessage,
    onSendEmail() {
      SoundManager.onClick();
      // Both outcomes are handled in one `then`, so a failed mail becomes a message. The previous
      // message stays until the new outcome replaces it.
      callServer(SEND_OFFER_EMAIL_REQUEST_ERROR, () => postSendEmail({ activeHistoryItemId }).unwrap()).then(
        () => setEmailSentMessage({ message: getText('EMAIL_SENT_MESSAGE') }),
        () => setEmailSentMessage({ message: getText('DEFAULT_ERROR_MESSAGE'), isError: true }),
      );
    },
  };
};
