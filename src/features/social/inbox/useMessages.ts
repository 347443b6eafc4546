import { useEffect, useState } from 'react';
import { EVENTKEY, InboxMessagesProvider } from '#/services/inbox/InboxMessagesProvider';
import type { InboxMessage, MessageId } from '#/services/inbox/inboxTypes';

type List = { messages?: InboxMessage[]; hasFailed?: boolean };

const toList = (messages: InboxMessage[]): List => ({
  messages: messages.filter(({ deleted }) => !deleted),
  hasFailed: InboxMessagesProvider.hasFailed(),
});

/** The message list and the id of the open message. `messages` is undefined until the first list has loaded. */
export const useMessages = () => {
  const [list, setList] = useState<List>({});
  const [activeMessage, setActiveMessage] = useState<MessageId>();

  useEffect(() => {
    const load = () => void InboxMessagesProvider.getMessages().then((messages) => setList(toList(messages)));
    const update = () => {
      // Removes a collected row without waiting for a refresh. Before the first list, an empty cache means nothing.
      const cached = toList(InboxMessagesProvider.cachedMessages());
      setList((shown) => (shown.messages ? cached : shown));
      load();
    };
    load();
    InboxMessagesProvider.on(EVENTKEY, update);
    return () => InboxMessagesProvider.off(EVENTKEY, update);
  }, []);

  return { ...list, activeMessage, setActiveMessage };
};
