/*
 * Renders the subtitle of the card linking form and, when linking brings a bonus, a second line
 * that names it. `useEarnText` words the bonus once for both layouts, and each layout leaves the
 * second line out when that text is falsy. `generateRender` gets both layouts, keyed by edition,
 * and its result is what other code uses.
 */
import coin from '@edition/images/Top_Bar_Assets/Coin_Icon.png';
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { useLinkBonus } from '#/features/loyaltyCards/useLinkBonus';
import { getCopy } from '#/services/texts/getCopy';
import { getText } from '#/services/texts/getText';
import { generateRender } from '#/shared/editions';
import { numberWithCommas } from '#/shared/numberFormat';
import type { PropertyTexts } from '#/shared/propertyTexts';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

/**
 * For an amount of 5 in `coins` this gives the `EARN` text followed by "5 coins". Without a bonus
 * the falsy value itself is returned, which the callers use as their condition.
 */
const useEarnText = () => {
  const bonus = useLinkBonus();
  return bonus && `${getText('EARN')} ${numberWithCommas(bonus.amount)} ${bonus.currency}`;
};

const DefaultFormSubtitle = ({ copys }: { copys: PropertyTexts }) => {
  const earn = useEarnText();
  return (
    <View style={useThemeContext().FormSubtitle.TextContainer}>
      <FontText style={styles.paragraph}>{getCopy('LINK_CARD_SUBTITLE', copys)}</FontText>
      {earn && (
        <FontText weight={700} style={styles.paragraph}>{`${earn} ${getText('WHEN_YOU_LINK_YOUR_ACCOUNT')}`}</FontText>
      )}
    </View>
  );
};

/**
 * Takes no property texts: the subtitle comes from the general texts instead of `copys`. The bold
 * part is nested in the outer text, so both wrap as one sentence beside the coin.
 */
const VoFormSubtitle = () => {
  const earn = useEarnText();
  return (
    <View style={styles.lines}>
      <FontText style={styles.paragraph}>{getText('LINK_CARD_SUBTITLE')}</FontText>
      {earn && (
        <View style={styles.row}>
          <FontText style={styles.paragraph}>
            {getText('AND')} <FontText weight={700}>{earn}</FontText>
          </FontText>
          <Picture source={coin} style={styles.coin} />
        </View>
      )}
    </View>
  );
};

export const LinkFormSubtitle = generateRender({ default: DefaultFormSubtitle, vo: VoFormSubtitle });

const styles = StyleSheet.create({
  paragraph: { fontSize: rf(tabletPhone(13, 11)), textAlign: 'center' },
  lines: { alignItems: 'center', marginBottom: rf(6) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rf(3) },
  coin: { width: rf(14), height: rf(14) },
});
