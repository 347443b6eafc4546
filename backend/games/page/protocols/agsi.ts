import { SILENT, type Protocol } from './protocol';

const balances = (cash: number) => ({ action: 'balancesUpdate', data: { balances: { cash } } });
const stake = (bet: number) => ({ action: 'stakeUpdate', data: { stake: bet } });

/** Free games are "feature mode", and count as part of the round that won them. The app sends this game no messages. */
export const agsi: Protocol = {
  say: {
    ...SILENT,
    bet: ({ bet }) => [stake(bet)],
    balance: ({ balance }) => [balances(balance)],
    stake: ({ bet }) => [stake(bet), { action: 'gameRoundStarted' }],
    freeGame: () => [{ action: 'enableFeatureMode' }],
    win: ({ coins }) => [{ action: 'winningsUpdate', data: { winnings: coins } }],
    roundEnd: ({ balance }) => [{ action: 'disableFeatureMode' }, { action: 'gameRoundEnded' }, balances(balance)],
    tooFewCoins: () => [{ action: 'insufficientFunds' }],
  },
};
