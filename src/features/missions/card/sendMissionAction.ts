import { FrontendErrorCodes } from '../../../services/analytics/frontendErrorCodes';
import { reportFailure } from '../../../services/analytics/reportFailure';
import { callServer, UNREPORTED } from '../../../services/http/callServer';
import type { RequestFailure } from '../../../services/http/requestFailure';
import { MISSIONS_ACTIONS, MISSIONS_EVENT_TYPES } from '../../../shared/MissionsConstants';
import type { Mission } from '../../../shared/missionTypes';
import { oneAtATime } from '../../../state/oneAtATime';
import { store } from '../../../state/store';
import { postMissions } from '../missionsApi';
import { refreshMissions } from '../refreshMissions';
import { sendMissionsEvent } from '../sendMissionsEvent';

type Action = typeof MISSIONS_ACTIONS.START_MISSION | typeof MISSIONS_ACTIONS.CLAIM_MISSION_REWARD;

const CONFLICT = 409;

/** Starts or claims a mission, one request at a time for each. Resolves to whether it succeeded. */
export const sendMissionAction = oneAtATime(
  async (mission: Mission, action: Action) => {
    const isClaim = action === MISSIONS_ACTIONS.CLAIM_MISSION_REWARD;
    const { playerId } = store.getState().playerInfo;
    const request = postMissions.initiate({ playerId, action, missionId: mission.missionId }, { track: false });
    try {
      await callServer(UNREPORTED, () => store.dispatch(request).unwrap());
      if (isClaim) sendMissionsEvent(MISSIONS_EVENT_TYPES.MISSIONS_CARD_REWARD_CLAIM);
      return true;
    } catch (failure) {
      // `missionsApi` has reported the failed request; a failed claim is also reported under its own code.
      if (isClaim) reportFailure(FrontendErrorCodes.MISSION_CARD_REWARD_COLLECT_ERROR, failure, { body: mission });
      // The card may be out of date: a claim whose reply was lost has been paid.
      if (isClaim || (failure as RequestFailure).status === CONFLICT) refreshMissions();
      return false;
    }
  },
  { key: ({ missionId }) => missionId },
);
