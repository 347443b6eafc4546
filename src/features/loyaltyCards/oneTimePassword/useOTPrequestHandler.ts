/*
 * Runs the requests of the password popup and keeps the state that it shows. Resend and submit
 * both go through `run`, which clears the last response, performs the task and turns a failure
 * into an error message. An accepted code closes the popup and resolves the promise its opener
 * waits for. A dismissal instead returns the copy of the state held in `latest`.
 */
import { useEffect, useState } from 'react';
import { readRefusal } from '#/services/http/readRefusal';
import { closePopup } from '#/services/navigation/closePopup';
import { isPopupOpen } from '#/services/navigation/isPopupOpen';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { getText } from '#/services/texts/getText';
import { REQUEST_STATE } from '#/shared/constants';
import { Routes } from '#/shared/routes';
import { oneAtATime, useIsRunning } from '#/state/oneAtATime';
import { perPlayer } from '#/state/perPlayer';
import {
  checkCode,
  forgetConfirmation,
  mailCode,
  type OtpResult,
  readConfirmation,
  transactionParams,
} from './confirmation';

const { INITIAL, SUCCESS, ERROR, AUTHENTICATE } = REQUEST_STATE;
const NOTHING_YET = { success: INITIAL, message: '' };

/** Kept outside the component, because the static `DismissHandler` must return it. */
const latest = perPlayer((): OtpResult => ({ ...NOTHING_YET, OTPValue: '' }));

export const dismissOneTimePassword = () => {
  closePopup(Routes.OneTimePassword);
  // A copy, so that later writes to the shared record can't alter a result already handed out.
  return { ...latest() };
};

/**
 * One guard for both buttons, so a resend and a submit can't overlap. It sits outside the hook and
 * therefore also holds across a remount.
 */
const request = oneAtATime((task: () => Promise<void>) => task());

export const useOTPrequestHandler = () => {
  const [requestResponse, setResponse] = useState<Omit<OtpResult, 'OTPValue'>>(NOTHING_YET);
  const [OTPValue, setOTPValue] = useState('');

  // `void` matters here: React would take the object returned by `Object.assign` for a cleanup
  // function.
  useEffect(() => void Object.assign(latest(), requestResponse, { OTPValue }), [requestResponse, OTPValue]);
  useEffect(
    () => () => {
      // A remount also runs this cleanup. While the popup is still open its parameters must stay,
      // or the new instance would have no confirmation to read.
      if (!isPopupOpen(Routes.OneTimePassword)) forgetConfirmation();
    },
    [],
  );

  /** `isCurrent`: the popup is still open for the confirmation that the request was about. */
  const run = (fallback: string, task: (isCurrent: () => boolean) => Promise<void>) =>
    void request(async () => {
      // Noted before the request starts. If it was "a" and the popup has meanwhile been opened for
      // "b", `isCurrent` gives false.
      const { otpTransactionId } = readConfirmation();
      setResponse(NOTHING_YET);
      try {
        await task(
          () => isPopupOpen(Routes.OneTimePassword) && readConfirmation().otpTransactionId === otpTransactionId,
        );
      } catch (failure) {
        setResponse({ success: ERROR, message: readRefusal(failure, fallback).message });
      }
    });

  return {
    requestResponse,
    OTPValue,
    setOTPValue,
    isSendingRequest: useIsRunning(request),
    handleResend: () =>
      run(getText('ONE_TIME_PASSWORD_SENDING_REQUEST_ERROR'), async (isCurrent) => {
        const transaction = await mailCode(readConfirmation().owner);
        // A reply without a transaction leaves the earlier ids in place, and a late one must not
        // overwrite those of another confirmation.
        if (transaction && isCurrent()) queryParamProxy.setQueryParams(transactionParams(transaction));
        setOTPValue('');
        setResponse({ success: SUCCESS, message: getText('ONE_TIME_PASSWORD_MESSAGE') });
      }),
    handleSubmit: () =>
      run(getText('ONE_TIME_PASSWORD_AUTENTICATION_ERROR'), async (isCurrent) => {
        await checkCode(OTPValue);
        // Without this check a late reply could close a popup that was opened for another card and
        // answer in its name.
        if (!isCurrent()) return;
        const accepted = { success: AUTHENTICATE, message: getText('ONE_TIME_PASSWORD_AUTENTICATED') };
        setResponse(accepted);
        closePopup(Routes.OneTimePassword);
        // The result is passed explicitly, because `latest` receives the new response only in an
        // effect after the next render.
        queryParamProxy.modalPromiseAccept({ ...accepted, OTPValue });
      }),
  };
};
