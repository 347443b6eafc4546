import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { setGamesOpenedAmount } from '#/state/playerInfo';
import { store } from '#/state/store';

const USUAL_AMOUNT = 10;

/** Counts the games opened on this device, and sends an attribution event when the configured count is reached. */
export const trackOpenedGamesAmount = (gameId: string) => {
  const { playerInfo, levelInfo, coin } = store.getState();
  const gamesOpenedAmount = playerInfo.gamesOpenedAmount + 1;
  if (gamesOpenedAmount === Number(playerInfo.appsflyerGamesOpenedAmountConfig || USUAL_AMOUNT))
    MetricsFacade.sendEvent(EVENT_TYPES.GAMES_OPENED_AMOUNT, {
      level: levelInfo.level || 1,
      balance: coin.value,
      tier: playerInfo.memberLevel,
      gameId,
      gamesOpenedAmount,
    });
  store.dispatch(setGamesOpenedAmount(gamesOpenedAmount));
};
