/*
 * Draws the row above a form, with the back link, the title and the help link spread over its
 * width. The bar holds no state: the back link calls the parent's `prev`, and the help link opens
 * its address outside the form.
 */
import backPicture from '@edition/images/Back_Button.png';
import { Pressable, StyleSheet, View } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { openExternalUrl } from '#/platform/links';
import { getText } from '#/services/texts/getText';
import type { FormLayout } from './types';

type Props = { header: FormLayout['header']; prev?: () => void };

/**
 * Without `prev` the back link is still drawn, but a press does nothing. An empty title or help
 * link counts as missing; the explicit null keeps an empty string from becoming a bare child of
 * the View.
 */
export const FormTopBar = ({ header: { title, backButtonText, helpLink }, prev }: Props) => (
  <View style={styles.bar}>
    <View style={styles.row}>
      <Pressable role="link" hitSlop={10} onPress={prev} style={dimWhenPressed(styles.back)}>
        <Picture source={backPicture} style={styles.backPicture} />
        <FontText style={styles.text}>{backButtonText || getText('DECLINE_FORM')}</FontText>
      </Pressable>
      {title ? <FontText style={styles.text}>{title}</FontText> : null}
      {helpLink ? (
        <FontText style={styles.text} onPress={() => openExternalUrl(helpLink)}>
          {getText('NEED_HELP')}
        </FontText>
      ) : null}
    </View>
  </View>
);

/**
 * The row gets half of the bar's 60, which is just the 30 of the back picture.
 */
const styles = StyleSheet.create({
  bar: { height: 60, justifyContent: 'center' },
  row: {
    height: '50%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
  },
  back: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  backPicture: { width: 30, height: 30 },
  text: { fontSize: 15, fontWeight: '600' },
});
