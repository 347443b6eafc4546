import { unwired } from '../../shared/unwired';

/** What a countdown leaves to the features. `app/wiring.ts` sets it. */
export const countdownHandlers: { onSneakPeekEnd: () => void } = { onSneakPeekEnd: unwired('onSneakPeekEnd') };
