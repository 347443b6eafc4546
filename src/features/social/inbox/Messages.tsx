/*
 * Picks the one inbox view that fits the current state and passes it the means to open or close a
 * message.
 */
import { Loading } from '#/components/notices/Loading';
import type { Navigator } from '#/services/navigation/navigationService';
import { MessageDetail } from './MessageDetail';
import { MessageEmpty } from './MessageEmpty';
import { MessageList } from './MessageList';
import type { useMessages } from './useMessages';

type Props = ReturnType<typeof useMessages> & { navigation: Navigator };

/** The inbox: the open message, a spinner, the empty view or the list. */
export const Messages = ({ messages, hasFailed, activeMessage, setActiveMessage, navigation }: Props) => {
  // Checked first, so a reload of the list does not close an open message. The key gives each
  // message a fresh detail view.
  if (activeMessage !== undefined)
    return (
      <MessageDetail
        key={activeMessage}
        id={activeMessage}
        navigation={navigation}
        goBack={() => setActiveMessage(undefined)}
      />
    );
  if (!messages) return <Loading loading size="small" />;
  // A failure is shown only for an empty list; existing rows stay visible.
  if (messages.length === 0) return <MessageEmpty hasFailed={hasFailed} />;
  return <MessageList messages={messages} navigation={navigation} openDetail={setActiveMessage} />;
};
