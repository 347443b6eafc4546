/*
 * Shows one opened message with its heading, a scrolling body and an action button.
 * `useMessageDetail` supplies the message, the label and the press handler; until it has a
 * message, a spinner or an error takes their place.
 */
import backArrow from '@edition/images/Back_Arrow.png';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { fitLabel } from '#/components/button/fitLabel';
import { PictureButton } from '#/components/button/PictureButton';
import { Loading } from '#/components/notices/Loading';
import { ScrollViewWithCustomBar } from '#/components/scroll/ScrollViewWithCustomBar';
import { RichText } from '#/components/text/RichText';
import { wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { MessageEmpty } from './MessageEmpty';
import { pink } from './messageLook';
import { type MessageDetailOptions, useMessageDetail } from './useMessageDetail';

export const MessageDetail = (options: MessageDetailOptions) => {
  const { Text } = useThemeContext().Social;
  const { messageDetail, hasFailed, buttonLabel, onPressHandler } = useMessageDetail(options);
  // Shared by both returns, so the player can also leave while the message loads or after a
  // failure. It comes last in each, which puts it above the rest.
  const back = (
    <PictureButton
      label="Back"
      source={backArrow}
      pictureStyle={{ width: wp(3.8), height: wp(3.8) }}
      style={styles.back}
      onPress={options.goBack}
    />
  );
  // `hasFailed` matters only while there is no message; one that is present is shown regardless.
  if (!messageDetail)
    return (
      <View style={styles.detail}>
        {hasFailed ? <MessageEmpty hasFailed /> : <Loading loading size="small" />}
        {back}
      </View>
    );

  // An empty title falls back to the subject too, and the heading stays empty if both are missing.
  const { title, subject, body } = messageDetail;
  return (
    <View style={styles.detail}>
      <RichText role="heading" aria-level={2} weight={700} numberOfLines={2} style={[Text, styles.heading]}>
        {(title || subject)?.toUpperCase()}
      </RichText>
      <ScrollViewWithCustomBar style={styles.scroll} contentContainerStyle={styles.page}>
        <RichText style={[Text, styles.body]}>{body}</RichText>
      </ScrollViewWithCustomBar>
      <Button
        {...pink}
        {...fitLabel(buttonLabel, LABEL)}
        imageStyle={styles.button}
        isDebounce
        onPress={onPressHandler}
      />
      {back}
    </View>
  );
};

/**
 * Smaller than the button's 18 by 5.6, which leaves 1.5 at each side and 1.15 above and below the
 * label.
 */
const LABEL = { fontSize: wp(2), width: wp(15), height: wp(3.3) };

/**
 * The heading's margin of 6 clears the back button, which is 3.8 plus twice 1, so 5.8 wide.
 * `flexGrow` centres a short body and lets a long one scroll.
 */
const styles = StyleSheet.create({
  detail: { flex: 1, alignItems: 'center', gap: wp(0.8), paddingVertical: wp(1.2) },
  back: { position: 'absolute', top: 0, left: 0, padding: wp(1) },
  heading: { marginHorizontal: wp(6), fontSize: wp(2.4) },
  scroll: { flex: 1, width: '90%' },
  page: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: wp(2) },
  body: { fontSize: wp(1.85) },
  button: { width: wp(18), height: wp(5.6) },
});
