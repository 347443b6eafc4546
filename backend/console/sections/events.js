import { el, journal, pretty } from '../parts.js';

/** The events that the app has sent to the analytics services. */
export const events = {
  title: 'Analytics',
  draw(main) {
    const { root, refresh } = journal('events', {
      empty: 'Nothing yet. What the app tells the analytics services will stand here.',
      lineOf: ({ target, name, payload }) => [
        el('small', {}, target),
        el('b', {}, name),
        el('span', {}, JSON.stringify(payload)),
      ],
      textOf: ({ payload }) => pretty(payload),
    });
    main.append(root);
    return refresh;
  },
};
