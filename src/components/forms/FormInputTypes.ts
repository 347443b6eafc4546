/**
 * Names the kinds of field and keyboard as constant strings; the union type follows from the
 * object, so a new kind is added once.
 */
export const FormInputTypes = {
  TEXT: 'text',
  TOGGLE: 'toggle',
  CHECKBOX: 'checkbox',
  PASSWORD: 'password',
  DROPDOWN: 'dropdown',
  DATE_PICKER: 'datepicker',
  /** Suggests postal addresses while the player types. */
  AUTOCOMPLETE: 'autocomplete',
} as const;

export type FormInputType = (typeof FormInputTypes)[keyof typeof FormInputTypes];

export const KeyboardTypes = { EMAIL: 'email-address', PHONE: 'phone-pad', DEFAULT: 'default' } as const;
