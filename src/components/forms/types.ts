import type { KeyboardTypeOptions, StyleProp, TextInput, TextInputProps, ViewStyle } from 'react-native';
import type { PictureSource } from '#/components/image/Picture';
import type { AddressLookupPayload } from '#/services/addresses/addressLookup';
import type { TextLook } from '#/theme/themeStyles';
import type { FormInputType } from './FormInputTypes';
import type { FormInputStyles } from './FormInputStyles';

export type FieldOption = { label: string; value: string | number };

/** A field's value: typed text, an option's value, or null for the empty option. */
export type FieldValue = string | number | boolean | null;

/** A function of `Validators` that takes only the value. */
export type FieldValidator = (value: string | null | undefined) => boolean;

/** One field of a layout. */
export type FormInputDescriptor = {
  /** The value's key in the store: one of `FormFieldIds`, or one specific to the form. */
  id?: string;
  type: FormInputType;
  /** A field without one never counts as valid. */
  validator?: FieldValidator;
  label?: string;
  placeholder?: string;
  keyboardHint?: KeyboardTypeOptions;
  options?: readonly FieldOption[];
  /** The dropdown has no empty option. */
  hidePlaceHolder?: boolean;
  initialValue?: string;
  hide?: boolean;
  disabled?: boolean;
  multiline?: boolean;
  numberOfLines?: number;
  /** Trims whitespace while the player types. */
  trimInput?: boolean;
  autoCapitalize?: TextInputProps['autoCapitalize'];
  /** Uses a font size that scales with the screen, and a smaller label. */
  inputStyle?: boolean;
  customClassName?: keyof typeof FormInputStyles;
  /** Position of the show-password button. */
  customPeeker?: StyleProp<ViewStyle>;
  /** Help text below the field. */
  descriptions?: string;
  /** The label is raised from the start. */
  focused?: boolean;
  /** Shows the link that switches between address search and manual entry. */
  hasAutocompleteToggle?: boolean;
  /** Scrolled to when it appears: the first of a group that unfolds below the visible part. */
  scrollsIntoView?: boolean;
};

export type FormInputReport = {
  key?: string;
  value: FieldValue | AddressLookupPayload;
  validated: boolean;
};

/** A layout change that a field requests from the form's parent. */
export type LayoutChange = 'toggleAutocomplete';

/** Style overrides that a form's parent passes to its fields. */
export type FieldStyles = {
  /** Style of the whole field, for text, date and dropdown fields. */
  customInputStyle?: StyleProp<ViewStyle>;
  customLabelStyle?: StyleProp<TextLook>;
  inputFieldStyle?: StyleProp<TextLook>;
  textAreaStyle?: StyleProp<TextLook>;
};

export type AutoFormInputProps = FormInputDescriptor &
  FieldStyles & {
    /** Called on mount and after every change. */
    emitInput: (report: FormInputReport) => void;
    emitLayoutChange?: (kind: LayoutChange) => void;
    customDropdownIcon?: PictureSource;
    customDropdownIconContainerStyles?: StyleProp<ViewStyle>;
    /** Receives the ref of a text or password input. */
    setRef?: (input: TextInput | null) => void;
    /** Run by the keyboard's "next" key. Without it the key closes the keyboard. */
    goToNextField?: () => void;
  };

export type FormStep = {
  title?: string;
  formInputList: readonly FormInputDescriptor[];
  submitButtonText: string;
};

export type FormLayout = {
  header: { title?: string; backButtonText?: string; helpLink?: string };
  steps: readonly FormStep[];
};
