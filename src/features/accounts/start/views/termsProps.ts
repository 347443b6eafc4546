import type { Start } from '../useStart';

export type TermsProps = Pick<
  Start,
  'isVisible' | 'closeModal' | 'terms' | 'setTerms' | 'onSubmit' | 'termsAndConditionsUrl' | 'privacyPolicyUrl'
> & {
  /** In place of the sentence for new players. */
  statement?: string;
  /** Why the last try has failed. */
  failure?: string;
  /** There is no way round these terms: no decline link, no close button. */
  isRequired?: boolean;
};
