/*
 * Checks that getCopy reads the built-in texts when no file is given, and that a given file's
 * missing keys yield "".
 */
import { getCopy } from './getCopy';

test('the app has texts of its own, and a given file counts alone', () => {
  expect(getCopy('LINK_CARD_SIGNUP')).toBe('No Card?');
  expect(getCopy('LINK_CARD_SIGNUP', { LINK_CARD_SIGNUP: 'Not yet?' })).toBe('Not yet?');
  expect(getCopy('LINK_CARD_SIGNUP', { VIP: 'VIP' })).toBe('');
  expect(getCopy('WELCOME_EMAIL')).toBe('');
  expect(getCopy('LINK_ACCOUNT_DESCRIPTION')).toHaveLength(2);
});
