/*
 * Turns the time left into display text plus two flags that callers use for colour and for what
 * follows the end.
 */
import { getText } from '#/services/texts/getText';
import { buildTimeRemaining } from '#/shared/buildTimeRemaining';
import { type CounterType, counterTypes } from '#/shared/countdown';

type Options = { now: number; end: number; counterType?: CounterType; prefix: string; postfix: string };

/** A countdown's text at `now`, and whether it is urgent or over. */
export const countdownText = ({ now, end, counterType, prefix, postfix }: Options) => {
  const { timeString, isTimeInDanger } = buildTimeRemaining(now, end, counterType, getText);
  // An empty string and all zeros both count as over.
  if (timeString && timeString !== '00:00:00') {
    return { text: prefix + timeString + postfix, isTimeInDanger, isOver: false };
  }
  if (counterType !== counterTypes.MISSION_CARD) return { text: '...', isTimeInDanger, isOver: true };
  // Mission cards end on zero hours and minutes, such as "00h 00m", with the prefix but without
  // the postfix.
  const nothingLeft = `00${getText('TIMER_LEFT_HOUR')} 00${getText('TIMER_LEFT_MINUTE')}`;
  return { text: prefix + nothingLeft, isTimeInDanger: true, isOver: true };
};
