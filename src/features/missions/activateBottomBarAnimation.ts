type Mission = { missionStatus: string };

/** Whether something waits for the player in the missions: a reward, or one to start. */
export const activateBottomBarAnimation = (missions: readonly Mission[]) =>
  missions.some(({ missionStatus }) => missionStatus === 'REWARD') ||
  (missions.length > 1 && missions.slice(1).every(({ missionStatus }) => missionStatus !== 'RUNNING'));
