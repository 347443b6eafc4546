import { named } from './named';

/** Status of the missions as a whole, for one player. */
export const MISSIONS_GAMEPLAY_STATUS = named(['PENDING', 'TUTORIAL', 'RUNNING', 'FINISHED', 'PAUSED', 'CANCELED']);

export const MISSIONS_TYPES = named(['GRAND', 'MASTER', 'EXPLORER', 'EXPERT', 'FLASH', 'BATTLES']);

/** State of one mission. In `REWARD` the goal is reached and the reward not yet claimed. */
export const MISSIONS_STATES = named(['LOCKED', 'READY', 'RUNNING', 'REWARD', 'COMPLETED', 'FINISHED']);

/** What a mission counts. */
export const MISSIONS_COUNTER = named([
  'SPIN_X_TIMES',
  'SPIN_X_TIMES_Y_GAMES',
  'WIN_X_TIMES',
  'WIN_X_TIMES_Y_GAMES',
  'WIN_X_AMOUNT',
  'WIN_X_AMOUNT_Y_GAMES',
  'WAGE_X_AMOUNT',
  'COLLECT_BONUS_X_TIMES',
  'COMPLETE_MISSION_X_TIMES',
]);
export type MissionCounterType = keyof typeof MISSIONS_COUNTER;

const REWARDS = named(['COINS', 'LOYALTY_POINTS', 'MYSTERY_GIFT', 'TIMED_BONUS_MULTIPLIER', 'XP_MULTIPLIER']);

/** Kind of a whole reward. */
export const MISSIONS_REWARD_BUNDLE_TYPE = { ...REWARDS, COINS_AND_XP_POINTS: 'COINS_+_XP_POINTS' } as const;
export type RewardBundleType = (typeof MISSIONS_REWARD_BUNDLE_TYPE)[keyof typeof MISSIONS_REWARD_BUNDLE_TYPE];

/** Kind of one item of a reward. */
export const MISSIONS_REWARD_TYPE = { ...REWARDS, XP_POINTS: 'XP_POINTS' } as const;

export const MISSIONS_ACTIONS = named(['FINISH_TUTORIAL', 'START_MISSION', 'CLAIM_MISSION_REWARD']);

/** Steps of the missions tutorial. */
export const MissionTutorialStepsKeys = {
  CHECK_OUT: 0,
  EXPLORE: 1,
  CHECK_GOAL: 2,
  OPEN_GRADUALLY: 3,
  CHECK_REWARD: 4,
  COMPLETE_REQUESTED: 5,
  COLLECT_GRAND: 6,
  START_MISSION: 7,
  SEE_PROGRESS: 8,
  COMPLETED: 9,
} as const;

/** The analytics events of `sendMissionsEvent`. */
export const MISSIONS_EVENT_TYPES = named([
  'ENTER_MISSIONS_SCREEN',
  'DISPLAY_MISSIONS_ICON',
  'MISSIONS_CARD_REWARD_CLAIM',
  'MISSIONS_OPEN_INFO_SCREEN',
  'START_MISSIONS_TUTORIAL',
  'DISPLAY_MISSIONS_TUTORIAL_STEP',
  'MISSIONS_TUTORIAL_NEXT_STEP',
  'MISSIONS_TUTORIAL_SKIP',
  'MISSIONS_TUTORIAL_COMPLETE',
]);
