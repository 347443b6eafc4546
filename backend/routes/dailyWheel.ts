import { Endpoints } from '#/shared/endpoints';
import { dailyWheelCommand } from '../bonuses/bonusCommands';
import { claimTimeOf, drawPrize, hasPrize, isWheelClaimed, todaysWheel } from '../bonuses/wheel';
import { dueCommands, settleCommand } from '../commands/openCommands';
import type { Router } from '../router';
import { Refusal } from '../refusal';

/** One spin a day, with a bonus that grows with the days in a row. */
export const dailyWheelRoutes = ({ signedIn, backend }: Router) => {
  signedIn.get(Endpoints.GET_DAILY_WHEEL_INFO, ({ player }) => {
    const now = backend.now();
    drawPrize(player, backend.settings.dailyWheel.prizeIndex, now);
    return todaysWheel(player, now).record;
  });

  signedIn.get(Endpoints.CLAIM_DAILY_BONUS, ({ player }) => {
    const now = claimTimeOf(player, backend.now());
    if (isWheelClaimed(player, now)) throw new Refusal("You have already claimed today's bonus.");
    // The slot that the player was shown is paid, whatever the operator has chosen since.
    if (!hasPrize(player, now)) drawPrize(player, backend.settings.dailyWheel.prizeIndex, now);
    const { coins, loyalty, streak, record } = todaysWheel(player, now);
    player.coins += coins;
    player.loyalty += loyalty;
    player.wheel = { claimedAt: now, streak };
    // After an earlier day's wheel comes the new one; after today's none is due.
    settleCommand(player, dailyWheelCommand.name);
    player.commands.push(...dueCommands(backend, player, [dailyWheelCommand]));
    return { ...record, success: true };
  });
};
