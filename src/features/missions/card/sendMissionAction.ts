import { errorNotice } from '#/components/notices/errorNotice';
import { tellOfCoins } from '#/components/notices/tellOfCoins';
import type { NotificationRecord } from '#/components/notices/useNotification';
import { postMissions } from '#/features/missions/missionsApi';
import { fetchMissions } from '#/features/missions/refreshMissions';
import { sendMissionsEvent } from '#/features/missions/sendMissionsEvent';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { reportFailure } from '#/services/analytics/reportFailure';
import { awaitPayment } from '#/services/http/awaitPayment';
import { callServer } from '#/services/http/callServer';
import { readRefusal } from '#/services/http/readRefusal';
import { watchPayment } from '#/services/http/watchPayment';
import { gainsOf } from '#/shared/missionRewards';
import { hasRunningState, isPaid } from '#/shared/MissionHelpers';
import { MISSIONS_ACTIONS, MISSIONS_EVENT_TYPES } from '#/shared/MissionsConstants';
import type { Mission } from '#/shared/missionTypes';
import { oneAtATime } from '#/state/oneAtATime';
import { store } from '#/state/store';

const { MISSION_CARD_REWARD_COLLECT_ERROR } = FrontendErrorCodes;

/** The actions of a card, and how a mission shows that each was done. */
const OUTCOMES = {
  [MISSIONS_ACTIONS.START_MISSION]: ({ missionStatus }: Mission) => hasRunningState(missionStatus),
  [MISSIONS_ACTIONS.CLAIM_MISSION_REWARD]: isPaid,
};

/** Finds out whether the mission is started or paid. */
const watchMission =
  ({ missionId }: Mission, isOutcome: (mission: Mission) => boolean) =>
  async () => {
    const missions = await fetchMissions();
    if (!missions) throw new Error('The missions cannot be read.');
    return missions.some((mission) => mission.missionId === missionId && isOutcome(mission)) ? {} : undefined;
  };

/**
 * Starts or claims a mission, one request at a time for each. Resolves to whether it succeeded; the player is told of a
 * failure.
 */
export const sendMissionAction = oneAtATime(
  async (mission: Mission, action: keyof typeof OUTCOMES, addNotification: (notice: NotificationRecord) => void) => {
    const isClaim = action === MISSIONS_ACTIONS.CLAIM_MISSION_REWARD;
    const { playerId } = store.getState().playerInfo;
    const request = postMissions.initiate({ playerId, action, missionId: mission.missionId }, { track: false });
    const find = watchMission(mission, OUTCOMES[action]);
    const { coins: coin, loyalty } = gainsOf((isClaim && mission.reward) || {});
    const answer = callServer<object>(
      // `missionsApi` has reported the failed request; a failed claim is also reported under its own code.
      (failure) => isClaim && reportFailure(MISSION_CARD_REWARD_COLLECT_ERROR, failure, { body: mission }),
      () => store.dispatch(request).unwrap(),
      // `end` is for another gift that is open at the same time, and is found in the balances.
      { ifPaid: { find, end: watchPayment({ coin, loyalty }, {})?.end } },
    );
    const done = await awaitPayment(
      // A refusal too may mean that it is done, or that the list is out of date.
      answer
        .catch(async (failure) => (await find().catch(() => undefined)) ?? Promise.reject(failure))
        .then(() => ({ success: true })),
      (failure) => {
        // With the mission's name: after a start the notice appears over its game.
        const words = [mission.counter.goalMessage, readRefusal(failure).message];
        addNotification(errorNotice(words.filter(Boolean).join('\r\n')));
      },
    );
    if (done?.isLate && coin) tellOfCoins();
    if (done && isClaim) sendMissionsEvent(MISSIONS_EVENT_TYPES.MISSIONS_CARD_REWARD_CLAIM);
    return done !== undefined;
  },
  { key: ({ missionId }) => missionId },
);
