import { errorNotice } from '#/components/notices/errorNotice';
import type { NotificationRecord } from '#/components/notices/useNotification';
import { postMissions } from '#/features/missions/missionsApi';
import { fetchMissions } from '#/features/missions/refreshMissions';
import { sendMissionsEvent } from '#/features/missions/sendMissionsEvent';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { reportFailure } from '#/services/analytics/reportFailure';
import { callServer, UNREPORTED } from '#/services/http/callServer';
import { readRefusal } from '#/services/http/readRefusal';
import type { RequestFailure } from '#/services/http/requestFailure';
import { hasRunningState, isPaid } from '#/shared/MissionHelpers';
import { MISSIONS_ACTIONS, MISSIONS_EVENT_TYPES } from '#/shared/MissionsConstants';
import type { Mission } from '#/shared/missionTypes';
import { withinSeconds } from '#/shared/withinSeconds';
import { oneAtATime } from '#/state/oneAtATime';
import { store } from '#/state/store';

/** The actions of a card, and how a mission shows that each was done. */
const OUTCOMES = {
  [MISSIONS_ACTIONS.START_MISSION]: ({ missionStatus }: Mission) => hasRunningState(missionStatus),
  [MISSIONS_ACTIONS.CLAIM_MISSION_REWARD]: isPaid,
};

/** A connection that lost a reply is down for a moment. */
const OUTAGE_MS = 2000;
/** The player waits for the outcome. */
const SEARCH_S = 4;

/** After a failure: whether the mission is started or paid all the same, because only the reply was lost. */
const isDone = async ({ missionId }: Mission, isOutcome: (mission: Mission) => boolean, { kind }: RequestFailure) => {
  try {
    const missions = await callServer(UNREPORTED, async () => {
      if (kind === 'offline' || kind === 'timeout') await new Promise((resolve) => setTimeout(resolve, OUTAGE_MS));
      return withinSeconds(SEARCH_S, fetchMissions());
    });
    return missions.some((mission) => mission.missionId === missionId && isOutcome(mission));
  } catch {
    return false;
  }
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
    try {
      await callServer(UNREPORTED, () => store.dispatch(request).unwrap());
    } catch (failure) {
      // `missionsApi` has reported the failed request; a failed claim is also reported under its own code.
      if (isClaim) reportFailure(FrontendErrorCodes.MISSION_CARD_REWARD_COLLECT_ERROR, failure, { body: mission });
      if (!(await isDone(mission, OUTCOMES[action], failure as RequestFailure))) {
        // With the mission's name: after a start the notice appears over its game.
        const words = [mission.counter.goalMessage, readRefusal(failure).message];
        addNotification(errorNotice(words.filter(Boolean).join('\r\n')));
        return false;
      }
    }
    if (isClaim) sendMissionsEvent(MISSIONS_EVENT_TYPES.MISSIONS_CARD_REWARD_CLAIM);
    return true;
  },
  { key: ({ missionId }) => missionId },
);
