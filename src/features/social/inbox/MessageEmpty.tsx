/*
 * Draws an open envelope with a text in the middle of the space it is given. It serves the list
 * when there are no messages and the detail view when its message could not be loaded.
 */
import openMail from '@edition/images/mail_icon_open.png';
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import { getText } from '#/services/texts/getText';
import { wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

/** The empty inbox. After a failed request it shows an error instead of "up to date". */
export const MessageEmpty = ({ hasFailed }: { hasFailed?: boolean }) => {
  // Leaving out `hasFailed` means no failure. After one, the title is dropped and the
  // description's place is taken by the general error text.
  const { Text } = useThemeContext().Social;
  return (
    <View style={styles.empty}>
      <Picture source={openMail} style={styles.picture} />
      {!hasFailed && (
        <RichText weight={700} italic style={[Text, styles.title]}>
          {getText('MESSAGES_DESCRIPTION_TITLE')}
        </RichText>
      )}
      <RichText weight={500} style={[Text, styles.description]}>
        {getText(hasFailed ? 'DEFAULT_ERROR_MESSAGE' : 'MESSAGES_DESCRIPTION')}
      </RichText>
    </View>
  );
};

/**
 * `flex: 1` fills the parent, so the parent must have a height for the centring to show.
 */
const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: wp(0.8), padding: wp(2) },
  picture: { width: wp(8), height: wp(8) },
  title: { fontSize: wp(2.6) },
  description: { fontSize: wp(1.9) },
});
