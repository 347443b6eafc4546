/*
 * Draws one VIP pass as a tile with a header picture, the duration, a band with the price, and a
 * button. A free pass differs in nearly every part: its header, the word in the band, and the
 * button's picture and label. While a free pass is being claimed, a spinner takes the button's
 * place. The tile starts nothing itself; it watches claimFreePass for its running state and leaves
 * the press to the caller.
 */
import loyaltyIcon from '@edition/images/loyalty-icon.png';
import disabledButton from '@edition/images/RoundedRect_Disabled.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import secondaryButton from '@edition/images/RoundedRect_Secondary.png';
import tertiaryButton from '@edition/images/RoundedRect_Tertiary.png';
import divider from '@edition/images/Shop_VIP_Divider.png';
import glows from '@edition/images/Shop_VIP_Divider_Glows.png';
import backer from '@edition/images/Tile_Backer_9slice.png';
import freeHeader from '@edition/images/VIP_Access_Store_Promo_Free.png';
import firstHeader from '@edition/images/VIP_Access_Store_Tile_1_Promo.png';
import secondHeader from '@edition/images/VIP_Access_Store_Tile_2_Promo.png';
import thirdHeader from '@edition/images/VIP_Access_Store_Tile_3_Promo.png';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import { tileBackerNineSlice, vipDividerGlowsNineSlice } from '#/components/image/nineSliceRecords';
import { Picture } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import { formatPrice } from '#/services/texts/formatPrice';
import { getText } from '#/services/texts/getText';
import { generateRender } from '#/shared/editions';
import { formatAmount } from '#/shared/numberFormat';
import type { VipPass } from '#/shared/product';
import { useIsRunning } from '#/state/oneAtATime';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { hp, responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { claimFreePass } from './claimFreePass';
import { passDuration } from './passDuration';

type Props = { pass: VipPass; index: number; unlimitedVipAccess: boolean; onPress: () => void };

/**
 * Indexed by the pass's position in the whole VIP list, free passes included. If a free pass comes
 * first, it shows the free header and the paid pass after it, at index 1, gets the second picture
 * here.
 */
const HEADERS = [firstHeader, secondHeader, thirdHeader];
/**
 * The four named editions use the primary picture and the rest use the secondary, so this choice
 * is separate from the one for the coin rows.
 */
const BUY_BUTTON = generateRender({
  default: secondaryButton,
  kez: primaryButton,
  corvast: primaryButton,
  quilborne: primaryButton,
  tolve: primaryButton,
});

/** A tile of the VIP tab. */
export const VIPItem = ({ pass, index, unlimitedVipAccess, onPress }: Props) => {
  const theme = useThemeContext().VIPItem;
  const { isFree } = pass;
  // The hook must stay on the left of the &&. Written the other way round, it would be skipped for
  // paid passes, and React needs the same hooks to run on every render. The running state belongs
  // to the claim function and not to one pass, so each free tile shows the spinner during a claim.
  const isClaiming = useIsRunning(claimFreePass) && isFree;
  // This picture is used only without unlimited access. With it, the disabled picture wins for
  // free and paid passes alike, but onPress is still passed, so the caller decides what a press
  // does then.
  const button = isFree ? tertiaryButton : BUY_BUTTON;
  // The spinner has the same style as the button's picture, 98 by 31 in scaled units, so the
  // tile's layout does not jump when a claim starts or ends.
  return (
    <View style={styles.tile} testID={`vip-${pass.id}`}>
      <NineSliceImage source={backer} ibw={tileBackerNineSlice} style={StyleSheet.absoluteFill} />
      <Picture source={isFree ? freeHeader : HEADERS[index]} style={theme.HeaderImage} />
      <View style={styles.name}>
        <RichText style={theme.DurationFriendlyFull}>{passDuration(pass.seconds)}</RichText>
        <RichText style={styles.access}>{`${getText('VIP')} ${getText('ACCESS')}`}</RichText>
      </View>
      <View style={styles.band}>
        <NineSliceImage source={glows} ibw={vipDividerGlowsNineSlice} style={StyleSheet.absoluteFill} />
        {isFree ? (
          <RichText style={theme.DurationFriendlyFull}>{getText('FREE')}</RichText>
        ) : (
          <>
            <View style={styles.points}>
              <RichText style={theme.PlusLoyaltyText}>{getText('PLUS_SYMBOL')}</RichText>
              <Picture source={loyaltyIcon} style={theme.LoyaltyPointsIcon} />
              <RichText style={theme.LoyaltyPoints}>{formatAmount(pass.loyaltyPoints)}</RichText>
            </View>
            <Picture source={divider} resizeMode="stretch" style={styles.divider} />
            <RichText style={theme.Price}>{formatPrice(pass.price)}</RichText>
          </>
        )}
      </View>
      {isClaiming ? (
        <ActivityIndicator size={tabletPhone('large', 'small')} color={palette.common[1]} style={styles.button} />
      ) : (
        <Button
          label={getText(isFree ? 'GET' : 'BUY_BUTTON')}
          imageSource={unlimitedVipAccess ? disabledButton : button}
          imageStyle={styles.button}
          textStyle={theme.ButtonTextStyle}
          textStroke={theme.ButtonTextStrokeColor}
          onPress={onPress}
        />
      )}
    </View>
  );
};

/**
 * The height comes from the screen: with hp(100) at 364 and the divisor 1.82 it is 200. The
 * maxHeight of 96% keeps the tile inside the list when the panel is lower than that. The band
 * takes whatever height the header, name and button leave.
 */
const styles = StyleSheet.create({
  tile: {
    width: rf(112),
    height: hp(100) / tabletPhone(2.35, 1.82),
    maxHeight: '96%',
    alignItems: 'center',
    padding: rf(4),
  },
  name: { alignItems: 'center', marginBottom: rf(3) },
  access: { fontSize: rf(10), fontWeight: '600' },
  band: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'space-evenly' },
  points: { flexDirection: 'row', alignItems: 'center', gap: rf(3) },
  divider: { width: '90%', height: 2 },
  button: { width: rf(98), height: rf(31) },
});
