import { pageAddress } from '../../../platform/pageAddress';
import { BuildConfig } from '../../../shared/buildConfig';
import { BOOLEANS } from '../../../shared/constants';

const START = 'redirect_uri=';

/** While developing, the sign-on page sends the player back to the page that is being worked on. */
const backToThisPage = (address: string) => {
  const end = address.lastIndexOf(`/${BuildConfig.SSO_CALLBACK_PATH}`);
  const start = address.indexOf(START);
  if (BuildConfig.SSO_DEV !== BOOLEANS.TRUE || start < 0 || end < start) return address;
  return address.slice(0, start + START.length) + pageAddress.origin + address.slice(end);
};

/** In the browser a page of the sign-on service takes the app's place. Says whether it does: phones show it inside the app. */
export const leaveForSignOn = (address: string) => {
  pageAddress.leaveFor?.(backToThisPage(address));
  return pageAddress.leaveFor !== undefined;
};
