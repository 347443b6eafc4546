import { gainsOf } from '#/shared/missionRewards';
import type { MissionReward } from '#/shared/missionTypes';
import { addCoins, addLoyalty } from '#/state/balances';
import { addXp } from '#/state/progression';
import { store } from '#/state/store';

/** Adds a granted reward to the balances: missions replies carry no balances. */
export const missionsRewardsClaim = (reward: MissionReward) => {
  const { coins, loyalty, xp } = gainsOf(reward);
  if (coins) store.dispatch(addCoins(coins));
  if (loyalty) store.dispatch(addLoyalty(loyalty));
  if (xp) store.dispatch(addXp(xp));
};
