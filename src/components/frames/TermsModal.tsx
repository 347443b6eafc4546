/*
 * Composes a `JSModal` from two overlapping layers: a backing with the panel and header bar, and
 * above it the content with title, links, divider and body. The decline link and the close button
 * share `closeModal`, and the parent must answer it by clearing `isVisible`. The back key is not
 * handled here, since `disableBackDismiss` is not passed on.
 */
import dividerGlows from '@edition/images/Shop_VIP_Divider_Glows.png';
import type { ReactNode } from 'react';
import { Keyboard, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FullModalHeader } from '#/components/headers/FullModalHeader';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import { vipDividerGlowsNineSlice } from '#/components/image/nineSliceRecords';
import { RichText } from '#/components/text/RichText';
import { onPressHelp } from '#/services/links/onPressHelp';
import { getText } from '#/services/texts/getText';
import { titleShadow } from '#/theme/base/titleShadow';
import { tabletPhone } from '#/theme/deviceChoice';
import { termsModalHeaderfontSizeCalc } from '#/theme/FontSizeCalculators';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { HeaderLink } from './HeaderLink';
import { JSModal } from './JSModal';
import { ModalBacking } from './ModalBacking';
import { TermsModalButton } from './TermsModalButton';

type Props = {
  isVisible: boolean;
  /** Run by the decline link and by the close button. */
  closeModal: () => void;
  /**
   * Also given to `termsModalHeaderfontSizeCalc`, so the text itself takes part in choosing its
   * style.
   */
  title?: string;
  zIndex?: number;
  children?: ReactNode;
  /** Hides the decline link. */
  disableClose?: boolean;
  /**
   * Also drops the right margin of the help link, which otherwise leaves room for the close
   * button.
   */
  hideCloseBtn?: boolean;
  hideOverlay?: boolean;
  /**
   * Removes the title, both links and the divider, and the bar as well unless `headerOnly` is set.
   */
  hideHeader?: boolean;
  /** With `hideHeader`: the bar stays, without title and links. */
  headerOnly?: boolean;
  /** Removes the padding between the header and the body. */
  unable?: boolean;
  /**
   * Goes to the outer, sliding frame, whereas `customModalContainerStyle` goes to the padded box
   * inside it.
   */
  customModalStyle?: StyleProp<ViewStyle>;
  customModalContainerStyle?: StyleProp<ViewStyle>;
};

/** The framed dialog: a panel with a title between a decline and a help link, and the caller's content. */
export const TermsModal = ({
  isVisible,
  closeModal,
  title = '',
  zIndex,
  children,
  disableClose = false,
  hideCloseBtn,
  hideOverlay,
  hideHeader = false,
  headerOnly = false,
  unable = false,
  customModalStyle,
  customModalContainerStyle,
}: Props) => {
  const theme = useThemeContext().TermsModal;
  // The empty `View` that replaces a hidden decline link keeps the help link on the right: with
  // `space-between`, a lone child in the flow would move to the left. The header's `Pressable`
  // only puts the keyboard away, so it is kept out of the tab order and leaves its links
  // separately accessible.
  return (
    <JSModal
      isVisible={isVisible}
      onBackButtonPress={closeModal}
      zIndex={zIndex}
      closeButtonStyle={theme.CloseButtonStyle}
      hideCloseButton={hideCloseBtn}
      hideOverlay={hideOverlay}
      style={customModalStyle}
      modalContainerStyle={customModalContainerStyle}
    >
      <View style={styles.backing}>
        <ModalBacking style={styles.panel} />
        {(!hideHeader || headerOnly) && <FullModalHeader style={[theme.HeaderImage, styles.bar]} />}
      </View>
      <View style={styles.content}>
        {!hideHeader && (
          <>
            <Pressable
              accessible={false}
              tabIndex={-1}
              onPress={Keyboard.dismiss}
              style={[styles.header, theme.Header]}
            >
              <RichText style={[styles.title, termsModalHeaderfontSizeCalc(title)]}>{title}</RichText>
              {disableClose ? <View /> : <HeaderLink label={getText('DECLINE')} onPress={closeModal} />}
              <View style={!hideCloseBtn && styles.besideClose}>
                <HeaderLink label={getText('NEED_HELP')} onPress={onPressHelp} style={theme.NeedHelpText} />
              </View>
            </Pressable>
            <NineSliceImage source={dividerGlows} ibw={vipDividerGlowsNineSlice} style={theme.Divider} />
          </>
        )}
        <TermsModalButton style={unable ? styles.body : styles.loweredBody}>{children}</TermsModalButton>
      </View>
    </JSModal>
  );
};

/**
 * An absolute fill ignores its parent's padding, so the backing repeats the 60 and 40 that
 * `JSModal` puts around the content by default. In a frame 800 wide the panel is 680 wide, like
 * the content. Change these values together with that padding.
 */
const SIDE = 60;
/**
 * Kept as a plain object because `loweredBody` spreads it and adds a small top padding.
 */
const body: ViewStyle = { width: '100%', flex: 1, paddingHorizontal: '4%' };

/**
 * The title is positioned absolutely across the header, so it stays centred however wide the links
 * are, and takes no part in their spacing.
 */
const styles = StyleSheet.create({
  backing: { ...StyleSheet.absoluteFill, overflow: 'hidden', paddingVertical: 40, paddingHorizontal: SIDE },
  panel: { flex: 1, zIndex: 999 },
  /** Spans the panel. A percentage width would include the padding beside it. */
  bar: { width: 'auto', right: SIDE },
  content: { width: '100%', height: '100%', paddingBottom: 3 },
  header: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  besideClose: { marginRight: rf(tabletPhone(8, 14)) },
  title: { position: 'absolute', left: 0, right: 0, textAlign: 'center', textTransform: 'uppercase', ...titleShadow },
  body,
  loweredBody: { ...body, paddingTop: '1%' },
});
