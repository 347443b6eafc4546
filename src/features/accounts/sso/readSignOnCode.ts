import { SSOLoginTokenType } from '#/services/http/responseKeys';
import { BuildConfig } from '#/shared/buildConfig';

type Query = Readonly<Record<string, unknown>>;

const textOf = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined);

export type SignOnCode = { code: string; tokenType: 'authCode' | 'ssoToken' };

/** Reads the single-use code from the sign-on callback's query. It is exchanged for a session. */
export const readSignOnCode = ({ code, sso_token: token }: Query): SignOnCode | undefined => {
  const { AUTH_CODE, SSO_TOKEN } = SSOLoginTokenType;
  const value = textOf(code) ?? textOf(token);
  // URL decoding turns a plus sign into a space, so it is restored below.
  if (!value) return undefined;
  return { code: value.replaceAll(' ', '+'), tokenType: textOf(code) ? AUTH_CODE : SSO_TOKEN };
};

/** Reads the code from a URL that a web view is about to load, if that is the sign-on callback URL. */
export const findSignOnCode = (address: string) => {
  const path = BuildConfig.SSO_CALLBACK_PATH;
  if (!path || !address.includes(path)) return undefined;
  const query = address.split('#')[0]!.split('?').slice(1).join('?');
  return readSignOnCode(Object.fromEntries(new URLSearchParams(query)));
};
