import disabledButton from '@edition/images/RoundedRect_Disabled.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { getText } from '#/services/texts/getText';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { AccountItem } from './AccountItem';

type Props = { title: string; value?: string; handle: () => void; verifiedAccount: boolean; isPassword?: boolean };

/** How many characters of a value fit beside the button. */
const ROOM = tabletPhone(44, 21);

/** Shrinks a long e-mail address somewhat: its last letters would stand alone on a second line. */
const sizeOf = (value: string) => ({ fontSize: rf(Math.min(13, Math.max(10, (13 * ROOM) / value.length))) });

/** An account field with its EDIT button, which is enabled only for verified players. */
export const EditInfoSection = ({ title, value, handle, verifiedAccount, isPassword }: Props) => {
  const { Account: theme } = useThemeContext();
  return (
    <View role="group" aria-label={title} style={styles.section}>
      <AccountItem
        title={title}
        titleStyle={theme.ActionTitle}
        value={value || 'none'}
        valueStyle={isPassword ? theme.PasswordHint : sizeOf(value || 'none')}
      />
      <Button
        imageSource={verifiedAccount ? primaryButton : disabledButton}
        imageStyle={styles.button}
        label={getText('EDIT')}
        textStyle={styles.label}
        textStroke={BUTTON_STROKES.PRIMARY}
        disabled={!verifiedAccount}
        onPress={handle}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { flex: 1, width: '100%', maxWidth: rf(430), flexDirection: 'row', alignItems: 'center', gap: rf(6) },
  button: { width: rf(88), height: rf(38) },
  label: { fontSize: rf(13), textTransform: 'uppercase' },
});
