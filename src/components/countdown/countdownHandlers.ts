import { unwired } from '#/shared/unwired';

/** Handlers that features provide to countdowns. Set in `app/wiring.ts`. */
export const countdownHandlers: { onSneakPeekEnd: () => void } = { onSneakPeekEnd: unwired('onSneakPeekEnd') };
