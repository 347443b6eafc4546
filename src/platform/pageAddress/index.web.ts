import type { PageAddress } from './types';

const { origin, pathname } = window.location;

export const pageAddress: PageAddress = {
  read: () => Object.fromEntries(new URLSearchParams(window.location.search)),
  write(params) {
    const query = new URLSearchParams(params).toString();
    // A landing page has done its part by now: a reload opens the app as usual.
    window.history.replaceState(window.history.state, '', `/${query && `?${query}`}`);
  },
  landing: pathname.replace(/^\/+|\/+$/g, ''),
  origin,
  leaveFor(address) {
    // Anything else could run as code in this page.
    if (/^https?:/i.test(address)) window.location.assign(address);
  },
};
