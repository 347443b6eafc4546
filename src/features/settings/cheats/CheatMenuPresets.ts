import type { Params } from '#/services/navigation/queryParamProxy';
import { PENDING_MESSAGE, UpgradeTypes } from '#/shared/constants';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { addPendingMessage } from '#/state/pendingMessages';
import { store } from '#/state/store';

/** Marked as claimed, so that it is never sent to the server and leaves the list once it has been shown. */
const addTestBonus = () =>
  store.dispatch(
    addPendingMessage({
      type: PENDING_MESSAGE.BONUS_LINK,
      msg: 'You have won a lot of stuff!',
      success: true,
      redeem: { currency: 'coin', amount: 10_000 },
      hasClaimed: true,
    }),
  );

/** Test data for the popups that are empty without it. */
export const CheatMenuPresets: Partial<Record<string, { params?: Params; setup?: () => unknown }>> = {
  [Routes.UpgradeAccountFlow]: { params: { [QueryParams.PARAM_UPGRADE_TYPE]: UpgradeTypes.COMBINED } },
  [Routes.GenericMessage]: { setup: addTestBonus },
  [Routes.BonusLinkMessage]: { setup: addTestBonus },
  [Routes.FavouritesExpired]: {
    params: { [QueryParams.PARAM_MSG]: 'Some of your VIP favourite games expired. Get VIP access again' },
  },
};
