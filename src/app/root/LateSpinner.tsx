import { useEffect, useState } from 'react';
import { Loading } from '#/components/notices/Loading';

const AFTER_MS = 1000;

/** A spinner for what is usually over at once. */
export const LateSpinner = () => {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return <Loading loading={isLate} />;
};
