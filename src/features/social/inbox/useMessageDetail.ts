/*
 * Loads the detail of one inbox message and derives what its screen shows and does. Until the
 * detail arrives, and also after a failure, the button reads OK and goes back.
 */
import { useEffect, useState } from 'react';
import { useNotification } from '#/components/notices/useNotification';
import { SoundManager } from '#/services/audio/soundManager';
import { InboxApi } from '#/services/inbox/InboxApi';
import { InboxMessagesProvider } from '#/services/inbox/InboxMessagesProvider';
import type { InboxMessageDetail, MessageId } from '#/services/inbox/inboxTypes';
import { DynamicAction } from '#/services/navigation/dynamicAction';
import type { Navigator } from '#/services/navigation/navigationService';
import { getText } from '#/services/texts/getText';
import { isEmpty } from '#/shared/objects';

export type MessageDetailOptions = { id: MessageId; navigation: Navigator; goBack: () => void };

/** Fetches a message's text and marks the message read. */
export const useMessageDetail = ({ id, navigation, goBack }: MessageDetailOptions) => {
  const notices = useNotification();
  const [messageDetail, setMessageDetail] = useState<InboxMessageDetail>();
  const [hasFailed, setHasFailed] = useState(false);

  // Runs again when the id changes. A falsy reply counts as a failure and leaves the message
  // unread; a later successful load clears the failure flag.
  useEffect(() => {
    const load = async () => {
      const detail = await InboxApi.getInboxMessageDetails(id);
      if (detail) InboxMessagesProvider.readMessage(id);
      setMessageDetail(detail);
      setHasFailed(!detail);
    };
    void load();
  }, [id]);

  // The message's own label is used only if there is also an action and no reward. The empty
  // object keeps this destructuring valid while nothing has loaded.
  const { action, btn_text: ownLabel, reward_info: rewards } = messageDetail ?? {};
  return {
    messageDetail,
    hasFailed,
    buttonLabel: action && ownLabel && isEmpty(rewards) ? ownLabel.toUpperCase() : getText('OK'),
    onPressHandler: () => {
      SoundManager.onClick();
      if (action) void DynamicAction.getActionCallback(action, navigation, notices)();
      else goBack();
    },
  };
};
