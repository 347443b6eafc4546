/*
 * Draws the success side for both coins and VIP passes, and leaves closing and navigation to the
 * caller's `onPress`. `PurchaseSuccess` uses it after a store purchase and `PurchaseSucceeded`
 * after a free claim.
 */
import pileOfCoins from '@edition/images/Purchase_Flow_Assets/Pile_of_Coins.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import vipPass from '@edition/images/VIP_Assets/Purchase_Succeeded.png';
import { View } from 'react-native';
import { Button } from '#/components/button/Button';
import { Picture } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import { getText } from '#/services/texts/getText';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { LightDivider, PurchaseHeader } from './PurchaseHeader';
import { resultStyles as styles } from './resultStyles';

/**
 * `Header` is drawn for coins alone; a VIP result shows a divider under its picture instead.
 * Without a `Header` the edition's own one is used, which in one edition expects the frame's
 * header bar. A missing or empty `message` leaves out the second line.
 */
type Props = { isVip: boolean; message?: string; onPress: () => void; Header?: typeof PurchaseHeader };

/** "Coins added" or "access granted", inside its caller's frame. */
export const SuccessView = ({ isVip, message, onPress, Header = PurchaseHeader }: Props) => (
  <View style={styles.column}>
    {!isVip && <Header title={getText('PURCHASE_SUCCESSFUL')} />}
    <View style={styles.middle}>
      <Picture source={isVip ? vipPass : pileOfCoins} style={styles.picture} />
      {isVip && <LightDivider />}
      <RichText style={styles.firstLine}>{getText(isVip ? 'ACCESS_GRANTED' : 'SUCCESS_RESPONSE')}</RichText>
      {Boolean(message) && <RichText style={styles.secondLine}>{message}</RichText>}
    </View>
    <Button
      label={getText(isVip ? 'PLAY_BUTTON' : 'DONE')}
      imageSource={primaryButton}
      imageStyle={styles.button}
      textStroke={BUTTON_STROKES.PRIMARY}
      isDebounce
      onPress={onPress}
    />
  </View>
);
