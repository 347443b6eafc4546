import type { Mission } from '#/shared/missionTypes';

/** The mission fields of a player's record. */
export const newMissionFields = () => ({
  /** In wire format, with times in seconds. With null the next request deals a day's missions. */
  missions: null as Mission[] | null,
  /** A `MISSIONS_GAMEPLAY_STATUS`. */
  missionsStatus: 'RUNNING',
});
