/*
 * Checks how `isLinkedTo` compares the address that a guest wanted to link with the one an account
 * reports: case and outer spaces do not count, and a missing address never matches.
 */
import { isLinkedTo } from './savedAccounts';

test.each([
  ['the same address', 'Ada@example.com ', ' ada@Example.com', true],
  ['another address', 'ada@example.com', 'ben@example.com', false],
  ['no address, written as a text', '', ' ', false],
  ['no address, written as false', 'ada@example.com', false, false],
  ['no address, written as null', 'ada@example.com', null, false],
  ['an address without a link', undefined, 'ada@example.com', false],
])('a guest counts as linked only by the address of the link: %s', (_what, linkingTo, email, isLinked) => {
  expect(isLinkedTo(linkingTo, email)).toBe(isLinked);
});
