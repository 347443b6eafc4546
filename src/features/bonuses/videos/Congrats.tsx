/*
 * Shows the coins earned by a video and lets the player collect them. `useVideoReward` supplies
 * the amount, the busy state and the `collect` action, and `Reward` places them inside the shared
 * `VideoNotice` layout. The popup's options are attached to the component itself, so `Congrats`
 * carries both its view and its modal settings. It has no X, which leaves the button and the back
 * key as exits.
 */
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import tertiaryButton from '@edition/images/RoundedRect_Tertiary.png';
import rewardPicture from '@edition/images/Watch_and_Earn_Assets/Coins_Tex.png';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { RichText } from '#/components/text/RichText';
import { CoinIcon } from '#/features/bonuses/popups/currencyIcons';
import type { ModalComponent } from '#/services/navigation/modalComponent';
import { getText } from '#/services/texts/getText';
import { generateRender } from '#/shared/editions';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { useVideoReward } from './useVideoReward';
import { VideoNotice } from './VideoNotice';

/**
 * Image and text stroke are chosen together and spread into the button, so each entry has to give
 * both props.
 */
const face = generateRender({
  default: { imageSource: primaryButton, textStroke: BUTTON_STROKES.PRIMARY },
  plix: { imageSource: tertiaryButton, textStroke: BUTTON_STROKES.TERTIARY },
});

/**
 * Holds no state of its own. A change of amount or busy state comes from the hook and renders the
 * popup again.
 */
const Reward = () => {
  const theme = useThemeContext().Congrats;
  const { amount, isBusy, collect } = useVideoReward();
  // While busy the button is only dimmed, not disabled: `onPress` stays `collect`, so repeated
  // presses have to be dealt with there. The theme's `Amount` follows `styles.amount` in the
  // array, so it wins where both set the same property.
  return (
    <VideoNotice title={getText('CONGRATULATIONS')} theme={theme.Congratulations} picture={rewardPicture}>
      <View style={styles.earned}>
        <RichText style={styles.words}>{getText('YOU_HAVE_EARNED')}</RichText>
        <View style={styles.reward}>
          <CoinIcon style={styles.coin} />
          <RichText style={[styles.amount, theme.Amount]}>{amount}</RichText>
        </View>
      </View>
      <Button
        {...face}
        label={getText('COLLECT_BUTTON')}
        imageStyle={styles.button}
        containerStyle={isBusy && styles.busy}
        onPress={collect}
      />
    </VideoNotice>
  );
};

/** The reward popup after a video. */
export const Congrats: ModalComponent = Object.assign(Reward, {
  hideCloseButton: true,
  // The back key closes it, which also collects. It is the only way out while the server keeps failing.
  AsModalProps: { animationType: 'slide', disableBackDismiss: true } as const,
});

const styles = StyleSheet.create({
  earned: { alignItems: 'center' },
  words: { fontSize: rf(tabletPhone(18, 13)), lineHeight: rf(tabletPhone(26, 17)), fontWeight: '500' },
  reward: { flexDirection: 'row', alignItems: 'center', gap: rf(6) },
  coin: { width: rf(22), height: rf(22) },
  amount: { lineHeight: rf(28) },
  button: { height: rf(tabletPhone(48, 42)) },
  busy: { opacity: 0.5 },
});
