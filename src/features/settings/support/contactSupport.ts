/*
 * Sends a support message to an external help desk and keeps it as a draft until that has worked.
 * `contactSupport` stores the draft, waits for the profile, checks the address, posts the request
 * and then shows the outcome in a popup. Running one send at a time keeps a second press from
 * posting the message twice.
 */
import messageIcon from '@edition/images/Settings/Send_Message_Icon.png';
import { failed } from '#/features/settings/outcomes';
import type { SettingsRenderProps } from '#/features/settings/SettingsRenderProps';
import { SettingsScreensEnum } from '#/features/settings/SettingsScreensEnum';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { callServer, UNREPORTED } from '#/services/http/callServer';
import { ExternalEndpoints } from '#/services/http/hosts';
import { apiPost } from '#/services/http/requestHelper';
import { getText } from '#/services/texts/getText';
import { REG_EXP } from '#/shared/constants';
import { oneAtATime } from '#/state/oneAtATime';
import { perPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { type SupportMessage, type SupportRequest, supportRequest } from './supportRequest';

const CONTACT_SUPPORT_ERROR_CODE = 23;

/** The last message that was not sent. It is put back when the form next opens. */
export const unsent = perPlayer((): { message?: SupportMessage } => ({}));

/** The help desk replies by e-mail, so it needs a real address. */
export const canBeAnswered = (email?: string): email is string =>
  Boolean(email) && !REG_EXP.validTestEmail.test(email!);

/**
 * Joins the same two texts that `failed` shows when it has no reason, so the event records what a
 * player reads on a failure.
 */
const reportNoReply = () => {
  const why = `${getText('SOMETHING_WENT_WRONG')} ${getText('TRY_AGAIN_OR_CONTACT_SUPPORT')}`;
  MetricsFacade.sendEvent(EVENT_TYPES.ERROR_CREATED, {
    description: `${getText('CONTACT_SUPPORT_FAILED')}, ${why}`,
    code: CONTACT_SUPPORT_ERROR_CODE,
  });
};

const sendSupportMessage = (body: SupportRequest) =>
  callServer(UNREPORTED, async () => {
    const reply = await apiPost<object>({
      baseUrl: ExternalEndpoints.CUSTOMER_SUPPORT_BASE_URL,
      endpoint: ExternalEndpoints.CUSTOMER_SUPPORT_ENDPOINT,
      headers: { 'Content-Type': 'application/json' },
      raw: true,
      body,
    });
    // An empty reply does not throw here: it is reported and then handed on to `callServer`.
    if (!reply) reportNoReply();
    return reply;
  });

/** Sends the message once the profile has loaded. Without a usable address, the screen shows the portal instead. */
export const contactSupport = oneAtATime(
  async (message: SupportMessage, { waitForProfile, onShowPopUp }: SettingsRenderProps) => {
    // Fetched once, before anything is awaited. The draft belongs to the current player, and after
    // a wait another one could be signed in.
    const draft = unsent();
    // Stored before the first wait, so the text outlives a missing address, a failed send or a
    // closed screen.
    draft.message = message;
    const { name, casinoId, email } = await waitForProfile();
    // The draft is kept on this way out too. The check also narrows `email` to a string for the
    // request below.
    if (!canBeAnswered(email)) return;
    try {
      const { playerId } = store.getState().playerInfo;
      await sendSupportMessage(supportRequest(message, { playerId, name, casinoId, email }));
    } catch {
      // No reason is passed, so the popup gives the general advice. The draft stays, and the form
      // opens filled in for another try.
      onShowPopUp(failed(SettingsScreensEnum.messageSentError));
      return;
    }
    // Only a sent message is dropped, and before the popup appears, so a form opened from then on
    // starts empty.
    draft.message = undefined;
    MetricsFacade.sendEvent(EVENT_TYPES.USER_CONTACTED_SUPPORT, message);
    onShowPopUp({
      title: SettingsScreensEnum.messageSent,
      lines: [getText('MESSAGE_SUCCESSFULLY_SENT'), getText('WE_WILL_GET_BACK_TO_YOU')],
      icon: messageIcon,
    });
  },
);
