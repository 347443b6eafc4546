import { useRef, useState } from 'react';
import { AUTH_TYPES, ERROR_TYPES } from '#/features/accounts/authTypes';
import { getAttribution } from '#/features/accounts/getAttribution';
import { activationPageOf } from '#/features/accounts/goToStartWithRefusal';
import { loginApi, postLogin, postSSOLogin } from '#/features/accounts/loginApi';
import { signInOnce, useIsSigningIn } from '#/features/accounts/signInOnce';
import { postSignup, postSSOSignup } from '#/features/accounts/signupApi';
import { leaveForSignOn } from '#/features/accounts/sso/leaveForSignOn';
import { useTryAgainNotice } from '#/features/accounts/useTryAgainNotice';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import type { QueryFailure } from '#/services/http/httpBaseQuery';
import { readRefusal } from '#/services/http/readRefusal';
import type { ProblemKind } from '#/services/http/requestFailure';
import { SSOLoginTokenType } from '#/services/http/responseKeys';
import { getText } from '#/services/texts/getText';
import { BuildConfig } from '#/shared/buildConfig';
import { BOOLEANS } from '#/shared/constants';
import { addNotif } from '#/state/notifications';
import { store } from '#/state/store';

/** The form's values. The names are absent in editions that do not ask for them. */
type NewAccount = { firstName?: string; lastName?: string; email: string; password: string; emailOptIn: boolean };
type Result = { isCreated: boolean; message?: string };

const hasSso = BuildConfig.SSO_ENABLED === BOOLEANS.TRUE;
const untracked = { track: false };

/** Failures after which the server may have created the account. */
const LOST = new Set<ProblemKind | undefined>(['offline', 'timeout', 'server']);

const isTaken = async (email: string) => {
  const { postCheckIfEmailExists } = loginApi.endpoints;
  const { data } = await store.dispatch(postCheckIfEmailExists.initiate(email, untracked));
  return data === true;
};

/** In the browser, redirects to the activation page if the new account must be confirmed first. */
const leadToActivation = (failure: unknown) => {
  const page = failure ? activationPageOf(failure as QueryFailure) : undefined;
  if (page) leaveForSignOn(page);
};

const reportRegistration = () => MetricsFacade.sendEvent(EVENT_TYPES.REGISTRATION_COMPLETE, { type: 'email' });

/** Signs the new member in. Returns whether that succeeded. */
const enter = async ({ email, password }: NewAccount, refreshToken?: string) => {
  const { REFRESH_TOKEN } = SSOLoginTokenType;
  const { data, error } = refreshToken
    ? await store.dispatch(postSSOLogin.initiate({ tokenValue: refreshToken, tokenType: REFRESH_TOKEN }, untracked))
    : await store.dispatch(postLogin.initiate({ email, password, login_type: AUTH_TYPES.STANDARD }, untracked));
  leadToActivation(error);
  if (data?.casinoId) {
    const message = `Thanks for signing up! *Your member ID is* {#41fff4}${data.casinoId}`;
    store.dispatch(addNotif({ message, timeout: -1 }));
  }
  return Boolean(data);
};

/** Creates a member account and signs in with it. */
export const useCreateAccount = () => {
  const [result, setResult] = useState<Result>();
  /** With single sign-on, the service checks the address itself. */
  const isAddressChecked = useRef(hasSso);
  /** The address of a sign-up whose reply was lost: the next one is refused if the account exists already. */
  const unanswered = useRef('');
  const tell = useTryAgainNotice();

  const create = async (account: NewAccount) => {
    const { email, password, emailOptIn, firstName, lastName } = account;
    if (!isAddressChecked.current && (await isTaken(email))) {
      setResult({ isCreated: false, message: getText('EMAIL_ALREADY_EXISTS') });
      return;
    }
    isAddressChecked.current = true;

    const endpoint = hasSso ? postSSOSignup : postSignup;
    const request = {
      userStatus: 'new',
      emailOptIn: emailOptIn ? 'yes' : 'no',
      firstname: firstName ?? '',
      lastname: lastName ?? '',
      email,
      password,
      ...(await getAttribution()),
    } as const;
    const { data, error } = await store.dispatch(endpoint.initiate(request, untracked));
    if (!data) {
      if (unanswered.current === email && (await enter(account))) {
        reportRegistration();
        return;
      }
      if (!hasSso && LOST.has((error as QueryFailure).kind)) unanswered.current = email;
      leadToActivation(error);
      const { message, code } = readRefusal(error);
      setResult({ isCreated: false, message });
      if (code === ERROR_TYPES.GEO_BLOCK) tell(message);
      return;
    }
    setResult({ isCreated: true, message: data.message });
    reportRegistration();
    if (!hasSso || data.refreshToken) await enter(account, data.refreshToken);
  };

  return {
    createAccount: (account: NewAccount) => signInOnce(() => create(account)),
    isLoading: useIsSigningIn(),
    /** The outcome of the last attempt, with a message for the player. */
    result,
  };
};
