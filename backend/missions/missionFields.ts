import type { Mission } from '../../src/shared/missionTypes';

/** The missions' share of a player's record. */
export const newMissionFields = () => ({
  /** As they travel, with times in seconds. With null the next request deals a day's missions. */
  missions: null as Mission[] | null,
  /** A `MISSIONS_GAMEPLAY_STATUS`. */
  missionsStatus: 'RUNNING',
});
