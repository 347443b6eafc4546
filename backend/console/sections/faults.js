/*
 * Lets a tester order failures for the next requests to a path and shows those that are still
 * waiting. The form's choice is turned into a fault record by `faultOf` and posted. The list is
 * read from the server after each change and with each poll, so it is never kept here.
 */
import { button, call, card, choice, el, field, row, say } from '../parts.js';

const KINDS = [
  ['500', 'answer 500'],
  ['503', 'answer 503'],
  ['401', 'answer 401: session ended'],
  ['404', 'answer 404'],
  ['slow', 'answer after 10 s'],
  ['hang', 'hang for an hour'],
  ['drop', 'cut the line'],
  ['reply', 'do the work, lose the answer'],
];
/**
 * The delays and cut lines have records of their own; other keys are status codes, so '503'
 * becomes `{ status: 503 }`. A new key in KINDS that is no number needs a branch here.
 */
const faultOf = (kind) => {
  if (kind === 'slow') return { delayMs: 10_000 };
  if (kind === 'hang') return { delayMs: 3_600_000 };
  if (kind === 'drop') return { drop: true };
  return kind === 'reply' ? { drop: 'reply' } : { status: Number(kind) };
};

/** Makes the next requests fail. */
export const faults = {
  title: 'Faults',
  draw(main) {
    const path = field('Path', '/v2/initapp/', { class: 'wide' });
    const times = field('Times', '1', { type: 'number', min: 1 });
    const kind = choice('What happens', KINDS);
    const waiting = el('div');
    const refresh = async () => {
      const list = await call('faults');
      const lines = list.map((fault) => el('pre', {}, JSON.stringify(fault)));
      waiting.replaceChildren(...(lines.length ? lines : [el('p', {}, 'None: everything works.')]));
    };
    const add = async () => {
      await call('faults', 'POST', {
        path: path.input.value,
        times: Number(times.input.value),
        ...faultOf(kind.input.value),
      });
      say('The next such request will see it.');
      await refresh();
    };
    const clear = async () => {
      await call('faults', 'DELETE');
      await refresh();
    };
    main.append(
      card('Let requests fail', row(path.label, times.label, kind.label, button('Add', add, 'main'))),
      card('Waiting', waiting, row(button('Clear', clear))),
    );
    return refresh;
  },
};
