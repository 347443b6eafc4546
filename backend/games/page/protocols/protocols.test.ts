/*
 * Feeds raw app messages to each protocol's `hear` and compares the resulting wish, with undefined
 * for messages that are no command. `konami` and `everi` take their `hear` from `spingames`, so
 * their rows guard that reuse. The last two rows cover input without a usable object: JSON `null`
 * and text that is not JSON both become an empty object.
 */
import { abzorba } from './abzorba';
import { ainsworth } from './ainsworth';
import { everi } from './everi';
import { konami } from './konami';
import { netent } from './netent';
import type { Protocol, Wish } from './protocol';
import { spingames } from './spingames';

const on = { sound: true, music: true };
const off = { sound: false, music: false };

test.each<[Protocol, string, Wish | undefined]>([
  [abzorba, '{"name":"unmuteAll"}', on],
  [abzorba, '{"name":"muteAll"}', off],
  [abzorba, '{"name":"other"}', undefined],
  [ainsworth, '{"name":"volumeUpdate","data":{"volume":true}}', on],
  [ainsworth, '{"name":"betLevels","data":{"coins":[10,50],"currentBet":50}}', { bet: 50 }],
  [ainsworth, '{"name":"betLevels","data":{}}', undefined],
  [spingames, '{"event":"volume","volume":false}', off],
  [konami, '{"event":"volume","volume":true}', on],
  [everi, '{"event":"volume","volume":true}', on],
  [netent, '{"audio":true}', on],
  [netent, 'null', undefined],
  [spingames, 'SOUND:TRUE', undefined],
])('%# hears %s', (protocol, message, wish) => {
  expect(protocol.hear?.(message)).toEqual(wish);
});
