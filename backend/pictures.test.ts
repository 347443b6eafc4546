/** @jest-environment node */
import { readdirSync } from 'node:fs';
import path from 'node:path';
import { ASSETS_KEYS } from '#/shared/assetsKeys';
import { EDITIONS } from '#/shared/editions';
import { GAMES } from './games';
import { IMAGES } from './pictures';
import { newSettings } from './settings';

/**
 * The edition is a parameter here, so one run can check several editions. Recursive reading gives
 * paths relative to each image folder, which is the form the names below have.
 */
const picturesOf = (edition: string) =>
  [edition, 'common'].flatMap(
    (folder) => readdirSync(path.join(__dirname, 'pictures', folder, IMAGES), { recursive: true }) as string[],
  );

/**
 * Only the default settings are covered: a picture named later from the console is not checked.
 */
const { promotions, news, property } = newSettings();
const NAMED = [
  ...GAMES.map(({ icon }) => `games/1x1/${icon}.png`),
  ...[...promotions.first, ...promotions.second, ...promotions.third, ...news].map(
    ({ image }) => `promotions/${image}`,
  ),
  property.dailyWheelIcon,
  property.cardLinkingPopup.image,
  ...property.highLimitPopup.map(({ icon }) => icon),
  // The app asks for these by fixed names.
  'offers/ui/default_reward_tile.jpg',
  'assetsManager/EVENTS_FEATURE/events-feature-global-default/icons/events-error.png',
  'assetsManager/EVENTS_FEATURE/events-feature-global-default/tooltip/tooltip.png',
];

test.each(EDITIONS)('%s has every picture that the back-end names, and one for each place in a package', (edition) => {
  const pictures = picturesOf(edition);
  const all = new Set(pictures);
  expect(NAMED.filter((name) => !all.has(name))).toEqual([]);
  // Cuts off the package's own folder, so
  // "assetsManager/EVENTS_FEATURE/events-feature-global-default/icons/events-error.png" counts as
  // "icons/events-error.png". One package that has a picture for a place is therefore enough.
  const inPackages = new Set(pictures.map((name) => name.replace(/^assetsManager\/\w+\/[\w-]+\//, '')));
  expect(Object.values(ASSETS_KEYS).filter((name) => !inPackages.has(name))).toEqual([]);
});
