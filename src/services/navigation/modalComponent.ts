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
    style?: ViewStyle;
    animationType?: 'none' | 'slide' | 'fade';
    disableBackDismiss?: boolean;
    closeButtonStyle?: ViewStyle;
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
