import { pageAddress } from '#/platform/pageAddress';
import { BuildConfig } from '#/shared/buildConfig';
import { BOOLEANS } from '#/shared/constants';

const START = 'redirect_uri=';

/** With `SSO_DEV`, rewrites the callback URL so that the sign-on page redirects to the current origin. */
const backToThisPage = (address: string) => {
  const end = address.lastIndexOf(`/${BuildConfig.SSO_CALLBACK_PATH}`);
  const start = address.indexOf(START);
  if (BuildConfig.SSO_DEV !== BOOLEANS.TRUE || start < 0 || end < start) return address;
  return address.slice(0, start + START.length) + pageAddress.origin + address.slice(end);
};

/**
 * In the browser, navigates away to a page of the sign-on service and returns true. Returns false on phones, which show
 * it in a web view.
 */
export const leaveForSignOn = (address: string) => {
  pageAddress.leaveFor?.(backToThisPage(address));
  return pageAddress.leaveFor !== undefined;
};
