import { el, journal } from '../parts.js';

/** Mails and one-time codes that the back-end would have sent. */
export const mails = {
  title: 'Mails',
  draw(main) {
    const { root, refresh } = journal('mails', {
      empty: 'No mail yet. What the app has sent to players, and their one-time codes, will stand here.',
      lineOf: ({ to, subject, code }) => [
        el('span', { class: code && 'code' }, code),
        el('b', {}, subject),
        el('span', {}, to),
      ],
      textOf: ({ text }) => text,
    });
    main.append(root);
    return refresh;
  },
};
