/*
 * Pins two conversions of a coin row: flag 0 gives an empty ribbon, '1,000' gives 1000.
 */
import { toCoinPackage } from './toShopProducts';

test('a coin row without a ribbon is not gold, and a boost may have thousands', () => {
  const [flag, boost] = [0, '1,000'];
  expect(toCoinPackage(['Coins', flag, 'coins.png', boost], {})).toMatchObject({ ribbon: '', extraPercent: 1000 });
});
