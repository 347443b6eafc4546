import { useState } from 'react';
import { readRefusal } from '../../../services/http/readRefusal';
import { store } from '../../../state/store';
import { AUTH_TYPES } from '../authTypes';
import { postLogin } from '../loginApi';
import { signInOnce, useIsSigningIn } from '../signInOnce';

/** Signs a member in by e-mail address and password. */
export const useEmailLogin = () => {
  const isLoading = useIsSigningIn();
  const [refusal, setRefusal] = useState<string>();

  const logIn = (account: { email: string; password: string }) =>
    signInOnce(async () => {
      setRefusal(undefined);
      const request = { ...account, login_type: AUTH_TYPES.STANDARD };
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
