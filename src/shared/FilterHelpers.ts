import { MISSIONS_STATES, MISSIONS_TYPES } from './MissionsConstants';

export const FILTER_TYPES = {
  DEFAULT: 'DEFAULT_FILTER',
  MISSIONS: 'MISSIONS_FILTER ',
  REWARD_CENTER_FILTER: 'REWARD_CENTER_FILTER',
} as const;
export type FilterType = (typeof FILTER_TYPES)[keyof typeof FILTER_TYPES];

/** The fields that the filters read. An item needs only those of its own filter. */
export type Filterable = { missionType?: string; missionStatus?: string; categoryType?: unknown };

const { EXPLORER, GRAND, MASTER, EXPERT, FLASH, BATTLES } = MISSIONS_TYPES;
const { COMPLETED, FINISHED } = MISSIONS_STATES;

const isOnMissionsTab = ({ missionType: type, missionStatus: state }: Filterable, tab: unknown) => {
  switch (tab) {
    case EXPLORER:
      return (type === EXPLORER || type === GRAND || type === MASTER) && state !== COMPLETED && state !== FINISHED;
    case EXPERT:
      return type === EXPERT || type === FLASH;
    case BATTLES:
      return type === BATTLES;
    default:
      return true;
  }
};

/** The predicate of each filter type: whether to keep an item for a filter value. */
export const handleFilterData: Record<FilterType, (item: Filterable, value: unknown) => boolean> = {
  [FILTER_TYPES.DEFAULT]: () => true,
  [FILTER_TYPES.MISSIONS]: isOnMissionsTab,
  [FILTER_TYPES.REWARD_CENTER_FILTER]: ({ categoryType }, category) => categoryType === category,
};
