/*
 * Reports a player's missions and carries out the actions on them. The action and the mission's id
 * come from the query string, and each successful answer includes the full state, so the app can
 * replace what it has.
 */
import { Endpoints } from '#/shared/endpoints';
import { MISSIONS_ACTIONS, MISSIONS_GAMEPLAY_STATUS } from '#/shared/MissionsConstants';
import type { MissionsFeatureState } from '#/shared/missionTypes';
import { secondsOf } from '../counting';
import type { Router } from '../router';
import { claimReward, missionsOf, startMission } from '../missions/missionRules';
import { ownOnly } from '../ownOnly';
import type { Player } from '../player';
import { Refusal } from '../refusal';

const { TUTORIAL, RUNNING } = MISSIONS_GAMEPLAY_STATUS;
const PATH = `${Endpoints.MISSIONS_PLAYER}/:id`;

const stateOf = (player: Player, now: number): MissionsFeatureState => {
  const missions = missionsOf(player, now);
  // The period starts with the first mission and lasts until the latest end: ends of 100, 300 and
  // 200 give 300. Without missions both times are null, since Math.max of nothing would be
  // -Infinity.
  const ends = missions.map(({ endTimestamp }) => endTimestamp);
  return {
    missionsFeature: {
      missionsFeatureId: 1,
      missionsGameplayStatus: player.missionsStatus,
      isTutorialComplete: player.missionsStatus !== TUTORIAL,
      startTimestamp: missions[0]?.startTimestamp ?? null,
      endTimestamp: ends.length > 0 ? Math.max(...ends) : null,
      assetsPackageId: 'missions',
    },
    missions,
  };
};

/** The player's missions: their list, a start, a claim, and the end of their tutorial. */
export const missionRoutes = ({ service, backend }: Router) => {
  service.get(PATH, (call) => {
    // The path names a player, but the state comes from the signed-in one, so this check has to
    // come first.
    ownOnly(call);
    return { missionsFeatureState: stateOf(call.player, secondsOf(backend)) };
  });

  service.post(PATH, (call) => {
    ownOnly(call);
    const { player, query } = call;
    const now = secondsOf(backend);
    // This is a function so that the state is read after the action has changed the player.
    const reply = (more?: object) => ({ missionsFeatureState: stateOf(player, now), ...more });
    switch (query.action ?? '') {
      case MISSIONS_ACTIONS.START_MISSION:
        startMission(player, now, Number(query.missionId));
        return reply();
      case MISSIONS_ACTIONS.CLAIM_MISSION_REWARD:
        // The claim runs first, so commands that it queues are included. The splice also empties
        // the queue, and they are not sent twice.
        return reply({ reward: claimReward(player, now, Number(query.missionId)), actions: player.commands.splice(0) });
      case MISSIONS_ACTIONS.FINISH_TUTORIAL:
        // Only a running tutorial is ended, so a repeated request cannot set a later status back.
        if (player.missionsStatus === TUTORIAL) player.missionsStatus = RUNNING;
        return reply();
      default:
        throw new Refusal('There is no such action.', 400);
    }
  });
};
