import dangerButton from '@edition/images/RoundedRect_Danger.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import exclamationIcon from '@edition/images/Settings/exclamationIcon.png';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { FullScreenLayer } from '#/components/frames/FullScreenLayer';
import { TermsModal } from '#/components/frames/TermsModal';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { deletePlayerAccount } from '#/features/settings/deletePlayerAccount';
import { openExternalUrl } from '#/platform/links';
import { isPopupOpen } from '#/services/navigation/isPopupOpen';
import { getText } from '#/services/texts/getText';
import { BuildConfig } from '#/shared/buildConfig';
import { Routes } from '#/shared/routes';
import { useIsMounted } from '#/shared/useIsMounted';
import { useIsRunning } from '#/state/oneAtATime';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { tabletSize } from '#/theme/tabletSize';
import { useThemeContext } from '#/theme/ThemeContext';

/** A hidden box keeps its type, so that its text stays while it slides out. */
export type ErrorModal = { show: boolean; type: 'delete' | 'error' };

export const NO_WARNING: ErrorModal = { show: false, type: 'error' };

type Props = { errorModal: ErrorModal; onChange: (errorModal: ErrorModal) => void };

/** The confirmation of an account deletion, and its error message. */
export const WarningBox = ({ errorModal: { show, type }, onChange }: Props) => {
  const { Settings: theme } = useThemeContext();
  const isDeleting = useIsRunning(deletePlayerAccount);
  const isShown = useIsMounted(show);
  /** The spinner covers the buttons, but a quick press can come before it, and a link or a lost connection at any time. */
  const isOpen = () => isShown() && isPopupOpen(Routes.Settings);
  const confirm = async () => {
    if (!show) return;
    const isDeleted = await deletePlayerAccount(isOpen);
    if (!isDeleted && isOpen()) onChange({ show: true, type: 'error' });
  };
  return (
    <TermsModal
      isVisible={show}
      closeModal={() => onChange({ show: false, type })}
      hideHeader
      hideOverlay
      zIndex={1000}
      customModalStyle={[styles.box, { top: Number(theme.HeaderImage.height) + GAP }]}
    >
      <FullScreenLayer isVisible={isDeleting} backdropOpacity={0.5}>
        <ActivityIndicator size="large" color={palette.common[1]} />
      </FullScreenLayer>
      <View role="alertdialog" style={[styles.content, isDeleting && styles.hidden]}>
        <Picture source={exclamationIcon} style={styles.icon} />
        <FontText weight={500} style={styles.message}>
          {getText(type === 'delete' ? 'DELETE_ACCOUNT_WARNING' : 'DEFAULT_ERROR_MESSAGE')}
        </FontText>
        {type === 'delete' ? (
          <Button
            imageSource={dangerButton}
            label={getText('DELETE')}
            textStroke={BUTTON_STROKES.DANGER}
            onPress={() => void confirm()}
          />
        ) : (
          <Button
            imageSource={primaryButton}
            label={getText('CONTACT_BUTTON')}
            textStyle={theme.ContactUsButtonFontSize}
            onPress={() => openExternalUrl(BuildConfig.ZENDESK_URL)}
          />
        )}
      </View>
    </TermsModal>
  );
};

/** Between the box and the header above it, and the panel's edge below. */
const GAP = rf(4);
const ICON_SIZE = tabletPhone(tabletSize(60, 46), 60);

const styles = StyleSheet.create({
  // Narrower than the settings, so that the two close buttons lie apart.
  box: { bottom: GAP, marginHorizontal: wp(9) },
  content: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  // The spinner would cover the words.
  hidden: { opacity: 0 },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  message: { fontSize: rf(tabletPhone(17.5, 14)), textAlign: 'center' },
});
