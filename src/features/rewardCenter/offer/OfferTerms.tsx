import { StyleSheet, View } from 'react-native';
import { FontText } from '#/components/text/FontText';
import { openExternalUrl } from '#/platform/links';
import { getText } from '#/services/texts/getText';
import { REG_EXP } from '#/shared/constants';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

/** The full stop or comma after a link belongs to the sentence. */
const addressIn = (link: string) => link.replace(/[.,;:!?]+$/, '');

/** An offer's terms, in which every link can be pressed. */
export const OfferTerms = ({ terms }: { terms: string }) => {
  // The pattern captures, so text has the even indexes and links the odd ones.
  const pieces = terms.replaceAll(REG_EXP.lineBreak, ' ').split(REG_EXP.https);
  return (
    <View>
      <FontText style={styles.text}>{getText('PURCHASE_AND_USAGE_LIMITATIONS')}</FontText>
      <FontText style={styles.text}>
        {[...pieces.entries()].map(([place, piece]) =>
          place % 2 === 0 ? (
            piece
          ) : (
            <FontText key={place} weight={600} style={styles.link} onPress={() => openExternalUrl(addressIn(piece))}>
              {piece}
            </FontText>
          ),
        )}
      </FontText>
    </View>
  );
};

const styles = StyleSheet.create({
  text: { fontSize: rf(tabletPhone(11, 9.5)), fontWeight: '400', textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
