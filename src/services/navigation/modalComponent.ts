import type { ComponentType } from 'react';
import type { ViewStyle } from 'react-native';
import type { Navigator } from './navigationService';

export type ModalProps = {
  /** Closes this popup as its frame does. */
  dismissModal: () => unknown;
  navigation: Navigator;
};

/** What a popup may ask of the frame that shows it. */
export type ModalOptions = {
  AsModalProps?: {
    /** Over the frame's own style. */
    style?: ViewStyle;
    animationType?: 'none' | 'slide' | 'fade';
    modalContainerStyle?: ViewStyle;
    closeButtonStyle?: ViewStyle;
    insets?: { top?: number; left?: number; right?: number; bottom?: number };
    zIndex?: number;
    /** The back key closes the popup; else it is left to the screen behind. */
    disableBackDismiss?: boolean;
    /** In place of what closes the popup, for its X and the back key. */
    onBackButtonPress?: () => unknown;
    /** Lights above and below the content. */
    showShadow?: boolean;
  };
  AsModalContentStyleProps?: ViewStyle;
  hideDefaultBackground?: boolean;
  hasMargin?: number;
  hideOverlay?: boolean;
  hideCloseButton?: boolean;
  disableDefaultPadding?: boolean;
  footer?: string | (() => string);
  /** Closes the popup in its own way; what it returns is the popup's result. */
  DismissHandler?: () => unknown;
};

/** A popup: `export const Shop: ModalComponent = Object.assign(ShopView, { hideCloseButton: true })`. */
export type ModalComponent = ComponentType<ModalProps> & ModalOptions;
