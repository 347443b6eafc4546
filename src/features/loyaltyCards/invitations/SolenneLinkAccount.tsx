/*
 * Draws the invitation for the properties whose card type calls for this layout: a header with
 * title and subtitle, the card picture and, if an action is given, the link button. It holds no
 * state; the caller decides on the picture and on whether linking is offered. One edition gets a
 * highlighted header with its own spacing for the subtitle.
 */
import linkNow from '@edition/images/Link_Account_Info/Link_now_button.png';
import { StyleSheet, View } from 'react-native';
import { PictureButton } from '#/components/button/PictureButton';
import { FullModalHeader } from '#/components/headers/FullModalHeader';
import { Picture, type PictureSource } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { getText } from '#/services/texts/getText';
import { generateRender } from '#/shared/editions';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { invitationStyles } from './invitationStyles';

/**
 * Switches two things together: the FullModalHeader behind the title, and the local inHeader
 * margins in place of the theme's subtitle style.
 */
const IS_HIGHLIGHTED = generateRender({ default: false, quilborne: true });

/** Without `onLink` the link button is hidden. */
export const SolenneLinkAccount = ({ icon, onLink }: { icon: PictureSource; onLink?: () => void }) => {
  const { TableLayoutContainer, TableLayoutSubTitle } = useThemeContext().LinkAccount;
  // Also labels the link button, which is a picture.
  const title = getText('SOLENNE_LINK_ACCOUNT_INFO_TITLE');
  return (
    <View style={[invitationStyles.column, TableLayoutContainer, styles.fromTop]}>
      <View style={styles.header}>
        {IS_HIGHLIGHTED && <FullModalHeader />}
        <FontText weight={700} style={invitationStyles.title}>
          {title}
        </FontText>
        <View style={IS_HIGHLIGHTED ? styles.inHeader : TableLayoutSubTitle}>
          <FontText style={invitationStyles.subtitle}>{getText('SOLENNE_LINK_ACCOUNT_INFO_SUBTITLE')}</FontText>
        </View>
      </View>
      <Picture source={icon} style={invitationStyles.cards} />
      {onLink && <PictureButton source={linkNow} label={title} style={invitationStyles.button} onPress={onLink} />}
    </View>
  );
};

/**
 * fromTop stands last in its style array, so it removes the top padding of the shared column, and
 * header adds the same rf(10) within itself. The negative margin of inHeader pulls the subtitle
 * closer to the title.
 */
const styles = StyleSheet.create({
  fromTop: { paddingTop: 0 },
  header: { alignSelf: 'stretch', paddingTop: rf(10) },
  inHeader: { marginTop: -rf(4), marginBottom: rf(6) },
});
