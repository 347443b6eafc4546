/**
 * Builds a flat list of address records when the module loads: each call gives a town's details
 * once and gets back one record per street. The table of states supplies both the codes that a
 * call may use and the full names, so a record's two province fields always agree. For example,
 * Belconnen's two streets become two records, each with 'ACT', 'Australian Capital Territory' and
 * '2617'. Postal codes are strings, or '0870' would lose its leading zero.
 */
const place = (locality: string, provinceCode: keyof typeof STATES, postalCode: string, streets: string[]) =>
  streets.map((street) => ({ street, locality, province: STATES[provinceCode], provinceCode, postalCode }));

/**
 * Must stand above the list below, whose calls read it while the module loads.
 */
const STATES = {
  ACT: 'Australian Capital Territory',
  NSW: 'New South Wales',
  NT: 'Northern Territory',
  QLD: 'Queensland',
  SA: 'South Australia',
  TAS: 'Tasmania',
  VIC: 'Victoria',
  WA: 'Western Australia',
} as const;

/** The streets that the local address service knows: real towns, made-up streets. */
export const STREETS = [
  ...place('Parramatta', 'NSW', '2150', ['Wattlebird Street', 'Church Lane', 'Harbour View Road']),
  ...place('Newcastle', 'NSW', '2300', ['Lighthouse Avenue', 'Church Street', 'Coalfield Road']),
  ...place('Geelong', 'VIC', '3220', ['Wattlebird Street', 'Saltbush Drive', 'Old Wharf Road']),
  ...place('Ballarat', 'VIC', '3350', ['Goldfinch Crescent', 'Church Street', 'Lantern Lane']),
  ...place('Cairns', 'QLD', '4870', ['Mangrove Parade', 'Harbour View Road', 'Lorikeet Court']),
  ...place('Toowoomba', 'QLD', '4350', ['Jacaranda Avenue', 'Saltbush Drive', 'Orchard Street']),
  ...place('Glenelg', 'SA', '5045', ['Jetty Lane', 'Orchard Street', 'Sandpiper Close']),
  ...place('Fremantle', 'WA', '6160', ['Old Wharf Road', 'Banksia Street', 'Lighthouse Avenue']),
  ...place('Launceston', 'TAS', '7250', ['Gorge View Terrace', 'Orchard Street', 'Lantern Lane']),
  ...place('Belconnen', 'ACT', '2617', ['Banksia Street', 'Lakeside Crescent']),
  ...place('Alice Springs', 'NT', '0870', ['Red Gum Road', 'Saltbush Drive']),
];
