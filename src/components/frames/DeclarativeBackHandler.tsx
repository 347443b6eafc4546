import { useEffectEvent, useLayoutEffect } from 'react';
import { backKey } from '#/platform/backKey';

type Props = {
  /** Returns true to consume the press; otherwise older listeners get it. */
  handler?: () => unknown;
};

/** Listens to the device's back key while it is mounted. */
export const DeclarativeBackHandler = ({ handler }: Props) => {
  const onBack = useEffectEvent(() => handler?.() === true);
  // A layout effect: a press right after the popup appears must not reach the screen behind it.
  useLayoutEffect(() => backKey.subscribe(() => onBack()), []);
  return null;
};
