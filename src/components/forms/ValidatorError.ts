import { getText } from '#/services/texts/getText';
import type { Validators } from '#/shared/validators';

/** Error messages by validator name. Some validators have none. */
export const ValidatorError = (): Partial<Record<keyof typeof Validators, string>> => ({
  EMAIL: getText('INVALID_EMAIL_FORMAT'),
  PASSWORD: getText('VALIDATOR_PASSWORD'),
  NOT_EMPTY: getText('VALIDATOR_NOT_EMPTY'),
  LETTERS_ONLY: getText('VALIDATOR_LETTERS_ONLY'),
  NUMBERS_ONLY: getText('VALIDATOR_NUMBERS_ONLY'),
  WORDS: getText('VALIDATOR_WORDS'),
  POSTAL: getText('VALIDATOR_POSTAL'),
  ADULT_ONLY: getText('VALIDATOR_ADULT_ONLY'),
  CREDIT_CARD: getText('VALIDATOR_CREDIT_CARD'),
  CVV: getText('VALIDATOR_CVV'),
  NO_VALIDATION: '',
  LENGTH_GREATER_THAN: getText('PASSWORD_LENGTH'),
});
