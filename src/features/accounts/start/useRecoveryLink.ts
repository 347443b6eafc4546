import { useEffect, useState } from 'react';
import { isNativeApp } from '../../../platform/device/platformChecks';
import { EVENT_TYPES } from '../../../services/analytics/eventTypes';
import { MetricsFacade } from '../../../services/analytics/metricsFacade';
import { apiPost } from '../../../services/http/requestHelper';
import { queryParamProxy } from '../../../services/navigation/queryParamProxy';
import { Endpoints } from '../../../shared/endpoints';
import { QueryParams } from '../../../shared/queryParams';

type Reply = { success?: boolean; error?: string; error_code?: string };
type RecoveryLink =
  | { visible: boolean; invalid: false; id: string; token: string }
  | { visible: boolean; invalid: true; message?: string };

const recoverPasswordTokenCheck = async (body: { id: string; token: string }) => {
  const reply = await apiPost<Reply>({ endpoint: Endpoints.RECOVER_PASSWORD_TOKEN_CHECK, body }).catch(() => false);
  if (typeof reply !== 'object') return undefined;
  const { success, error, error_code: code } = reply as Reply;
  if (!success)
    MetricsFacade.sendEvent(EVENT_TYPES.ERROR_CREATED, {
      description: `Check recover password failed, ${error}`,
      code,
    });
  return reply as Reply;
};

/** A plain web page may have been opened by the link of a mail that recovers a password. */
export const useRecoveryLink = () => {
  const [link, setLink] = useState<RecoveryLink>();

  useEffect(() => {
    const { PARAM_RECOVER_PASS_ID, PARAM_RECOVER_PASS_TOKEN, PARAM_RECOVER_PASS_PLATFORM } = QueryParams;
    const id = queryParamProxy.findParam<string>(PARAM_RECOVER_PASS_ID);
    const token = queryParamProxy.findParam<string>(PARAM_RECOVER_PASS_TOKEN);
    if (isNativeApp || !id || !token || !queryParamProxy.findParam(PARAM_RECOVER_PASS_PLATFORM)) return;
    const check = async () => {
      const reply = await recoverPasswordTokenCheck({ id, token });
      if (reply?.success) setLink({ visible: true, invalid: false, id, token });
      else if (reply) setLink({ visible: true, invalid: true, message: reply.error });
    };
    void check();
  }, []);

  return { link, hideLink: () => setLink((current) => current && { ...current, visible: false }) };
};
