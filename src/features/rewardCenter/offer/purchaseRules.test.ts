/*
 * Checks which step `decidePurchase` picks in two editions, over a table of rewards and players.
 */
import { loadOn } from '#/platform/device/loadOn';
import type * as rules from './purchaseRules';

const HOUSES = [{ property_name: 'Riverside', property_id: 2 }];

// The second row shows that an empty property list still asks for a card, as an empty array is
// truthy. In the third, `false` is not the 'no' that the rule compares with.
test.each([
  ['dmu', 'voucher', HOUSES, 'no', 'Guest', { step: 'linkCard' }],
  ['dmu', 'voucher', [], 'no', 'Guest', { step: 'linkCard' }],
  ['dmu', 'voucher', HOUSES, false, 'Guest', { step: 'redeem', purchaseType: '' }],
  ['dmu', 'vip_room_access', null, 'no', 'Guest', { step: 'redeem', purchaseType: 'vip_room_access' }],
  ['plix', 'voucher', HOUSES, 'no', 'Physically Verified', { step: 'redeem', purchaseType: '' }],
  ['plix', 'voucher', null, 'yes', 'Unverified', { step: 'checkIdentity' }],
  ['plix', 'coins', null, 'yes', 'Unverified', { step: 'redeem', purchaseType: 'coins' }],
] as const)('%s: %s at %j, linked %s, %s', (edition, rewardtype, houses, isAccountLinked, casinoIdStatus, decision) => {
  // `decidePurchase` is built while its module loads, so the require has to happen inside the
  // callback, for the edition of this row.
  const { decidePurchase } = loadOn({ edition }, () => require('./purchaseRules') as typeof rules);
  const offer = { rewardtype, properties: houses && [...houses] };
  expect(decidePurchase(offer, { isAccountLinked, casinoIdStatus })).toEqual(decision);
});
