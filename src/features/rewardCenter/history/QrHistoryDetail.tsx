/*
 * Shows a loaded redemption: its name and subtitle, then the voucher if the details ask for a
 * barcode, then the terms. The voucher block puts the barcode and its code beside the remaining
 * balance, the dates and the button that mails it. The outcome of the mail comes back as
 * `emailSentMessage` from the hook that also supplies the button's handler, so this component
 * keeps no state of its own. The balance is worked out from the history item, not from the
 * details.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { ScrollViewWithCustomBar } from '#/components/scroll/ScrollViewWithCustomBar';
import { FontText } from '#/components/text/FontText';
import type { OfferHistoryDetails, OfferHistoryItem } from '#/features/rewardCenter/api/types';
import { GlowDivider } from '#/features/rewardCenter/components/GlowDivider';
import { PrimaryButton } from '#/features/rewardCenter/components/PrimaryButton';
import { profileStyles } from '#/features/rewardCenter/profile/profileStyles';
import { scrollBarColors } from '#/features/rewardCenter/rewardLooks';
import { getText } from '#/services/texts/getText';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { remainingAmount } from './remainingAmount';
import type { useRewardCenterHistoryDetails } from './useRewardCenterHistoryDetails';

/**
 * Narrows the hook's result: the details may still be absent there but are required here, so the
 * caller has to wait for them.
 */
type Props = ReturnType<typeof useRewardCenterHistoryDetails> & {
  offerHistoryDetails: OfferHistoryDetails;
  activeHistoryItem: OfferHistoryItem;
};

const { large, heading, small } = profileStyles;

/** A redemption, with the barcode that the player shows at the casino. */
export const QrHistoryDetail = ({ offerHistoryDetails, activeHistoryItem, emailSentMessage, ...voucher }: Props) => {
  // `redeemDate` is joined to a label, so it defaults to an empty string; otherwise "undefined"
  // would be printed. `expiryDate` stands alone, and its line is left out instead.
  const {
    rewardname,
    subtitle,
    showBarcode,
    barcodeImageURL,
    redeemDate = '',
    expiryDate,
    terms,
  } = offerHistoryDetails;
  const theme = useThemeContext().RewardCenter;
  // `Boolean` matters before `&&`: a bare empty string or 0 outside a text element is an error in
  // React Native. In the terms, HTML line breaks are turned into newlines, because a text element
  // would print the tag as it stands.
  return (
    <ScrollViewWithCustomBar {...scrollBarColors} contentContainerStyle={styles.content}>
      <View>
        <FontText weight={500} style={large}>
          {rewardname}
        </FontText>
        {Boolean(subtitle) && <FontText style={[heading, theme.OfferSubtitle]}>{subtitle}</FontText>}
        <GlowDivider />
      </View>
      {Boolean(showBarcode) && (
        <View style={styles.columns}>
          <View style={styles.column}>
            <Picture source={barcodeImageURL} alt="Barcode" style={styles.barcode} />
            <FontText weight={700} selectable style={heading}>
              {voucher.voucherCode}
            </FontText>
          </View>
          <View style={[styles.column, styles.facts]}>
            <FontText weight={600} style={heading}>
              {getText('REMAINING_BALANCE') + remainingAmount(activeHistoryItem)}
            </FontText>
            <FontText style={small}>{getText('ISSUED_ON') + redeemDate}</FontText>
            {expiryDate !== undefined && <FontText style={small}>{expiryDate}</FontText>}
            <PrimaryButton label={getText('SEND_EMAIL')} width={rf(120)} onPress={voucher.onSendEmail} />
            {/* Right under its button: further down it would be out of sight on a phone. */}
            {emailSentMessage && (
              <FontText role="alert" weight={600} style={[small, emailSentMessage.isError && styles.error]}>
                {emailSentMessage.message}
              </FontText>
            )}
          </View>
        </View>
      )}
      <View style={styles.terms}>
        <FontText weight={600} style={small}>
          {getText('PURCHASE_AND_USAGE_LIMITATIONS')}
        </FontText>
        {terms !== '' && <FontText style={small}>{terms.replaceAll('<br>', '\n')}</FontText>}
      </View>
    </ScrollViewWithCustomBar>
  );
};

const BARCODE = rf(tabletPhone(110, 95));

/**
 * Short content spreads over the full height through `flexGrow`; longer content grows past it and
 * scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-evenly', gap: rf(4), paddingHorizontal: rf(10) },
  columns: { flexDirection: 'row', justifyContent: 'center', gap: rf(20) },
  column: { alignItems: 'center', gap: rf(3) },
  facts: { width: rf(290) },
  barcode: { width: BARCODE, height: BARCODE, borderRadius: 4 },
  error: { color: palette.error[2] },
  terms: { opacity: 0.75 },
});
