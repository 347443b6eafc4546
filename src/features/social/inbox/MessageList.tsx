import { StyleSheet } from 'react-native';
import { ScrollViewWithCustomBar } from '#/components/scroll/ScrollViewWithCustomBar';
import type { InboxMessage, MessageId } from '#/services/inbox/inboxTypes';
import type { Navigator } from '#/services/navigation/navigationService';
import { wp } from '#/theme/responsiveSize';
import { MessageItem } from './MessageItem';
import { useBuyOffer } from './useBuyOffer';

type Props = { messages: InboxMessage[]; navigation: Navigator; openDetail: (id: MessageId) => void };

export const MessageList = ({ messages, ...rest }: Props) => {
  const { buyOfferHandler } = useBuyOffer(messages);
  return (
    <ScrollViewWithCustomBar role="list" barInsetStyles={styles.bar} contentContainerStyle={styles.rows}>
      {messages.map((message) => (
        <MessageItem key={message.message_id} message={message} buyHandler={buyOfferHandler} {...rest} />
      ))}
    </ScrollViewWithCustomBar>
  );
};

const styles = StyleSheet.create({
  bar: { top: wp(1), bottom: wp(1), right: wp(0.6) },
  rows: { paddingLeft: wp(0.5), paddingRight: wp(1.8), paddingBottom: wp(0.9) },
});
