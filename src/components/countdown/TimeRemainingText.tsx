import { useEffect, useEffectEvent } from 'react';
import type { StyleProp } from 'react-native';
import { type CounterType, counterTypes } from '#/shared/countdown';
import { hideTimerOnFinish } from '#/state/interface';
import { useAppDispatch } from '#/state/store';
import type { TextLook } from '#/theme/themeStyles';
import { countdownText } from './countdownText';
import { MissionWatch } from './MissionWatch';
import { timerGenerateRender } from './timerGenerateRender';
import { TimerText } from './TimerText';
import { useNow } from './useNow';

type Props = {
  /** End time in epoch milliseconds. Without it the countdown has ended. */
  until?: number | Date;
  counterType?: CounterType;
  prefix?: string;
  postfix?: string;
  style?: StyleProp<TextLook>;
  /** Outline colour of countdowns on cards. */
  strokeColor?: string;
  inNavBar?: boolean;
  /** Shows nothing once the time is up. */
  hideOnFinish?: boolean;
  /** Tick interval in milliseconds. */
  interval?: number;
  /** Called once when a `SNEAK_PEEK` countdown has ended. */
  endTimerCallback?: () => void;
};

/** The text of a countdown. All countdowns use it. */
export const TimeRemainingText = ({
  until = 0,
  counterType,
  prefix = '',
  postfix = '',
  style,
  strokeColor,
  inNavBar = false,
  hideOnFinish = false,
  interval = 1000,
  endTimerCallback,
}: Props) => {
  const dispatch = useAppDispatch();
  const now = useNow(interval);
  const end = Number(until);
  const { text, isTimeInDanger, isOver } = countdownText({ now, end, counterType, prefix, postfix });

  const onEnd = useEffectEvent(() => {
    if (!hideOnFinish) dispatch(hideTimerOnFinish(true));
    if (counterType === counterTypes.SNEAK_PEEK) endTimerCallback?.();
  });
  // `onEnd` runs once per end time, and again if `until` changes and that time passes too.
  const ended = isOver ? end : undefined;
  useEffect(() => {
    if (ended !== undefined) onEnd();
  }, [ended]);

  if (isOver && hideOnFinish) return null;
  return (
    <>
      {inNavBar && counterType === counterTypes.MISSION_CARD && (
        <MissionWatch timeLeft={end - now} isTimeInDanger={isTimeInDanger} />
      )}
      <TimerText
        look={timerGenerateRender(inNavBar, isTimeInDanger, counterType)}
        style={style}
        strokeColor={strokeColor}
        isTimeInDanger={isTimeInDanger}
      >
        {text}
      </TimerText>
    </>
  );
};
