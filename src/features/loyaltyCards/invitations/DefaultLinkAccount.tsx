/*
 * Draws the standard invitation to link a card as a single column: title, card picture between two
 * dividers, bonus, benefits and button. The picture and the action come in as props, so nothing
 * here navigates. The benefits are read from the property's own text file, the other texts through
 * getText.
 */
import clickHere from '@edition/images/ClickHere_Button.png';
import lightDivider from '@edition/images/Light_Divider.png';
import { StyleSheet, View } from 'react-native';
import { PictureButton } from '#/components/button/PictureButton';
import { Picture, type PictureSource } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { useLinkBonus } from '#/features/loyaltyCards/useLinkBonus';
import { getCopy } from '#/services/texts/getCopy';
import { getText } from '#/services/texts/getText';
import { generateRender } from '#/shared/editions';
import { numberWithCommas } from '#/shared/numberFormat';
import { useAppSelector } from '#/state/store';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { invitationStyles } from './invitationStyles';

/**
 * Chosen once when the module loads; it goes into the style sheet at the end.
 */
const BENEFITS_ALIGN = generateRender<'center' | 'left'>({ default: 'center', vo: 'left' });

export const DefaultLinkAccount = ({ icon, onLink }: { icon: PictureSource; onLink: () => void }) => {
  const { LightDividerUp, LightDividerDown, Description } = useThemeContext().LinkAccount;
  // What comes back need not be a list, so it is tested before the bullets are drawn; otherwise
  // the box stays empty but keeps its margins. Each text is also the React key of its row, so the
  // texts of one list have to differ.
  const benefits = useAppSelector(({ properties }) => getCopy('LINK_ACCOUNT_DESCRIPTION', properties.data.textsFile));
  // Without a bonus the whole sentence is left out. Otherwise it is joined with single spaces in a
  // fixed order: lead-in, amount, currency, ending.
  const bonus = useLinkBonus();
  // Used twice, as the heading and as the label of the button, which is a picture.
  const title = getText('LINK_ACCOUNT_TITLE');
  return (
    <View style={invitationStyles.column}>
      <FontText weight={700} style={invitationStyles.title}>
        {title}
      </FontText>
      <View style={[LightDividerUp, styles.divider]}>
        <Picture source={lightDivider} resizeMode="stretch" style={styles.light} />
      </View>
      <Picture source={icon} style={invitationStyles.cards} />
      <View style={[LightDividerDown, styles.divider]}>
        <Picture source={lightDivider} resizeMode="stretch" style={styles.light} />
      </View>
      {bonus && (
        <FontText weight={600} style={styles.bonus}>
          {[
            getText('LINK_YOUR_ACCOUNT_TODAY_AND_EARN'),
            numberWithCommas(bonus.amount),
            bonus.currency,
            getText('FREE_COINS_AND_BENEFITS'),
          ].join(' ')}
        </FontText>
      )}
      <View style={[Description, styles.benefits]}>
        {Array.isArray(benefits) &&
          benefits.map((benefit) => <FontText key={benefit} style={styles.benefit}>{`• ${benefit}`}</FontText>)}
      </View>
      <PictureButton source={clickHere} label={title} style={invitationStyles.button} onPress={onLink} />
    </View>
  );
};

/**
 * The divider box clips its picture: overflow hidden cuts off whatever reaches below the box, and
 * without it the second line would appear. These styles stand after the theme's in the arrays
 * above, so on a clash the values here win.
 */
const styles = StyleSheet.create({
  divider: { maxWidth: '90%', overflow: 'hidden' },
  /** Only the upper of the picture's two lines shows. */
  light: { width: '100%', height: rf(50) },
  bonus: { paddingHorizontal: rf(8), fontSize: rf(10), textAlign: 'center' },
  benefits: { marginTop: rf(3), marginBottom: rf(6) },
  benefit: { fontSize: rf(10), textAlign: BENEFITS_ALIGN },
});
