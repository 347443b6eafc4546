import type { ReactNode } from 'react';
import { ErrorBoundary } from 'react-error-boundary';
import { errorNotice } from '#/components/notices/errorNotice';
import { useNotification } from '#/components/notices/useNotification';
import { reportFailure } from '#/services/analytics/reportFailure';

type Props = { /** Closes or leaves what has failed. */ onFailure: () => void; children: ReactNode };

/** Error boundary for a screen or popup: reports the error and shows the error notice. The rest of the app goes on. */
export const Guarded = ({ onFailure, children }: Props) => {
  const { addNotification } = useNotification();
  const onError = (error: unknown) => {
    reportFailure(undefined, error);
    addNotification(errorNotice());
    onFailure();
  };
  return (
    <ErrorBoundary fallback={null} onError={onError}>
      {children}
    </ErrorBoundary>
  );
};
