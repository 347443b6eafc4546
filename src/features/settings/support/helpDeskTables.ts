/** Topics by category, spelt exactly as in the help desk's account: its values are made of them, stray blanks included. */
// prettier-ignore
const TOPICS = {
  Account: [
    'Account Upgrade', 'Closure', 'Facebook Sign Up', 'Forgot Member ID', 'Guest Sign Up', 'Locked Out', 'Login',
    'Other', 'Password Reset', 'Sign Up', 'QRB Member Sign Up', 'Unsubscribe from Desktop Notifications',
    'Unsubscribe from Emails', 'Unsubscribe from Push Notifications', 'Update Email Address', 'Verify Your Account',
  ],
  Complaint: [
    'Account Issues', 'Android App', 'Currency Balance', 'Daily Bonus', 'Get Coins', 'Gifts', 'Help Centre',
    'High Limit Room', 'Invite Friends', 'iOS App', 'Leaderboards', 'Level', 'Mobile Web ', 'My Rewards ', 'Other',
    'Payment Issues', 'Preferences', 'Promo Code', 'Promotion/Sale', 'Quest', 'Slot Game ', 'Spin Wheel',
    'Plixs Expiry', 'Table Games', 'Timed Bonus', 'Tourlabelnt', 'Voucher Issues', 'Watch & Earn', 'Web ',
  ],
  Feedback: ['Compliment', 'Other', 'Room For Improvement', 'Suggestion'],
  Other: ['Other'],
  Payment: [
    'Casino Dollars', 'Account Upgrade', 'Apple Pay', 'Casino Dollars Balance', 'Casino Dollars Expiry',
    'Credit Card', 'Currency Balance', 'Google Pay', 'Other', 'Refund ', 'Technical Issues', 'Verify Your Account',
  ],
  Question: [
    'Account', 'Android App', 'Coin Sale', 'Currency', 'Daily Bonus', 'Get Coins', 'Gifts', 'Help Centre',
    'High Limit Room', 'Invite', 'iOS App', 'Leaderboards', 'Level', 'Mobile Web Browser', 'Other', 'Payment',
    'Preferences', 'Promo Code', 'Quest', 'Rewards Centre', 'Slot Game ', 'Spin Wheel', 'Plixs Expiry', 'Table Games',
    'Timed Bonus', 'Tourlabelnt', 'Voucher', 'Watch & Earn', 'Web Browser',
  ],
  Social: ['Facebook Connect', 'Friend Invite', 'Other'],
  Vouchers: [
    'Account Upgrade', 'Exchange', 'Expired', 'Other', 'Refund', 'Technical Issues', 'Verify Your Account',
    'Wrong Outlet', 'Wrong Property',
  ],
};

/**
 * The id of the first topic in the first category; the others follow from their positions.
 * 'Android App' under Complaint has category position 1 and index 1, so its id is 360_000_000_000
 * + 1 * 100 + 1 = 360_000_000_101. The order of `TOPICS` is therefore part of the ids: an entry
 * inserted in the middle shifts those after it.
 */
const FIRST_TOPIC_ID = 360_000_000_000;
/**
 * A category may hold at most 100 topics before its ids run into the next one's. The longest lists
 * now have 29.
 */
const IDS_PER_CATEGORY = 100;

/**
 * The lower-cased name is also the key in `ZendeskSubCategories`, so a chosen category's value
 * finds its topics. In a topic's value each blank and each ampersand becomes its own underscore:
 * 'Watch & Earn' under Complaint gives 'orvanta_complaint__watch___earn', and 'Web ' gives
 * 'orvanta_complaint__web_'. Trimming a topic would thus change its value.
 */
export const ZendeskCategories = Object.keys(TOPICS).map((label) => ({ label, value: label.toLowerCase() }));

/** Each category's topics, by the category's value. */
export const ZendeskSubCategories = Object.fromEntries(
  Object.entries(TOPICS).map(([category, topics], position) => [
    category.toLowerCase(),
    topics.map((topic, index) => ({
      id: FIRST_TOPIC_ID + position * IDS_PER_CATEGORY + index,
      label: `${category} - ${topic}`,
      value: `orvanta_${category}__${topic}`.toLowerCase().replace(/[ &]/g, '_'),
    })),
  ]),
);

/** Custom fields of a request. */
export const ZendeskFieldIds = { PLATFORM: 31_787_848, CATEGORY: 360_007_663_354 } as const;
