import type { KeyboardTypeOptions, StyleProp, TextInput, TextInputProps, ViewStyle } from 'react-native';
import type { AddressLookupPayload } from '../../services/addresses/addressLookup';
import type { TextLook } from '../../theme/themeStyles';
import type { PictureSource } from '../image/Picture';
import type { FormInputType } from './FormInputTypes';
import type { FormInputStyles } from './FormInputStyles';

export type FieldOption = { label: string; value: string | number };

/** What a player enters: a text, the value of an option, or null for the empty choice. */
export type FieldValue = string | number | boolean | null;

/** One of `Validators` that needs nothing but the value. */
export type FieldValidator = (value: string | null | undefined) => boolean;

/** One field of a layout. */
export type FormInputDescriptor = {
  /** One of `FormFieldIds`, or a name of the form's own: where the store keeps the value. */
  id?: string;
  type: FormInputType;
  /** A field without one never counts as valid. */
  validator?: FieldValidator;
  label?: string;
  placeholder?: string;
  keyboardHint?: KeyboardTypeOptions;
  options?: readonly FieldOption[];
  /** The list offers no empty choice. */
  hidePlaceHolder?: boolean;
  initialValue?: string;
  hide?: boolean;
  disabled?: boolean;
  multiline?: boolean;
  numberOfLines?: number;
  /** Takes the blanks round a text away while it is typed. */
  trimInput?: boolean;
  autoCapitalize?: TextInputProps['autoCapitalize'];
  /** Letters that grow with the screen, and a smaller label. */
  inputStyle?: boolean;
  customClassName?: keyof typeof FormInputStyles;
  /** Where the eye of a password sits. */
  customPeeker?: StyleProp<ViewStyle>;
  /** A line of help under the field. */
  descriptions?: string;
  /** The label stands above the field from the start. */
  focused?: boolean;
  /** Offers the change between searching for an address and typing its parts. */
  hasAutocompleteToggle?: boolean;
  /** Scrolled to when it appears: the first of a group that unfolds below the visible part. */
  scrollsIntoView?: boolean;
};

export type FormInputReport = {
  key?: string;
  value: FieldValue | AddressLookupPayload;
  validated: boolean;
};

/** What a field asks of the form's owner. */
export type LayoutChange = 'toggleAutocomplete';

/** How a form's owner changes the look of its fields. */
export type FieldStyles = {
  /** The whole field, for texts, dates and lists. */
  customInputStyle?: StyleProp<ViewStyle>;
  customLabelStyle?: StyleProp<TextLook>;
  inputFieldStyle?: StyleProp<TextLook>;
  textAreaStyle?: StyleProp<TextLook>;
};

export type AutoFormInputProps = FormInputDescriptor &
  FieldStyles & {
    /** Told once when the field appears, and after every change. */
    emitInput: (report: FormInputReport) => void;
    emitLayoutChange?: (kind: LayoutChange) => void;
    customDropdownIcon?: PictureSource;
    customDropdownIconContainerStyles?: StyleProp<ViewStyle>;
    /** Receives the input of a text or password. */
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
