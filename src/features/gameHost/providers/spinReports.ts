import { setSpinEvent, type SpinEvent } from '../../../state/spinEvents';
import { store } from '../../../state/store';

let lastTimestamp = 0;

/** Writes down a stake or a win. Two in one message differ in their time, by which readers tell them apart. */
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

/** Writes down a balance that the game tells, and the one before it. It is no event of its own. */
export const reportBalance = (balance: number) => {
  const { balanceAfter } = store.getState().lastSpinEvents;
  store.dispatch(setSpinEvent({ balanceBefore: balanceAfter || balance, balanceAfter: balance }));
};
