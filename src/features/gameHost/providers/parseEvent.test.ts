/*
 * Checks what `parseEvent` returns with the JSON parser ahead of the key-value one. The order
 * matters for `{"event":"loaded"}`, whose colon would also satisfy the second parser.
 */
import { jsonParser, KeyValuePairParser, parseEvent } from './parseEvent';

const read = (data: unknown) => parseEvent({ nativeEvent: { data } }, [jsonParser, KeyValuePairParser]);
const pair = (name: string, value: number | string) => ({ from: 'KeyValuePairParser', name, value });

// `42` and `null` are valid JSON but no objects, and without a colon the second parser refuses
// them too.
test.each([
  ['BALANCE:1500', pair('BALANCE', 1500)],
  ['A:B:C', pair('A:B', 'C')],
  ['WIN:-20', pair('WIN', -20)],
  ['WIN:1.5', pair('WIN', '1.5')],
  ['BET:', pair('BET', '')],
  ['hello\nGAME_MODE:READY\nBET:1', pair('GAME_MODE', 'READY')],
  ['hello\r\nGAME_MODE:READY\r\n', pair('GAME_MODE', 'READY')],
  ['{"event":"loaded"}', { from: 'JsonParser', payload: { event: 'loaded' } }],
  ['[1,2]', { from: 'JsonParser', payload: [1, 2] }],
  ['42', false],
  ['null', false],
  ['hello', false],
  [{ BALANCE: 1500 }, false],
])('reads %j', (data, message) => {
  expect(read(data)).toEqual(message);
});
