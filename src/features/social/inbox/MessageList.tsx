/*
 * Draws the messages as a virtualized list with a custom scroll bar, passing each row its message
 * and the shared handlers.
 */
import { FlatList, StyleSheet } from 'react-native';
import { ScrollViewWithCustomBar } from '#/components/scroll/ScrollViewWithCustomBar';
import type { InboxMessage, MessageId } from '#/services/inbox/inboxTypes';
import type { Navigator } from '#/services/navigation/navigationService';
import { wp } from '#/theme/responsiveSize';
import { MessageItem, ROW_HEIGHT } from './MessageItem';
import { useBuyOffer } from './useBuyOffer';

type Props = { messages: InboxMessage[]; navigation: Navigator; openDetail: (id: MessageId) => void };

export const MessageList = ({ messages, ...rest }: Props) => {
  // Called once for the whole list, so all rows share one buy handler.
  const { buyOfferHandler } = useBuyOffer(messages);
  // Ids 7, 7 and 9 get the keys "7", "7 at 1" and "9". Row 3 starts at three times `ROW_HEIGHT`,
  // whatever the rows contain.
  return (
    <FlatList
      role="list"
      data={messages}
      keyExtractor={({ message_id: id }, index) =>
        // The list leaves copies of rows with equal keys on the screen, and a server may send an id twice.
        messages.findIndex((message) => message.message_id === id) === index ? String(id) : `${id} at ${index}`
      }
      renderItem={({ item }) => <MessageItem message={item} buyHandler={buyOfferHandler} {...rest} />}
      getItemLayout={(_data, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
      renderScrollComponent={(props) => <ScrollViewWithCustomBar {...props} barInsetStyles={styles.bar} />}
      contentContainerStyle={styles.rows}
    />
  );
};

/**
 * `rows` has no top padding, because the offsets above assume that the first row starts at 0.
 */
const styles = StyleSheet.create({
  bar: { top: wp(1), bottom: wp(1), right: wp(0.6) },
  rows: { paddingLeft: wp(0.5), paddingRight: wp(1.8), paddingBottom: wp(0.9) },
});
