import { BuildConfig, withScheme } from '#/shared/buildConfig';

/** The build's hosts. Requests go to the first. */
export const API_ROOT_LIST = BuildConfig.API_ROOT.split(',');

export const API_ROOT = () => withScheme(API_ROOT_LIST[0] ?? '');

/** The help desk. */
export const ExternalEndpoints = {
  CUSTOMER_SUPPORT_BASE_URL: withScheme(BuildConfig.HELP_LINK ?? ''),
  CUSTOMER_SUPPORT_ENDPOINT: '/api/v2/requests.json',
} as const;

export const joinAddress = (base: string, path: string) => `${base.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;
