import { useState } from 'react';
import { Keyboard } from 'react-native';
import { SoundManager } from '#/services/audio/soundManager';
import { BuildConfig } from '#/shared/buildConfig';
import { BOOLEANS } from '#/shared/constants';
import { findSignupProblem, type SignupEntries } from './findSignupProblem';
import { useCreateAccount } from './useCreateAccount';

const EMPTY: SignupEntries = {
  firstName: '',
  lastName: '',
  email: '',
  password: '',
  confirmPassword: '',
  acceptedTerms: false,
  emailOptIn: false,
};

/** The sign-up form's values and progress. They are kept when the dialog closes. */
export const useSignup = () => {
  const { createAccount, isLoading, result } = useCreateAccount();
  const [entries, setEntries] = useState(EMPTY);
  const [problem, setProblem] = useState<string>();
  const canSubmit = entries.acceptedTerms && !isLoading;
  const isCreated = result?.isCreated ?? false;

  return {
    entries,
    enter: (changes: Partial<SignupEntries>) => setEntries((current) => ({ ...current, ...changes })),
    toggle(name: 'acceptedTerms' | 'emailOptIn') {
      SoundManager.onClick();
      setEntries((current) => ({ ...current, [name]: !current[name] }));
    },
    canSubmit,
    submit() {
      if (!canSubmit) return;
      Keyboard.dismiss();
      const found = findSignupProblem(entries);
      setProblem(found);
      if (!found) void createAccount(entries);
    },
    isLoading,
    message: problem ?? result?.message,
    /** The message reports success, not an error. */
    isGood: !problem && isCreated,
    /** Nothing more to enter. With single sign-on the member may still have to sign in. */
    isDone: isCreated && BuildConfig.SSO_ENABLED !== BOOLEANS.TRUE,
  };
};

export type SignupForm = ReturnType<typeof useSignup>;
