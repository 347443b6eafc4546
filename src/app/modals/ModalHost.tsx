/*
 * Draws whichever popup `useModal` reports as open, in one shared frame with its backing, optional
 * shadow and footer. The popup component brings its own settings as static properties, and these
 * decide on the overlay, the close button, the margins and the back key. Closing takes two routes:
 * `dismissModal` is for the player, and `closeIfOpen` is for a popup that fails inside `Guarded`.
 * Without a popup component nothing is drawn at all.
 */
import lightDivider from '@edition/images/Light_Divider.png';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Guarded } from '#/app/Guarded';
import { JSModal } from '#/components/frames/JSModal';
import { ModalBacking } from '#/components/frames/ModalBacking';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import { lightDividerNineSlice } from '#/components/image/nineSliceRecords';
import { RichText } from '#/components/text/RichText';
import { device } from '#/platform/device';
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import { IS_IOS } from '#/platform/device/platformChecks';
import { closePopup } from '#/services/navigation/closePopup';
import { DrawnPopup } from '#/services/navigation/drawnPopups';
import type { ModalOptions } from '#/services/navigation/modalComponent';
import { NavigationService } from '#/services/navigation/navigationService';
import { palette } from '#/theme/palette';
import { useDismissModal } from './useDismissModal';
import { useModal } from './useModal';

/** Side margin for the iPhone's camera notch. The backdrop extends under it, unless a popup has its own style. */
const SIDE = IS_IOS && !device.isTablet ? 40 : 0;
/**
 * Makes the frame as wide as the window and pulls it left by `SIDE`, here 40, so that it starts at
 * the screen's edge. The width is measured once, when the module loads.
 */
const acrossSides: ViewStyle | undefined = SIDE
  ? { width: getDeviceWidthHeight().width, marginLeft: -SIDE }
  : undefined;

/**
 * Gives the same `true` as `dismissModal`, but closes nothing.
 */
const keepPress = () => true;

/**
 * Moves the content back out of the notch. With a `SIDE` of 40, insets of `{ left: 10 }` become
 * left 50 and right 40, as a missing side counts as 0.
 */
const withSides = (insets: NonNullable<ModalOptions['AsModalProps']>['insets']) =>
  SIDE ? { ...insets, left: (insets?.left ?? 0) + SIDE, right: (insets?.right ?? 0) + SIDE } : insets;

/** Renders the open popup in its frame over the lobby. While `isHeldBack` is set, showing it is deferred. */
export const ModalHost = ({ isHeldBack = false }: { isHeldBack?: boolean }) => {
  // `opening` is the key of `Guarded` below, so a new value mounts the popup afresh, even under
  // the same name.
  const { name, component: Modal, isShown, opening } = useModal();
  // This hook has to stay above the early return, since React needs the same hooks in the same
  // order at each render.
  const dismissModal = useDismissModal(Modal, isShown);
  if (!Modal) return null;

  // `showShadow` and `animationType` are taken out here so that they are not spread onto `JSModal`
  // with the rest.
  const { insets, style, showShadow, animationType: _animation, ...frame } = Modal.AsModalProps ?? {};
  const { hasMargin, footer } = Modal;
  const closeIfOpen = () => closePopup(name);
  // The back key is the close button. Without one the frame keeps the press, unless the popup wants it.
  const hasWayBack = !Modal.hideCloseButton || frame.disableBackDismiss;
  // Prop order matters: `frame` can override what stands before it, such as `zIndex`, but not
  // `disableBackDismiss`, `insets` or `style` after it.
  return (
    <JSModal
      isVisible={isShown && !isHeldBack}
      onBackButtonPress={hasWayBack ? dismissModal : keepPress}
      zIndex={101}
      hideOverlay={Modal.hideOverlay}
      hideCloseButton={Modal.hideCloseButton}
      hasMargin={hasMargin}
      disableDefaultPadding={Modal.disableDefaultPadding}
      {...frame}
      disableBackDismiss
      insets={withSides(insets)}
      style={[acrossSides, style]}
    >
      {!Modal.hideDefaultBackground && (
        <View style={[styles.backing, Modal.AsModalContentStyleProps, { margin: hasMargin ?? 0 }]}>
          <ModalBacking style={styles.fill} />
        </View>
      )}
      {showShadow && <NineSliceImage source={lightDivider} ibw={lightDividerNineSlice} style={styles.lights} />}
      <DrawnPopup name={name} />
      <Guarded key={opening} onFailure={closeIfOpen}>
        <Modal dismissModal={dismissModal} navigation={NavigationService} />
      </Guarded>
      {footer !== undefined && (
        <RichText style={styles.footer}>{typeof footer === 'function' ? footer() : footer}</RichText>
      )}
    </JSModal>
  );
};

const styles = StyleSheet.create({
  backing: { ...StyleSheet.absoluteFill, paddingVertical: 40, paddingHorizontal: 60, overflow: 'hidden' },
  fill: { flex: 1 },
  lights: { position: 'absolute', top: 80, width: 400, height: 100 },
  footer: {
    position: 'absolute',
    bottom: 15,
    width: '100%',
    textAlign: 'center',
    fontWeight: '600',
    color: palette.common[1],
    opacity: 0.7,
    zIndex: 100,
  },
});
