/*
 * Turns the sign-up entries into at most one message, by going through an ordered list of checks.
 */
import { isEmailAddress } from '#/features/accounts/isEmailAddress';
import { getText } from '#/services/texts/getText';
import { EditionPredicates } from '#/shared/editions';

export type SignupEntries = {
  firstName: string;
  lastName: string;
  email: string;
  password: string;
  confirmPassword: string;
  /**
   * Not checked here, so unticked terms yield no message.
   */
  acceptedTerms: boolean;
  emailOptIn: boolean;
};

const { isVo, isDmu, isPlix } = EditionPredicates;
/**
 * Fixed when the module loads; other editions skip both name checks.
 */
const needsNames = isVo || isDmu || isPlix;
const SHORTEST_PASSWORD = 6;

/** Validates the sign-up form and returns the first error message. */
export const findSignupProblem = ({ firstName, lastName, email, password, confirmPassword }: SignupEntries) => {
  // The order decides which message wins: an empty password is reported as too short before the
  // confirmation is compared. Five characters are too few and six are enough. Names are trimmed
  // first, so a single space counts as missing.
  const checks: [isBroken: boolean, message: string][] = [
    [needsNames && !firstName.trim(), getText('FIRST_NAME_REQUIRED')],
    [needsNames && !lastName.trim(), getText('LAST_NAME_REQUIRED')],
    [!email, getText('EMAIL_REQUIRED')],
    [!isEmailAddress(email), getText('INVALID_EMAIL')],
    [password.length < SHORTEST_PASSWORD, getText('PASSWORD_LENGTH')],
    [confirmPassword !== password, getText('PASSWORDS_DONT_MATCH')],
  ];
  // Undefined when no check is broken.
  return checks.find(([isBroken]) => isBroken)?.[1];
};
