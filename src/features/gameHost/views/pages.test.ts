/*
 * Checks that the written pages escape addresses, and that short messages are converted for
 * downloaded games.
 */
import { holderPage } from './holderPage';
import { netEntPage } from './netEntPage';
import { silentAction } from './silentAction';

test.each([
  [holderPage, 'iframe'],
  [netEntPage, 'script[src]'],
])('an address stays an address in a written page', (write, element) => {
  // Unescaped, the quote would end the attribute and the rest would become a script element of its
  // own.
  const address = `https://games.example/1?a=1&b="><script id="evil">'`;
  const { body, head } = new DOMParser().parseFromString(write(address), 'text/html');
  // The parser may put the element in either part of the document, so both are searched.
  const found = [head, body].map((part) => part.querySelector(element)).find(Boolean);
  expect(found?.getAttribute('src')).toBe(address);
  expect([head, body].map((part) => part.querySelector('#evil'))).toEqual([null, null]);
});

test.each([
  ['SOUND:TRUE', '{"action":{"name":"sound","value":true,"mode":"SILENT"}}'],
  ['BET:50', '{"action":{"name":"bet","value":50,"mode":"SILENT"}}'],
  ['BET:', undefined],
  ['MODE:FAST', undefined],
  ['{"event":"volume","volume":true}', '{"event":"volume","volume":true}'],
])('tells a game on the device %s', (message, action) => {
  expect(silentAction(message)).toBe(action);
});
