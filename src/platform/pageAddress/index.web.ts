import type { PageAddress } from './types';

const { origin, pathname } = window.location;

export const pageAddress: PageAddress = {
  read: () => Object.fromEntries(new URLSearchParams(window.location.search)),
  write(params) {
    const query = new URLSearchParams(params).toString();
    // Also drops a landing page's path, so that a reload opens the app as usual.
    window.history.replaceState(window.history.state, '', `/${query && `?${query}`}`);
  },
  landing: pathname.replace(/^\/+|\/+$/g, ''),
  origin,
  leaveFor(address) {
    // Anything else could run as code in this page.
    if (/^https?:/i.test(address)) window.location.assign(address);
  },
  postForm(address, fields) {
    if (!/^https?:/i.test(address)) throw new Error('A form is posted only to a web address.');
    const form = Object.assign(document.createElement('form'), { method: 'post', action: address });
    for (const [name, value] of Object.entries(fields))
      form.append(Object.assign(document.createElement('input'), { type: 'hidden', name, value }));
    document.body.append(form);
    form.submit();
    form.remove();
  },
};
