/*
 * Draws the failure side of the purchase result: a title, a warning sign, the reason and a button
 * that leads to customer support. `Purchase` places it inside its own frame and passes
 * `closeResult` as `onLeave`.
 */
import warning from '@edition/images/Purchase_Flow_Assets/Warning_Symbol.png';
import dangerButton from '@edition/images/RoundedRect_Danger.png';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { Picture } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import { openPopup } from '#/services/navigation/openPopup';
import { getText } from '#/services/texts/getText';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { PurchaseHeader } from './PurchaseHeader';
import { resultStyles } from './resultStyles';

/**
 * `Purchase` draws this view just when there is a message, so the text is not empty there.
 */
type Props = { purchaseErrorMsg: string; onLeave: () => void };

export const PurchaseFailed = ({ purchaseErrorMsg, onLeave }: Props) => {
  const theme = useThemeContext().PurchaseFailed;
  const contactSupport = () => {
    // The result is a layer on top of the app, so it is closed before the settings popup opens;
    // otherwise it would still be up when the support screen appears.
    onLeave();
    openPopup(Routes.Settings, { [QueryParams.PARAM_SETTINGS_SCREEN]: 'customerSupport' });
  };
  return (
    <View style={resultStyles.column}>
      <PurchaseHeader title={getText('OOPS')} />
      <View style={resultStyles.middle}>
        <Picture source={warning} style={styles.warning} />
        <RichText style={resultStyles.firstLine}>{purchaseErrorMsg}</RichText>
        <RichText style={resultStyles.secondLine}>
          {`${getText('NEED_HELP')} ${getText('CONTACT_CUSTOMER_SUPPORT')}`}
        </RichText>
      </View>
      <Button
        label={getText('CONTACT_BUTTON')}
        imageSource={dangerButton}
        imageStyle={theme.ContactButttonImageStyle}
        textStyle={styles.contact}
        textStroke={BUTTON_STROKES.DANGER}
        onPress={contactSupport}
      />
    </View>
  );
};

// On a tablet's large panel a phone's small sign would look lost.
const SIGN = rf(tabletPhone(90, 40));

/**
 * `SIGN` gives both width and height, which keeps the sign's box square: 90 scaled on a tablet, 40
 * scaled on a phone. It has to be declared above, since this object is built as the module loads.
 */
const styles = StyleSheet.create({
  warning: { width: SIGN, height: SIGN, marginBottom: rf(6) },
  contact: { fontSize: rf(12) },
});
