// Pictures that the local back-end serves while the app runs.
import type { Pictures } from '../core/picture';
import { icons } from './icons';
import { offers } from './offers';
import { commandModals } from './packages/commandModals';
import { dailyWheel } from './packages/dailyWheel';
import { events } from './packages/events';
import { friendsInvite } from './packages/friendsInvite';
import { missions } from './packages/missions';
import { rewardCenter } from './packages/rewardCenter';
import { promotions } from './promotions';
import { shopAndMail } from './shopAndMail';
import { slots } from './slots';

export const served: Record<string, Pictures> = {
  icons,
  slots,
  missions,
  events,
  dailyWheel,
  rewardCenter,
  friendsInvite,
  commandModals,
  offers,
  promotions,
  shopAndMail,
};
