import { button, call, card, row, say } from '../parts.js';

/** Example settings by the label of their button. The code and the link are those that the page "Phone" sends. */
const examplesAt = (now) => ({
  'Limited-time offer': {
    limitedTimeOffer: {
      id: `deal-${now}`,
      name: 'Deal of the hour',
      price: '9.99',
      coins: 2_000_000,
      loyalty: 200,
      iosSku: 'deal_ios',
      androidSku: 'deal_android',
      endsAt: now + 3_600_000,
    },
  },
  Sale: { isSale: true },
  'Promo code SPRING25': { promoCodes: { SPRING25: { percent: 25 } } },
  'Bonus link 77': { bonusLinks: { 77: { hash: 'ab12', currency: 'coins', amount: 25_000 } } },
});

/** Switches on an example of each kind of offer. */
export const offersCard = (clockOffsetMs, redraw) => {
  const buttons = Object.entries(examplesAt(Date.now() + clockOffsetMs)).map(([label, changes]) =>
    button(label, async () => {
      await call('settings', 'PUT', changes);
      say('Saved. It is in the settings below.');
      await redraw();
    }),
  );
  return card('Add an example', row(...buttons));
};
