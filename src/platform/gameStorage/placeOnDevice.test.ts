/*
 * Checks how addresses in a page, script and style sheet are rewritten, and which names are
 * refused.
 */
import { forDevice, placeOf } from './placeOnDevice';

const names = ['/games/play/7', '/games/game.js', '/games/game.css', '/cdn/slots/common/spin.png'];

// `/cdn/slots` counts as downloaded because a listed file lies below it. In the template string
// the match stops at `$`, leaving `/games/`, which goes to the server.
test.each([
  [names[0]!, '<script src="/games/game.js">', '<script src="./games/game.js">'],
  [names[1]!, 'const PICTURES = "/cdn/slots";', 'const PICTURES = "./cdn/slots";'],
  [names[1]!, 'fetch(`/games/${what}`)', 'fetch(`http://server/games/${what}`)'],
  [names[2]!, 'url(/cdn/slots/common/spin.png)', 'url(../cdn/slots/common/spin.png)'],
  [names[2]!, 'url(/games/letters/Bold.ttf)', 'url(http://server/games/letters/Bold.ttf)'],
])('in %s, %s', (name, text, expected) => {
  expect(forDevice(text, name, names, 'http://server')).toBe(expected);
});

test.each(['/games/../../secrets', '//other.example/a.js', 'games/a.js', '/a/%2e%2e/b'])('%s has no place', (name) => {
  expect(() => placeOf(name, names)).toThrow('cannot lie in its folder');
});
