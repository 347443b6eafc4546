/*
 * Answers a level-up request with the coins granted, the level reached and the XP still needed,
 * together with the current timed bonus and out-of-coins offer.
 */
import { LevelUpResponseKeys } from '#/services/http/responseKeys';
import { Endpoints } from '#/shared/endpoints';
import { raiseCommands } from '../commands/raiseCommands';
import type { Router } from '../router';
import { outOfCoinsOffer } from '../offers';
import { levelUp, xpToNext } from '../progression';

/** The app requests a level-up when it thinks one is due; the server's XP decides. */
export const levelRoutes = ({ signedIn, backend }: Router) => {
  signedIn.get(Endpoints.LEVEL_UP, ({ player }) => {
    const coins = levelUp(player);
    // No coins means that no level was due. The reply then raises no commands and says 'no' to
    // appsflyer, but still reports the player's actual level.
    if (coins) raiseCommands(backend, player, 'LEVEL_UP');
    return {
      [LevelUpResponseKeys.XP_TO_NEXT]: xpToNext(player),
      [LevelUpResponseKeys.REWARD]: { currentLevel: player.level, c: coins },
      [LevelUpResponseKeys.CAMPAIGN_INFO]: { appsflyer: coins ? 'yes' : 'no' },
      [LevelUpResponseKeys.TIMED_BONUS_AMOUNT]: backend.settings.timedBonus.coins,
      [LevelUpResponseKeys.OUT_OF_COINS_PKG_INFO]: outOfCoinsOffer(backend.settings, player, backend.now()),
    };
  });
};
