/*
 * Checks how the reward center's adapters, its date formatter and the offer description treat
 * incomplete or unusual server data. The functions are called directly with small replies; the
 * test client is opened once, only to fill the store with the texts that they look up.
 */
import { getOfferDescription } from '#/features/rewardCenter/cards/offerRules';
import { openTestClient } from '#/services/http/testClient';
import { textsApi } from '#/services/texts/textsApi';
import {
  type InitRewardsReply,
  postOfferDetailAdapter,
  postRewardCenterAdapter,
  postRewardCenterHistoryAdapter,
  postRewardOfferHistoryDetailsAdapter,
} from './adapters';
import { formatLoyaltyExpiry } from './dates';

// Texts are read from the store.
beforeAll(async () => (await openTestClient(textsApi)).close());

/**
 * Supplies the two collections that the adapter needs, so a test names only what it is about.
 */
const read = (reply: object) => postRewardCenterAdapter({ offers: {}, filterList: {}, ...reply } as InitRewardsReply);

// JavaScript lists integer-like keys in ascending order, so 3 comes before 12 although it is
// written second. A null limit and a missing one both become 0.
test('offers come in the order of their numbered keys, and a missing profile shows only the history', () => {
  const { offers, profile } = read({ offers: { 12: { rid: '12' }, 3: { rid: '3', maxperplayer: null } } });
  expect(offers).toMatchObject([{ offerId: '3', maxperplayer: 0, maxredemption: 0 }, { offerId: '12' }]);
  expect(profile).toMatchObject({ displayRewardProfileScreen: false, displayRewardHistoryScreen: true });
});

// 30 February is refused instead of rolling over into March. The text with a time names no zone
// and is read as local time, so it stays on 31 December wherever the test runs.
test.each([
  ['2025-03-05', '05 Mar 2025'],
  ['2025-12-31T23:30:00', '31 Dec 2025'],
  ['2025-02-30', false],
  ['soon', false],
  [undefined, false],
])('points that expire on %s show %s', (date, shown) => expect(formatLoyaltyExpiry(date)).toBe(shown));

// The empty path must go before the base URL is added, or it would come out as a bare "x/".
test('empty pictures are left out of an offer', () => {
  const reply = { offerDetails: { img1: 'a', img2: '', img3: 'c' } } as never;
  expect(postOfferDetailAdapter(reply, 'x/').offerDetails.images).toEqual(['x/a', 'x/c']);
});

test('the history keeps dates that it cannot read, and is empty for what is no list', () => {
  const dates = postRewardCenterHistoryAdapter([{ date: '2025-03-05' }, { date: 'May' }], '').map(({ date }) => date);
  expect(dates).toEqual(['05/03/2025', 'May']);
  expect(postRewardCenterHistoryAdapter('none', '')).toEqual([]);
});

// A Windows line end counts as one break, not two. An expiry text that is no known constant is
// shown as it came, behind its label.
test.each([
  [{}, { expiryDate: undefined, terms: '' }],
  [
    { expiryDate: 'NO_EXPIRY', terms: 'A\r\nB\nC' },
    { expiryDate: 'No expiry date', terms: 'A<br><br>B<br><br>C' },
  ],
  [{ expiryDate: 'May' }, { expiryDate: 'Expires on: May' }],
])('a voucher with %j', (reply, shown) =>
  expect(postRewardOfferHistoryDetailsAdapter({ rewardname: 'Spa', ...reply })).toMatchObject(shown),
);

// The player's own limit is used first and the overall one when that is 0. No count is shown if
// more are left than the limit allows (7 of 5), if both limits are 0, or if the ribbon is not
// LIMITED.
test.each([
  ['LIMITED', 3, 5, 10, 'Spa 3/5'],
  ['LIMITED', '2', 0, '10', 'Spa 2/10'],
  ['LIMITED', 7, 5, 10, 'Spa'],
  ['LIMITED', 1, 0, 0, 'Spa'],
  ['HOT', 3, 5, 10, 'Spa'],
])(
  'a %s offer with %s left of %s and %s reads "%s"',
  (ribbontype, remainingredeems, maxperplayer, maxredemption, line) =>
    expect(getOfferDescription({ rewardName: 'Spa', ribbontype, remainingredeems, maxperplayer, maxredemption })).toBe(
      line,
    ),
);
