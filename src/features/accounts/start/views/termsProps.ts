import type { Start } from '#/features/accounts/start/useStart';

export type TermsProps = Pick<
  Start,
  'isVisible' | 'closeModal' | 'terms' | 'setTerms' | 'onSubmit' | 'termsAndConditionsUrl' | 'privacyPolicyUrl'
> & {
  /** Replaces the default sentence, which is written for new players. */
  statement?: string;
  /** The error message of the last attempt. */
  failure?: string;
  /** The dialog cannot be dismissed: no decline link, no close button. */
  isRequired?: boolean;
};
