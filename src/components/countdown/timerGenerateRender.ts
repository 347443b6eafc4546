import { type CounterType, counterTypes } from '#/shared/countdown';

const { MISSION_CARD, MISSION_GRAND_CARD, EVENTS } = counterTypes;

/** The look of a countdown, from where it is shown and how urgent it is. */
export const timerGenerateRender = (inNavBar: boolean, isTimeInDanger: boolean, counterType?: CounterType) => {
  if (inNavBar) return 'DEFAULT';
  if (counterType === MISSION_CARD || counterType === MISSION_GRAND_CARD) {
    return isTimeInDanger ? 'MISSION_CARD_TIMER_DANGER' : 'MISSION_CARD_TIMER';
  }
  return counterType === EVENTS && !isTimeInDanger ? 'EVENTS_CARD_TIMER' : 'DEFAULT';
};
