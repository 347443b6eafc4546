/*
 * Draws one inbox row and connects its buttons to their handlers. `messageLook` decides the
 * pictures and whether there is an action button, while `useMessageItem` supplies the busy state
 * and the handlers. A row without an action button gets an arrow that opens the message. The row's
 * height is fixed and exported, because `MessageList` computes positions from it.
 */
import closeButton from '@edition/images/Close_Button.png';
import corvastCloseButton from '@edition/images/CloseButton.png';
import frame from '@edition/images/Mail_Message_Default.png';
import rightArrow from '@edition/images/Right_Arrow.png';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { PictureButton } from '#/components/button/PictureButton';
import { Picture } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import type { MessageId } from '#/services/inbox/inboxTypes';
import { getText } from '#/services/texts/getText';
import { generateRender } from '#/shared/editions';
import { useAppSelector } from '#/state/store';
import { tabletPhone } from '#/theme/deviceChoice';
import { wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { getSubtitle } from './getSubtitle';
import { messageLook } from './messageLook';
import { type MessageItemOptions, useMessageItem } from './useMessageItem';

/**
 * Picked once when the module loads, not for each row.
 */
const deletePicture = generateRender({ default: closeButton, corvast: corvastCloseButton });

type Props = MessageItemOptions & { openDetail: (id: MessageId) => void };

/**
 * `openDetail` is taken out because only the arrow uses it; the remaining props go to
 * `useMessageItem` together.
 */
export const MessageItem = ({ openDetail, ...options }: Props) => {
  const { message } = options;
  const theme = useThemeContext().Social;
  const imagesUrl = useAppSelector(({ app }) => app.assetsUrls.ImagesCdnBaseUrl);
  // `background`, `mark` and `button` can each be missing. A mark also switches the subtitle to
  // the amount style, and a missing button brings the arrow.
  const { background, icon, mark, button } = messageLook(message, imagesUrl);
  // `isBusy` only dims the row and sets `aria-busy` here; presses still reach the handlers.
  const { isBusy, pressButton, pressDelete } = useMessageItem(options);
  // `||` lets an empty title fall back to the subject as well.
  const title = message.title || message.subject;

  // Later siblings are drawn on top: the frame, then the background with its veil, then the
  // contents, and finally the delete button over the corner. The line limits keep long texts from
  // outgrowing the fixed height.
  return (
    <View role="listitem" aria-label={title} aria-busy={isBusy} style={[styles.item, isBusy && styles.busy]}>
      <View style={styles.row}>
        <Picture source={frame} resizeMode="stretch" style={StyleSheet.absoluteFill} />
        {background !== undefined && (
          <View style={styles.background}>
            <Picture source={background} resizeMode="cover" style={StyleSheet.absoluteFill} />
            <View style={[StyleSheet.absoluteFill, theme.RowVeil]} />
          </View>
        )}
        <Picture source={icon} style={styles.icon} />
        <View style={styles.words}>
          <RichText numberOfLines={1} style={theme.RowTitle}>
            {title}
          </RichText>
          <View style={styles.subtitle}>
            {mark && <Picture {...mark} />}
            <RichText numberOfLines={2} style={[styles.shrinking, mark ? theme.RowAmount : theme.RowSubtitle]}>
              {getSubtitle(message)}
            </RichText>
          </View>
        </View>
        {button ? (
          <Button
            {...button.face}
            label={getText(button.text)}
            imageStyle={styles.button}
            textStyle={styles.label}
            onPress={pressButton}
          />
        ) : (
          <PictureButton
            label="Read"
            source={rightArrow}
            pictureStyle={{ width: wp(4.6), height: wp(4.6) }}
            style={styles.arrow}
            onPress={() => openDetail(message.message_id)}
          />
        )}
      </View>
      <PictureButton
        label="Delete"
        source={deletePicture}
        pictureStyle={{ width: wp(3), height: wp(3) }}
        style={styles.delete}
        onPress={pressDelete}
      />
    </View>
  );
};

/**
 * Insets the background so that the edge of the frame picture stays visible around it.
 */
const RIM = wp(0.3);
/**
 * The space above each row, counted in `ROW_HEIGHT`. If the `wp` value there is 50, the texts' 56
 * wins and a row is 56 plus this gap; at 70 it is 70 plus the gap.
 */
const GAP = wp(0.9);
/** On small phones the texts do not shrink with the rest. */
const TEXTS_HEIGHT = 56;
/** The same for all messages, so that the list knows its length without drawing every row. */
export const ROW_HEIGHT = GAP + Math.max(TEXTS_HEIGHT, wp(tabletPhone(9.6, 8.4)));

/**
 * The gap is padding inside `item`, not a margin, because a margin would add height that
 * `ROW_HEIGHT` does not count and the list's offsets would drift.
 */
const styles = StyleSheet.create({
  item: { height: ROW_HEIGHT, paddingTop: GAP, paddingLeft: wp(1) },
  busy: { opacity: 0.6 },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(1),
    paddingVertical: RIM,
    paddingLeft: wp(1.8),
    paddingRight: wp(1.2),
  },
  background: {
    position: 'absolute',
    top: RIM,
    bottom: RIM,
    left: RIM,
    right: RIM,
    borderRadius: wp(1.2),
    overflow: 'hidden',
  },
  icon: { width: wp(7.5), height: wp(7.5) },
  words: { flex: 1 },
  subtitle: { flexDirection: 'row', alignItems: 'center', gap: wp(0.5) },
  shrinking: { flexShrink: 1 },
  button: tabletPhone({ width: 200, height: 60 }, { width: 120, height: 50 }),
  label: { fontSize: tabletPhone(24, 16) },
  arrow: { padding: wp(1) },
  delete: { position: 'absolute', top: 0, left: 0, paddingRight: wp(1), paddingBottom: wp(1) },
});
