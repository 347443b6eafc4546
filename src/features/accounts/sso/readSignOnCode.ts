import { SSOLoginTokenType } from '../../../services/http/responseKeys';
import { BuildConfig } from '../../../shared/buildConfig';

type Query = Readonly<Record<string, unknown>>;

const textOf = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined);

export type SignOnCode = { code: string; tokenType: 'authCode' | 'ssoToken' };

/** What the sign-on page has given the player: `code` lets the app in once, in exchange for a session. */
export const readSignOnCode = ({ code, sso_token: token }: Query): SignOnCode | undefined => {
  const { AUTH_CODE, SSO_TOKEN } = SSOLoginTokenType;
  const value = textOf(code) ?? textOf(token);
  // A plus sign in an address reads as a blank.
  if (!value) return undefined;
  return { code: value.replaceAll(' ', '+'), tokenType: textOf(code) ? AUTH_CODE : SSO_TOKEN };
};

/** The same from an address that a web view is about to open, if that is where the sign-on page sends players back. */
export const findSignOnCode = (address: string) => {
  const path = BuildConfig.SSO_CALLBACK_PATH;
  if (!path || !address.includes(path)) return undefined;
  const query = address.split('#')[0]!.split('?').slice(1).join('?');
  return readSignOnCode(Object.fromEntries(new URLSearchParams(query)));
};
