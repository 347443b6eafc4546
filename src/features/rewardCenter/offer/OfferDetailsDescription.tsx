/*
 * Lays out the text column of an offer's detail: the title, the reward's name, the price button,
 * the description and the terms. It holds no state and sends nothing itself: `offerDetails`
 * supplies the words, and the rest of the offer's record supplies one flag and two press handlers.
 * That flag switches the button between its normal and its grey form, in look and in behaviour.
 * The terms are handed on to `OfferTerms`, which makes their links pressable.
 */
import disabledButton from '@edition/images/RoundedRect_Disabled.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { ScrollViewWithCustomBar } from '#/components/scroll/ScrollViewWithCustomBar';
import { FontText } from '#/components/text/FontText';
import { GradientText } from '#/components/text/GradientText';
import type { OfferDetails } from '#/features/rewardCenter/api/types';
import { GlowDivider } from '#/features/rewardCenter/components/GlowDivider';
import { scrollBarColors } from '#/features/rewardCenter/rewardLooks';
import { getText } from '#/services/texts/getText';
import { formatAmount } from '#/shared/numberFormat';
import type { AssetsMap } from '#/state/assetsPackage';
import { titleShadow } from '#/theme/base/titleShadow';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { OfferTerms } from './OfferTerms';
import type { OfferRecord } from './useRewardCenterOfferDetails';

/**
 * In `OfferRecord` the detail may still be undefined. The intersection narrows it to a loaded one,
 * so the parent has to show its spinner until the detail is there.
 */
type Props = OfferRecord & { offerDetails: OfferDetails; rewardCenterAssets: AssetsMap };

export const OfferDetailsDescription = ({ offerDetails, rewardCenterAssets: assets, ...record }: Props) => {
  const { OfferDetail: theme, RewardCenter } = useThemeContext();
  // `subtitle` goes through `Boolean` below because an empty string would otherwise be left as a
  // bare child of a View, and React Native wants text inside a Text.
  const { rewardname, subtitle, rdesc, pointsneeded, terms } = offerDetails;
  // Four choices below hang on this flag: icon, background, text stroke and press handler. Change
  // them together, or a grey button could still redeem.
  const isOff = record.isPurchaseButtonDisabled;
  return (
    <ScrollViewWithCustomBar
      {...scrollBarColors}
      style={styles.column}
      barInsetStyles={styles.bar}
      contentContainerStyle={[theme.ScrollViewContainerStyle, styles.content]}
    >
      <View>
        <GradientText style={theme.RewardName}>{getText('REWARD_CENTER_OFFER_DETAILS_TITLE')}</GradientText>
        <GlowDivider />
      </View>
      <View>
        <FontText style={[styles.text, styles.name]}>{rewardname}</FontText>
        {Boolean(subtitle) && (
          <FontText style={[styles.text, styles.subtitle, RewardCenter.OfferSubtitle]}>{subtitle}</FontText>
        )}
      </View>
      {/* Never given `disabled`: a press on the grey button may open the VIP access popup. */}
      <Button
        label={formatAmount(pointsneeded)}
        spokenName={`Redeem for ${formatAmount(pointsneeded)} points`}
        buttonIcon={isOff ? assets.REWARD_CENTER_LOYALTY_ICON_DISABLED : assets.REWARD_CENTER_LOYALTY_ICON}
        buttonIconStyle={styles.icon}
        imageSource={isOff ? disabledButton : primaryButton}
        resizeMode="stretch"
        imageStyle={styles.button}
        containerStyle={styles.centred}
        textStyle={styles.price}
        textStroke={isOff ? BUTTON_STROKES.DISABLED : BUTTON_STROKES.PRIMARY}
        onPress={isOff ? record.onDisabledButtonClick : record.handlePurchase}
      />
      <FontText style={[styles.text, styles.description]}>{rdesc}</FontText>
      <OfferTerms terms={terms ?? ''} />
    </ScrollViewWithCustomBar>
  );
};

/**
 * Width and height share this value, so the icon stays square. It must stay above `styles`, which
 * reads it while the module loads.
 */
const ICON = rf(tabletPhone(24, 20));

/**
 * The component may stand above these styles because it reads them only when it renders, after the
 * whole module has run.
 */
const styles = StyleSheet.create({
  column: { flex: 1 },
  bar: { top: rf(16), right: -3 },
  content: { gap: rf(5), paddingRight: rf(8) },
  text: { fontWeight: '600', textAlign: 'center', ...titleShadow },
  name: { fontSize: rf(tabletPhone(20, 16)) },
  subtitle: { fontSize: rf(tabletPhone(15.5, 13.5)) },
  centred: { alignSelf: 'center' },
  button: { width: rf(tabletPhone(160, 135)), height: rf(tabletPhone(46, 36)) },
  icon: { width: ICON, height: ICON, marginTop: 0, marginRight: rf(4) },
  price: { fontSize: rf(tabletPhone(20, 15)), marginBottom: 2 },
  description: { fontSize: rf(tabletPhone(13, 11)) },
});
