/*
 * Hands functions of the features to the HTTP layer, the event bus, the navigation and the app
 * state, so that those can reach the features without importing them. `wire` has to run before the
 * first request or event that depends on these connections.
 */
import type { useNotification } from '#/components/notices/useNotification';
import { handleCommandRequest, validateActionCommand } from '#/features/actionCommands/public';
import { eventsEntryMiddleware } from '#/features/events/public';
import { rewardCenterEntryMiddleware } from '#/features/rewardCenter/public';
import { forgetPurchasesOf } from '#/features/shop/public';
import { AppInterface, readBalances, refreshBalances } from '#/features/start/public';
import { APP_STATE, appState } from '#/platform/appState';
import { httpHandlers } from '#/services/http/httpHandlers';
import { registerEntryFlows } from '#/services/navigation/dynamicAction';
import { dispatchRestartSession } from '#/services/session/dispatchRestartSession';
import { followOtherTabs } from '#/services/session/followOtherTabs';
import { AppEventBus, EVENT_EMITTER_TYPE } from '#/shared/appEventBus';
import { TimerRegistry } from '#/shared/timerRegistry';
import { forgetFormerPlayer } from './store/forgetFormerPlayer';

type Notices = ReturnType<typeof useNotification>;

/** Connects the features to the handlers and events of the lower layers. */
export const wire = () => {
  // Fills the shared object in place, so modules that have already imported it see the handlers
  // too.
  Object.assign(httpHandlers, {
    restartSession: dispatchRestartSession,
    initApp: AppInterface.initApp,
    validateActionCommand,
    readBalances,
  });
  AppEventBus.on(EVENT_EMITTER_TYPE.ACTION_COMMANDS, handleCommandRequest);
  AppEventBus.on(EVENT_EMITTER_TYPE.BALANCES_UNKNOWN, () => void refreshBalances());
  AppEventBus.on(EVENT_EMITTER_TYPE.ACCOUNT_GONE, (playerId) => void forgetPurchasesOf(playerId));
  // The flows receive `notices` with a looser type, and the casts bring back the one the features
  // expect.
  registerEntryFlows({
    rewards: (navigation, notices) =>
      rewardCenterEntryMiddleware({ navigation, notificationContext: notices as Notices }),
    eventCard: (navigation, notices, eventId) =>
      eventsEntryMiddleware({ navigation, notificationContext: notices as Notices, eventId }),
  });
  forgetFormerPlayer();
  followOtherTabs();
  appState.subscribe((state) => {
    // Timers can be held back while the app is in the background, so they catch up when it is
    // active again.
    if (state === APP_STATE.ACTIVE) TimerRegistry.catchUp();
  });
};
