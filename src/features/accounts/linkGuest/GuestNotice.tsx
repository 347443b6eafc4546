/*
 * Combines a title with the account-linking buttons and passes them styles that suit the notice.
 */
import { StyleSheet, View } from 'react-native';
import { RichText } from '#/components/text/RichText';
import { getText } from '#/services/texts/getText';
import { wp } from '#/theme/responsiveSize';
import { DefaultLinkGuestAccount } from './LinkGuestAccount';

/** Shown to guests in place of a members-only feature, with the buttons that link their account. */
export const GuestNotice = () => (
  <View style={styles.notice}>
    <RichText weight={700} italic style={styles.title}>
      {getText('SOCIAL_GUEST_USER_TITLE')}
    </RichText>
    <DefaultLinkGuestAccount isFriendsInvite rowWrapperStyles={styles.row} linkButtonStyles={styles.button} />
  </View>
);

/**
 * LinkButton gives its picture an aspect ratio of 6 and applies the passed style after it. The
 * undefined ratio replaces that value, so that both the width and the height set here can hold.
 */
const styles = StyleSheet.create({
  notice: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: wp(2) },
  row: { flexWrap: 'wrap', justifyContent: 'center', marginTop: wp(0.5) },
  button: { width: wp(19), height: wp(5), aspectRatio: undefined, marginHorizontal: 2 },
});
