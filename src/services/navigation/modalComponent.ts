import type { ComponentType } from 'react';
import type { ViewStyle } from 'react-native';
import type { Navigator } from './navigationService';

export type ModalProps = {
  /** Closes this popup as its frame does. */
  dismissModal: () => unknown;
  navigation: Navigator;
};

/** Options that a popup sets for its frame. */
export type ModalOptions = {
  AsModalProps?: {
    /** Applied over the frame's own style. */
    style?: ViewStyle;
    animationType?: 'none' | 'slide' | 'fade';
    modalContainerStyle?: ViewStyle;
    closeButtonStyle?: ViewStyle;
    insets?: { top?: number; left?: number; right?: number; bottom?: number };
    zIndex?: number;
    /** Says the opposite of its name: true lets the back key also close a popup that has no close button. */
    disableBackDismiss?: boolean;
    /** Replaces the default handler of the close button and the back key. */
    onBackButtonPress?: () => unknown;
    /** Shows a glow above and below the content. */
    showShadow?: boolean;
  };
  AsModalContentStyleProps?: ViewStyle;
  hideDefaultBackground?: boolean;
  hasMargin?: number;
  hideOverlay?: boolean;
  hideCloseButton?: boolean;
  disableDefaultPadding?: boolean;
  footer?: string | (() => string);
  /** A custom close handler. Its return value is the popup's result. */
  DismissHandler?: () => unknown;
};

/** A popup: `export const Shop: ModalComponent = Object.assign(ShopView, { hideCloseButton: true })`. */
export type ModalComponent = ComponentType<ModalProps> & ModalOptions;
