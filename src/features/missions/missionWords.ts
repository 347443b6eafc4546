/** States of the missions as a whole in which players don't see them. */
export const MISSIONS_GAMEPLAY_STATUS = { PENDING: 'PENDING', PAUSED: 'PAUSED', CANCELED: 'CANCELED' } as const;

/** What missions count. */
export const MISSIONS_COUNTER = { COLLECT_BONUS_X_TIMES: 'COLLECT_BONUS_X_TIMES' } as const;

/** Steps of the missions' tutorial. */
export const MissionTutorialStepsKeys = { CHECK_GOAL: 2 } as const;
