/*
 * Answers address searches from the fixed list `STREETS` in two steps. A search returns
 * suggestions, each with a link that carries the street's index and the house number. The second
 * route looks that index up again and splits the address into named parts. Nothing is stored in
 * between, so a link depends on the order of the list.
 */
import type { Router } from '../router';
import { Refusal } from '../refusal';
import { STREETS } from '../streets';

const MOST = 7;
const SEARCH = '/capture/address/v2/search';
const FORMAT = '/capture/address/v2/format';

/**
 * The links that a search returns carry no token, so the caller has to add it for the second step
 * too.
 */
const known = ({ query }: { query: Readonly<Record<string, string | undefined>> }) => {
  if (!query['auth-token']) throw new Refusal('This service wants an authentication token.', 401);
  return query;
};

/** A number typed before the street: 12, 12a, or unit 3 of house 12 as 3/12. */
const NUMBER = /^(?:(\w+)\/)?(\d+\w?)$/;

const words = (text: string) =>
  text
    .toLowerCase()
    .split(/[\s,]+/)
    .filter(Boolean);

/** Simulates the external address service, for the streets of `streets.ts`. */
export const addressRoutes = ({ anyone }: Router) => {
  anyone.get(SEARCH, (call) => {
    // In "12 geo mel" the number is 12, and "geo" and "mel" must each begin some word of the
    // address. Without a number, a matching street is suggested with 1, 2 and 3.
    const [first = '', ...rest] = words(known(call).query ?? '');
    const hasNumber = NUMBER.test(first);
    const asked = hasNumber ? rest : [first, ...rest];
    const results = STREETS.flatMap(({ street, locality, provinceCode, postalCode }, index) => {
      const names = words(`${street} ${locality} ${provinceCode} ${postalCode}`);
      if (!asked.every((word) => names.some((name) => name.startsWith(word)))) return [];
      return (hasNumber ? [first] : ['1', '2', '3']).map((number) => ({
        suggestion: `${number} ${street}, ${locality} ${provinceCode} ${postalCode}`,
        format: `${call.address}${FORMAT}?street=${index}&number=${encodeURIComponent(number)}`,
      }));
    });
    return { results: results.slice(0, MOST) };
  });

  anyone.get(FORMAT, (call) => {
    const { street = '', number = '' } = known(call);
    const found = STREETS[Number(street)];
    if (!found) throw new Refusal('There is no such address.', 404);
    // "3/12" gives unit 3 and house 12, "12a" a house alone. Text that does not fit the pattern is
    // kept whole as the house.
    const [, unit, house = number] = NUMBER.exec(number) ?? [];
    const streetType = found.street.split(' ').at(-1);
    const parts = { subBuilding: unit ?? '', streetNumber: house, ...found, streetType, country: 'Australia' };
    return {
      // Names in this list end with the address's number.
      components: Object.entries({ ...parts, countryISO: 'AUS' }).map(([name, part]) => ({ [`${name}1`]: part })),
    };
  });
};
