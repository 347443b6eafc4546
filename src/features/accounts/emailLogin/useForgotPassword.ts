/*
 * Validates an address, asks the server for the reset e-mail and moves on according to the reply.
 * A successful reply leads to the start screen, a refusal sets error, and cancelling leads back to
 * the login without stopping a request under way.
 */
import { useEffect, useRef, useState } from 'react';
import { getPlatform } from '#/platform/device/platformChecks';
import { apiPost } from '#/services/http/requestHelper';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { getText } from '#/services/texts/getText';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { Validators } from '#/shared/validators';

type Reply = { success?: boolean; error?: string };

/**
 * A failed request becomes null instead of a rejection, so handleSubmit gets past its await and
 * can end the loading state.
 */
export const forgotPassword = (email: string) =>
  apiPost<Reply>({ endpoint: Endpoints.FORGOT_PASSWORD, body: { email, platform: getPlatform() } }).catch(() => null);

/** Requests a password reset e-mail, then returns to the start screen. */
export const useForgotPassword = () => {
  const [error, setError] = useState<string>();
  const [isLoading, setLoading] = useState(false);
  // A ref, because handleSubmit reads it after waiting: a state value would still be the one from
  // the render in which the call began.
  const isOpen = useRef(false);
  useEffect(() => {
    // Set here and not just as the initial value, since React's Strict Mode runs the cleanup and
    // then the effect again in development.
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  return {
    error,
    isLoading,
    async handleSubmit({ email }: { email: string }) {
      const address = email.trim();
      if (!Validators.EMAIL(address)) {
        setError(getText('INVALID_EMAIL'));
        return;
      }
      setError(undefined);
      setLoading(true);
      const reply = await forgotPassword(address);
      setLoading(false);
      // A late reply must not take the player away from the screen that they have gone on to.
      if (!reply || !isOpen.current) return;
      if (reply.success) queryParamProxy.navigate(NavigationService, Routes.Start);
      else setError(reply.error);
    },
    handleCancel: () => queryParamProxy.navigate(NavigationService, Routes.Login),
  };
};
