import type { PageAddress } from './types';

const { origin, pathname } = window.location;

const HOUR_MS = 3_600_000;
const LEFT_AT = 'leftAt';

/** Whether this tab has left for another page within the hour. Unknown, and so false, without the site's storage. */
const hasLeft = () => {
  try {
    return Date.now() - Number(sessionStorage.getItem(LEFT_AT)) < HOUR_MS;
  } catch {
    return false;
  }
};

export const pageAddress: PageAddress = {
  read() {
    const params = new URLSearchParams(window.location.search);
    // The sign-on code in a link that somebody has sent leads to the sender's account.
    if (!hasLeft()) for (const name of ['code', 'sso_token']) params.delete(name);
    return Object.fromEntries(params);
  },
  write(params) {
    const query = new URLSearchParams(params).toString();
    // Also drops a landing page's path, so that a reload opens the app as usual.
    window.history.replaceState(window.history.state, '', `/${query && `?${query}`}`);
  },
  landing: pathname.replace(/^\/+|\/+$/g, ''),
  origin,
  leaveFor(address) {
    // Anything else could run as code in this page.
    if (!/^https?:/i.test(address)) return;
    try {
      sessionStorage.setItem(LEFT_AT, String(Date.now()));
    } catch {
      // Ignored: the player has blocked the site's storage.
    }
    window.location.assign(address);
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
