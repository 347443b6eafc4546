/*
 * Draws the console's controls for the simulated store. One load of the settings fills the three
 * selects, and each select then saves only its own setting when it changes. The draw ends by
 * returning a function that loads the purchases and rebuilds the sold list, so a newly paid
 * purchase shows once that function has run again.
 */
import { button, call, card, choice, el, row, say } from '../parts.js';

const ANSWERS = [
  ['ask', 'Asks with a sheet'],
  ['pay', 'Pays at once'],
  ['cancel', 'Cancels'],
  ['pending', 'Leaves the payment pending'],
  ['error', 'Reports an error'],
  ['reject', 'Fails without a report'],
  ['payUnheard', 'Takes the money, reports at the next connecting'],
];
const YES_NO = [
  ['true', 'Yes'],
  ['false', 'No'],
];

const storeSetting = (store, name, title, options) => {
  const { label, input } = choice(title, options);
  input.value = String(store[name]);
  input.addEventListener('change', async () => {
    // A select's value is a string, and the string "false" would be truthy, so the yes-or-no
    // settings are turned back into booleans.
    const value = options === YES_NO ? input.value === 'true' : input.value;
    await call('settings', 'PUT', { store: { [name]: value } });
    say('Saved.');
  });
  return label;
};

const drawPurchase = ({ id, sku, state }) =>
  row(
    el('span', {}, `${id}. `, el('b', {}, sku), ` is ${state}`),
    ...(state === 'pending' ? [button('Pay', () => call(`purchases/${id}`, 'PATCH', { state: 'paid' }))] : []),
  );

/** The simulated phone's store: how it answers, and what it has sold. */
export const purchases = {
  title: 'Store',
  async draw(main) {
    const { store } = await call('settings');
    const sold = el('div');
    const controls = row(
      storeSetting(store, 'answer', 'At a buy the store', ANSWERS),
      storeSetting(store, 'isReachable', 'Can be reached', YES_NO),
      storeSetting(store, 'failsFinish', 'Fails to finish', YES_NO),
    );
    main.append(card('The store', controls), card('Sold', sold));
    let shown;
    return async () => {
      const list = await call('purchases');
      // An unchanged list leaves the page's elements, such as the Pay buttons, in place.
      if (JSON.stringify(list) === shown) return;
      shown = JSON.stringify(list);
      sold.replaceChildren(...(list.length ? list.map(drawPurchase) : [el('p', {}, 'Nothing yet.')]));
    };
  },
};
