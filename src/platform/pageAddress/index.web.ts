import type { PageAddress } from './types';

export const pageAddress: PageAddress = {
  read: () => Object.fromEntries(new URLSearchParams(window.location.search)),
  write(params) {
    const query = new URLSearchParams(params).toString();
    window.history.replaceState(window.history.state, '', window.location.pathname + (query && `?${query}`));
  },
};
