/*
 * Draws a message box on the reward center's panel, with a heading, an optional picture, a text
 * and one button. It keeps no state and never closes itself: the caller has to stop rendering it
 * in answer to `onPress` or `onClose`. Its `zIndex` of 100 puts it above the offer's panel at 10.
 */
import { StyleSheet, View } from 'react-native';
import { Picture, type PictureSource } from '#/components/image/Picture';
import type { NotificationRecord } from '#/components/notices/useNotification';
import { FontText } from '#/components/text/FontText';
import { GlowDivider } from '#/features/rewardCenter/components/GlowDivider';
import { Panel } from '#/features/rewardCenter/components/Panel';
import { PrimaryButton } from '#/features/rewardCenter/components/PrimaryButton';
import { titleShadow } from '#/theme/base/titleShadow';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';

/**
 * The three texts take their types from the notices, so the result of `errorNotice` can be spread
 * straight into the props.
 */
type Props = Pick<NotificationRecord, 'title' | 'message' | 'button'> & {
  icon?: PictureSource;
  onPress: () => void;
  /**
   * Left out for the outcome of a redeem, where the button is the only dismissal that the caller
   * supplies.
   */
  onClose?: () => void;
};

/** A title, a message and one button, over an offer's detail. */
export const MessagePanel = ({ title = '', message, button, icon, onPress, onClose }: Props) => (
  <Panel name={title} zIndex={100} onClose={onClose} style={styles.panel}>
    <View style={styles.heading}>
      <FontText weight={700} style={[styles.text, styles.title]}>
        {title}
      </FontText>
      <GlowDivider />
    </View>
    {icon && <Picture source={icon} style={styles.icon} />}
    <FontText weight={500} style={styles.text}>
      {message}
    </FontText>
    <PrimaryButton label={button ?? ''} width={rf(125)} onPress={onPress} />
  </Panel>
);

/**
 * The height is a minimum, so a long message makes the panel grow, and the picture may shrink to
 * leave it room.
 */
const styles = StyleSheet.create({
  panel: { width: wp(58), minHeight: wp(26), alignItems: 'center', justifyContent: 'space-between', gap: rf(6) },
  heading: { alignSelf: 'stretch' },
  text: { fontSize: rf(13), textAlign: 'center', paddingHorizontal: rf(14), ...titleShadow },
  title: { fontSize: rf(21) },
  icon: { width: rf(150), height: rf(75), flexShrink: 1 },
});
