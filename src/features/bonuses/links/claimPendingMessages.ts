import { tellOfCoins } from '#/components/notices/tellOfCoins';
import { awaitPayment } from '#/services/http/awaitPayment';
import { NavigationService } from '#/services/navigation/navigationService';
import { getActiveRouteName } from '#/services/navigation/navState';
import { openPopupAndWait } from '#/services/navigation/openPopup';
import { PENDING_MESSAGE } from '#/shared/constants';
import { makeEventEmitter } from '#/shared/eventEmitter';
import { BONUS_LINK } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { setDefaultValuesForAppsflyerLinks } from '#/state/featureRecords';
import { oneAtATime } from '#/state/oneAtATime';
import { claimPendingMessage, type PendingMessage, shiftPendingMessage } from '#/state/pendingMessages';
import { store } from '#/state/store';
import { submitBonusableLink } from './submitBonusableLink';

export const linkEvents = makeEventEmitter<{ FAILED: void }>();

const isPlaying = () => getActiveRouteName(NavigationService.getCurrentRoute()) === Routes.Game;

/**
 * Sends the claim and stores its reply. Returns whether the result is to be shown: not if it has been told, or if the link
 * was removed from the queue during the request.
 */
const claim = async (message: PendingMessage) => {
  const answer = submitBonusableLink(message);
  // The result of the link tells a refusal.
  const answered = answer.then(() => ({ success: true }));
  const paid = await awaitPayment(answered, () => linkEvents.emit('FAILED', undefined));
  const reply = await answer;
  const position = store.getState().pendingMessages.findIndex((waiting) => waiting.id === message.id);
  if (position < 0) return false;
  store.dispatch(claimPendingMessage(position, reply));
  // A late answer must not interrupt a game.
  const isToast = paid?.isLate && reply.redeem?.currency === 'coins' && isPlaying();
  if (isToast) {
    store.dispatch(shiftPendingMessage());
    tellOfCoins();
  }
  return !isToast;
};

const showResult = () => openPopupAndWait(Routes.BonusLinkMessage, { [BONUS_LINK.HASH]: null, [BONUS_LINK.ID]: null });

/** Checked against the store, because the caller's list may date from before an earlier run. */
const isUnclaimed = ({ id, type }: PendingMessage) =>
  type === PENDING_MESSAGE.BONUS_LINK &&
  store.getState().pendingMessages.some((waiting) => waiting.id === id && !waiting.hasClaimed);

/**
 * Claims the bonus links among the messages one after another, and shows the result of each. Rejects when a request
 * fails: that link and those after it stay queued. Links that arrive meanwhile are claimed in a run of their own.
 */
export const claimPendingMessages = oneAtATime(
  async (messages: readonly PendingMessage[]) => {
    for (const [index, message] of messages.entries()) {
      if (!isUnclaimed(message) || !(await claim(message))) continue;
      store.dispatch(setDefaultValuesForAppsflyerLinks(true, index));
      await showResult();
    }
    store.dispatch(setDefaultValuesForAppsflyerLinks(false, -1));
  },
  { runsAgain: true },
);
