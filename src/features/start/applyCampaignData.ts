/*
 * Spreads one app-events reply over the store and the features that show its parts. The raw keys
 * are first mapped to readable ones, then each part is applied on its own, mostly only if present,
 * so that a partial reply leaves the rest as it was. News come last, since waiting for the player
 * to close them would hold up whatever followed.
 */
import { promoListHandler } from '#/features/games/public';
import { showLimitedTimeOffer, toOutOfCoinsOffer } from '#/features/offers/public';
import { UpdateAppEventResponseKeys } from '#/services/http/responseKeys';
import { transformObjectArrayResponse, transformObjectResponseKeys } from '#/services/http/transformResponse';
import { InboxMessagesProvider } from '#/services/inbox/InboxMessagesProvider';
import { BOOLEANS } from '#/shared/constants';
import { isEmpty } from '#/shared/objects';
import { setOutOfCoinOfferResponse, setTimedBonus } from '#/state/consumables';
import { type Promotion, setLobbyBackgroundPromo } from '#/state/featureRecords';
import { updateUnreadMessageCount } from '#/state/notifications';
import { setXpBetMultiplier } from '#/state/progression';
import { setSaleAvailable } from '#/state/purchases';
import { store } from '#/state/store';
import { showNews } from './showNews';
import { withEndTime } from './withEndTime';

type InboxMessage = { message_read?: string };

/**
 * A message without `message_read` counts as unread. Null and empty entries are skipped.
 */
const countUnread = (messages: object) =>
  Object.values(messages).filter(
    (message: InboxMessage | null) => !isEmpty(message) && message?.message_read !== BOOLEANS.YES,
  ).length;

/** Applies the offers and messages that have changed since the start, and shows new news one after another. */
export const applyCampaignData = async (result: object) => {
  const { dispatch } = store;
  const data = transformObjectResponseKeys(result, UpdateAppEventResponseKeys);

  if (data.LIMITED_TIME_OFFER) showLimitedTimeOffer(data.LIMITED_TIME_OFFER);
  const { messages } = (data.MESSAGES ?? {}) as { messages?: object };
  // An empty or missing list is no news about the inbox, so the earlier count stays and is not set
  // to zero.
  if (!isEmpty(messages)) {
    const unread = countUnread(messages!);
    InboxMessagesProvider.compareCount(unread);
    dispatch(updateUnreadMessageCount(unread));
  }
  if (data.OUT_OF_COINS) dispatch(setOutOfCoinOfferResponse(toOutOfCoinsOffer(data.OUT_OF_COINS)));
  // Called on each refresh, also when the reply has none of the three lists.
  promoListHandler({
    first_slide: transformObjectArrayResponse(data.PROMOTIONS),
    second_slide: transformObjectArrayResponse(data.PROMOTIONS_SECOND),
    third_slide: transformObjectArrayResponse(data.PROMOTIONS_THIRD),
  });
  if (data.TIMED_BONUS) dispatch(setTimedBonus(withEndTime(data.TIMED_BONUS as { timeLeft: number })));
  dispatch(setSaleAvailable(data.SALE));
  // The multiplier is converted because the reply may hold it as text. A zero or missing one keeps
  // the stored value.
  if (data.XP_BOOST_MULTIPLIER) dispatch(setXpBetMultiplier(Number(data.XP_BOOST_MULTIPLIER)));
  if (data.LOBBY_BACKGROUND) dispatch(setLobbyBackgroundPromo(data.LOBBY_BACKGROUND as string));

  await showNews(transformObjectArrayResponse<Promotion>(data.WELCOME));
};
