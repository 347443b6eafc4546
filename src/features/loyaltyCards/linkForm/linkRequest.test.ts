/*
 * Checks in one table which body `toLinkRequest` builds for each way to prove ownership, and which
 * values make it build none.
 */
import { type LinkValues, type LinkWay, toLinkRequest } from './linkRequest';

const VALUES = { accountNumber: '12', year: '1990', month: '5', day: '3', pin: '99', propertyId: '7' };

// In the second row the player's house 3 wins over the chosen property 7. The row for age 17 is
// computed from the current year, so it doesn't expire.
test.each<[LinkWay, Partial<LinkValues>, number | null, object | undefined]>([
  ['birthDate', {}, 1, { pin: '1990-05-03', propertyId: '7' }],
  ['birthDate', {}, 3, { pin: '1990-05-03', propertyId: '3' }],
  ['birthDate', {}, null, { pin: '1990-05-03' }],
  ['birthDate', { propertyId: '' }, 1, undefined],
  ['birthDate', { month: '2', day: '31' }, 1, undefined],
  ['birthDate', { year: String(new Date().getFullYear() - 17) }, 1, undefined],
  ['pin', {}, 1, { pin: '99' }],
  ['pin', { pin: ' ' }, 1, undefined],
  ['propertyAndPin', { propertyId: '' }, 3, { pin: '99', propertyId: '' }],
])('%s with %j, for a player of house %s', (way, changes, userProperty, sent) => {
  const request = toLinkRequest(way, { ...VALUES, ...changes }, { userProperty, propertySelector: [] });
  // The shared card number is added only where a body is expected; `undefined` stays `undefined`.
  expect(request).toEqual(sent && { cardnum: '12', ...sent });
});
