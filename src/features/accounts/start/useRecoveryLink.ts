/*
 * Reads the id and token of a password recovery from the page's query parameters, has the server
 * check them once on mount, and keeps the outcome as state for a dialog.
 */
import { useEffect, useState } from 'react';
import { PlayerAccountService } from '#/features/accounts/PlayerAccountService';
import { isNativeApp } from '#/platform/device/platformChecks';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { QueryParams } from '#/shared/queryParams';

type RecoveryLink =
  | { visible: boolean; invalid: false; id: string; token: string }
  | { visible: boolean; invalid: true; message?: string };

/** Handles the link of a password recovery e-mail, if the web page was opened with one. */
export const useRecoveryLink = () => {
  const [link, setLink] = useState<RecoveryLink>();

  useEffect(() => {
    const { PARAM_RECOVER_PASS_ID, PARAM_RECOVER_PASS_TOKEN, PARAM_RECOVER_PASS_PLATFORM } = QueryParams;
    const id = queryParamProxy.findParam<string>(PARAM_RECOVER_PASS_ID);
    const token = queryParamProxy.findParam<string>(PARAM_RECOVER_PASS_TOKEN);
    // Id, token and platform must all be present; otherwise no request is sent and `link` stays
    // undefined.
    if (isNativeApp || !id || !token || !queryParamProxy.findParam(PARAM_RECOVER_PASS_PLATFORM)) return;
    const check = async () => {
      const reply = await PlayerAccountService.recoverPasswordTokenCheck({ id, token });
      if (reply?.success) setLink({ visible: true, invalid: false, id, token });
      else if (reply) setLink({ visible: true, invalid: true, message: reply.error });
    };
    void check();
  }, []);

  // Hiding changes only `visible`, so the id, token or message remains available while the dialog
  // closes. Without a link, it does nothing.
  return { link, hideLink: () => setLink((current) => current && { ...current, visible: false }) };
};
