/*
 * Draws the welcome bonus as a full-width picture with a coin and the amount laid over it. The
 * amount and the press handler come from `useWelcomeBonus`, which also does the collecting once
 * the popup has closed, so no server call starts from the markup. The flags on the export switch
 * off the frame that the popup host would otherwise add.
 */
import coin from '@edition/images/Top_Bar_Assets/Coin_Icon.png';
import hero from '@edition/images/Welcome_Bonus_Assets/Welcome_Bonus.png';
import { Pressable, StyleSheet, View } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture } from '#/components/image/Picture';
import { GradientText } from '#/components/text/GradientText';
import type { ModalComponent } from '#/services/navigation/modalComponent';
import { getText } from '#/services/texts/getText';
import { formatAmount } from '#/shared/numberFormat';
import { TestIds } from '#/shared/testIds';
import { hp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { useWelcomeBonus } from './useWelcomeBonus';

const Welcome = () => {
  const theme = useThemeContext().WelcomeBonus;
  // The hook has to run in the popup's own component, because it is the closing of this popup that
  // triggers the collection.
  const { amount, onPress } = useWelcomeBonus();
  return (
    <Pressable
      testID={TestIds.WELCOME_BONUS_BUTTON}
      role="button"
      // The word on the button is part of the picture.
      aria-label={`${getText('COLLECT_BUTTON')} ${formatAmount(amount)}`}
      onPress={onPress}
      style={dimWhenPressed(theme.MainContainer)}
    >
      <Picture source={hero} style={styles.hero} />
      <View style={[styles.value, theme.BonusValueContainer]}>
        <Picture source={coin} style={theme.CoinIcon} />
        <GradientText style={theme.BonusValueText}>{formatAmount(amount)}</GradientText>
      </View>
    </Pressable>
  );
};

/** The welcome bonus popup. The whole popup is one button. */
export const WelcomeBonus: ModalComponent = Object.assign(Welcome, {
  hideCloseButton: true,
  hideDefaultBackground: true,
  disableDefaultPadding: true,
  AsModalProps: { animationType: 'slide' } as const,
});

/**
 * The theme's container style follows `value` in the style array and so wins where both set a
 * property. `Welcome` reads these styles while rendering, after the module has loaded, which is
 * why they may stand below it.
 */
const styles = StyleSheet.create({
  hero: { width: '100%', height: hp(90) },
  value: { position: 'absolute', flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: hp(1.5) },
});
