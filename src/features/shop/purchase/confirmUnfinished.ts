import { purchaseStore } from '#/platform/purchases';
import { oneAtATime } from '#/state/oneAtATime';
import { perPlayer } from '#/state/perPlayer';
import { processStorePurchase } from './processStorePurchase';
import { getPurchaseContext } from './purchaseContext';

type Retry = { pause: number; timer?: ReturnType<typeof setTimeout> };

const FIRST_PAUSE_MS = 5000;
const LONGEST_PAUSE_MS = 5 * 60_000;

const retry = perPlayer(
  (): Retry => ({ pause: FIRST_PAUSE_MS }),
  ({ timer }) => clearTimeout(timer),
);

/** Looks at the unfinished purchases again after a pause, which grows until a look succeeds. */
export const confirmLater = () => {
  const own = retry();
  if (own.timer) return;
  own.timer = setTimeout(() => {
    own.timer = undefined;
    void confirmUnfinished();
  }, own.pause);
  own.pause = Math.min(own.pause * 2, LONGEST_PAUSE_MS);
};

/** Confirms and finishes what is paid but not delivered yet. The player did not ask for it, so no failure is shown. */
export const confirmUnfinished = oneAtATime(async () => {
  const own = retry();
  try {
    const unfinished = await purchaseStore.listUnfinished();
    const { buy } = getPurchaseContext();
    // During a buy the success of another purchase could not be shown.
    const purchases = unfinished.filter(
      ({ purchaseToken, productId }) => purchaseToken && (!buy || productId === buy.sku),
    );
    const outcomes = await Promise.all(purchases.map((purchase) => processStorePurchase(purchase)));
    if (buy) own.pause = FIRST_PAUSE_MS;
    else if (!outcomes.includes('interrupted')) {
      own.pause = FIRST_PAUSE_MS;
      return;
    }
  } catch {
    // The store does not answer.
  }
  confirmLater();
});
