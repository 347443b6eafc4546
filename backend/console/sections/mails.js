/*
 * Lists the mails and codes in a journal and makes the web addresses in their texts clickable.
 */
import { el, journal } from '../parts.js';

const isLink = (piece) => /^https?:/.test(piece);
/**
 * The capturing group keeps the addresses in the result of the split: a text with one in its
 * middle gives three pieces, of which the second becomes a link.
 */
const withLinks = (text) =>
  text
    .split(/(https?:\/\/\S+)/)
    .map((piece) => (isLink(piece) ? el('a', { href: piece, target: '_blank', rel: 'noopener' }, piece) : piece));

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
      textOf: ({ text }) => el('span', {}, ...withLinks(text)),
    });
    main.append(root);
    return refresh;
  },
};
