/*
 * Shows the recorded requests through the shared journal, handing its refresh function to the
 * caller of draw.
 */
import { el, journal, pretty } from '../parts.js';

/** The log of the app's requests. */
export const requests = {
  title: 'Requests',
  draw(main) {
    const { root, refresh } = journal('requests', {
      empty: 'No request yet. Open the app, and what it asks will stand here.',
      // The status stays null until there is an answer, and the line then shows "..." in place of
      // a code.
      isDone: ({ status }) => status !== null,
      lineOf: ({ method, path, status, playerId }) => [
        el('span', { class: status >= 400 ? 'bad' : 'good' }, String(status ?? '...')),
        el('b', {}, `${method} ${path}`),
        el('span', {}, playerId ?? ''),
      ],
      textOf: ({ query, body, headers }) => pretty({ query, body, headers }),
    });
    main.append(root);
    return refresh;
  },
};
