/*
 * Checks which URLs yield a code: `a%2Bb+c` is decoded to `a+b c`, and restoring the plus gives
 * `a+b+c`.
 */
import { findSignOnCode } from './readSignOnCode';

const CALLBACK = 'http://127.0.0.1:4000/sso-callback';

test.each([
  ['?code=a%2Bb+c', { code: 'a+b+c', tokenType: 'authCode' }],
  ['?x=1&sso_token=t#end', { code: 't', tokenType: 'ssoToken' }],
  ['', undefined],
  ['?code=', undefined],
])('the code in the address %s is found', (query, code) => {
  expect(findSignOnCode(CALLBACK + query)).toEqual(code);
  expect(findSignOnCode(`http://elsewhere.example/${query}`)).toBeUndefined();
});
