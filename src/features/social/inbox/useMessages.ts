import { useEffect, useState } from 'react';
import { EVENTKEY, InboxMessagesProvider } from '../../../services/inbox/InboxMessagesProvider';
import type { InboxMessage, MessageId } from '../../../services/inbox/inboxTypes';

type List = { messages?: InboxMessage[]; hasFailed?: boolean };

/** The inbox for a screen. `messages` is missing until the first list has come. */
export const useMessages = () => {
  const [list, setList] = useState<List>({});
  const [activeMessage, setActiveMessage] = useState<MessageId>();

  useEffect(() => {
    const show = (messages: InboxMessage[]) =>
      setList({ messages: messages.filter(({ deleted }) => !deleted), hasFailed: InboxMessagesProvider.hasFailed() });
    const load = () => void InboxMessagesProvider.getMessages().then(show);
    // A collected row goes at once, also when the read has to wait for the server.
    const update = () => {
      show(InboxMessagesProvider.cachedMessages());
      load();
    };
    load();
    InboxMessagesProvider.on(EVENTKEY, update);
    return () => InboxMessagesProvider.off(EVENTKEY, update);
  }, []);

  return { ...list, activeMessage, setActiveMessage };
};
