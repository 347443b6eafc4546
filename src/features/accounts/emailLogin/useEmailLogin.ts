/*
 * Sends the login request through the store and keeps the message of a failed attempt. The hook
 * does nothing itself on success; callers get no result and read isLoading and refusal instead.
 */
import { useState } from 'react';
import { AUTH_TYPES } from '#/features/accounts/authTypes';
import { postLogin } from '#/features/accounts/loginApi';
import { signInOnce, useIsSigningIn } from '#/features/accounts/signInOnce';
import { readRefusal } from '#/services/http/readRefusal';
import { store } from '#/state/store';

/** Signs a member in by e-mail address and password. */
export const useEmailLogin = () => {
  const isLoading = useIsSigningIn();
  const [refusal, setRefusal] = useState<string>();

  const logIn = (account: { email: string; password: string }) =>
    signInOnce(async () => {
      // Cleared first, so that an old message is gone while the new attempt runs.
      setRefusal(undefined);
      const request = { ...account, login_type: AUTH_TYPES.STANDARD };
      // An awaited mutation resolves with an error field instead of throwing, so no catch is
      // needed. Untracked, its result is read here and not from the store.
      const { error } = await store.dispatch(postLogin.initiate(request, { track: false }));
      if (error) setRefusal(readRefusal(error).message);
    });

  return {
    logIn,
    isLoading,
    /** The error message of the last attempt. */
    refusal,
  };
};
