import { Endpoints, requestRules } from '#/shared/endpoints';
import { PAYERS } from './payers';

/** The app levels up without a press, a new card pays the same bonus as a linked one, and no screen pays on the web. */
const NOT_PLAYED = [
  'LEVEL_UP',
  'REGISTER_REWARD_CARD',
  'FINISH_WEB_PURCHASE',
  'BILLING_PROFILE_PURCHASE',
  'PURCHASE_WITH_CASINO_DOLLARS',
];

test('every payment is played under faults', () => {
  const played = new Set(Object.values(PAYERS).map(({ request }) => request.path));
  const missing = Object.entries(Endpoints).filter(
    ([, path]) => requestRules('post', path).isPayment && !played.has(path),
  );
  expect(missing.map(([name]) => name)).toEqual(NOT_PLAYED);
});
