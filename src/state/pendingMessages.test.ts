/*
 * Checks each rule of the link queue by applying one action to a given queue and comparing the
 * whole result, so that an unwanted change to another entry shows up too.
 */
import {
  activatePromocode,
  addPendingMessage,
  claimPendingMessage,
  dismissInvalidPromocode,
  shiftPendingMessage,
} from './pendingMessages';
import { stateAfter } from './stateAfter';

const bonus = (id: string) => ({ type: 'BONUS_LINK', id, hash: `#${id}` });
/**
 * Has no `id`, and that is why claiming it changes nothing.
 */
const promo = (code: string) => ({ type: 'PROMO_LINK', code, active: false });
/**
 * The promo link stands in the middle, so its move to the end and the order of the rest are both
 * visible.
 */
const queue = [bonus('1'), promo('A'), bonus('2')];
const claimed = { ...bonus('1'), hasClaimed: true, success: true, msg: 'Enjoy' };

// The repeated bonus link differs in its hash: the `id` alone decides, and the first entry stays.
// Index 7 lies beyond the queue.
test.each([
  [
    'the newest promo link alone stays, as the last',
    addPendingMessage(promo('B')),
    [bonus('1'), bonus('2'), promo('B')],
  ],
  ['a bonus link is listed once', addPendingMessage({ ...bonus('2'), hash: 'other' }), queue],
  [
    'a claimed link carries its reply',
    claimPendingMessage(0, { success: true, msg: 'Enjoy' }),
    [claimed, ...queue.slice(1)],
  ],
  ['a promo link cannot be claimed', claimPendingMessage(1, { success: true }), queue],
  ['nor what is not there', claimPendingMessage(7, { success: true }), queue],
  ['an accepted code is marked', activatePromocode(), [bonus('1'), { ...promo('A'), active: true }, bonus('2')]],
  ['a refused one goes', dismissInvalidPromocode(), [bonus('1'), bonus('2')]],
  ['without a claimed one nothing is shifted', shiftPendingMessage(), queue],
])('%s', (_rule, action, expected) => {
  expect(stateAfter([action], { pendingMessages: queue }).pendingMessages).toEqual(expected);
});

test('claimed links are shifted out, the others keep their order', () => {
  const { pendingMessages } = stateAfter([shiftPendingMessage()], {
    pendingMessages: [claimed, bonus('2'), promo('A')],
  });
  expect(pendingMessages).toEqual([bonus('2'), promo('A')]);
});
