import { useEffect, useEffectEvent } from 'react';
import { backKey } from '../../platform/backKey';

type Props = {
  /** True when it has taken the press; else the listeners behind it are asked. */
  handler?: () => unknown;
};

/** Listens to the device's back key for as long as it is drawn. */
export const DeclarativeBackHandler = ({ handler }: Props) => {
  const onBack = useEffectEvent(() => handler?.() === true);
  useEffect(() => backKey.subscribe(() => onBack()), []);
  return null;
};
