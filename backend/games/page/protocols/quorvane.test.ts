/*
 * Checks the limit for the idle message: 99 coins fall short of a bet of 100, exactly 100 do not.
 */
import { quorvane } from './quorvane';

test.each([
  [99, true],
  [100, false],
])('a round that leaves %i coins at a bet of 100 asks for the out-of-coins offer: %s', (balance, isAsked) => {
  const messages = quorvane.say.roundEnd({ bet: 100, coins: 0, balance });
  expect(messages.includes('ILLUMINATOR_MODE:IdleMode')).toBe(isAsked);
});
