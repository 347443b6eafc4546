import { setSpinEvent, type SpinEvent } from '#/state/spinEvents';
import { store } from '#/state/store';

let lastTimestamp = 0;

/** Records a bet or a win in the store. Timestamps are kept unique, because subscribers tell events apart by them. */
export const reportSpin = (
  spinPhase: NonNullable<SpinEvent['spinPhase']>,
  amount: number,
  balances?: Partial<Pick<SpinEvent, 'balanceBefore' | 'balanceAfter'>>,
) => {
  const { playerInfo, gameInfo } = store.getState();
  lastTimestamp = Math.max(Date.now(), lastTimestamp + 1);
  store.dispatch(
    setSpinEvent({
      playerId: playerInfo.playerId,
      createdTimestamp: lastTimestamp,
      spinPhase,
      gameId: gameInfo.gameId,
      amount,
      ...balances,
    }),
  );
};

/** Records the balance that the game reports, and the previous one, without creating a new spin event. */
export const reportBalance = (balance: number) => {
  const { balanceAfter } = store.getState().lastSpinEvents;
  store.dispatch(setSpinEvent({ balanceBefore: balanceAfter || balance, balanceAfter: balance }));
};
