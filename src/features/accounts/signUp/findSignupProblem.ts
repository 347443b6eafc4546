import { isEmailAddress } from '#/features/accounts/isEmailAddress';
import { getText } from '#/services/texts/getText';
import { TEXT_KEY } from '#/services/texts/textKeys';
import { EditionPredicates } from '#/shared/editions';

export type SignupEntries = {
  firstName: string;
  lastName: string;
  email: string;
  password: string;
  confirmPassword: string;
  acceptedTerms: boolean;
  emailOptIn: boolean;
};

const { isVo, isDmu, isPlix } = EditionPredicates;
const needsNames = isVo || isDmu || isPlix;
const SHORTEST_PASSWORD = 6;

/** Validates the sign-up form and returns the first error message. */
export const findSignupProblem = ({ firstName, lastName, email, password, confirmPassword }: SignupEntries) => {
  const checks: [isBroken: boolean, message: string][] = [
    [needsNames && !firstName.trim(), getText(TEXT_KEY.FIRST_NAME_REQUIRED)],
    [needsNames && !lastName.trim(), getText(TEXT_KEY.LAST_NAME_REQUIRED)],
    [!email, getText(TEXT_KEY.EMAIL_REQUIRED)],
    [!isEmailAddress(email), getText(TEXT_KEY.INVALID_EMAIL)],
    [password.length < SHORTEST_PASSWORD, getText(TEXT_KEY.PASSWORD_LENGTH)],
    [confirmPassword !== password, getText(TEXT_KEY.PASSWORDS_DONT_MATCH)],
  ];
  return checks.find(([isBroken]) => isBroken)?.[1];
};
