import { safeJson } from './safeJson';

type Failure = {
  name?: unknown;
  message?: unknown;
  stack?: unknown;
  status?: unknown;
  data?: unknown;
  error?: unknown;
};

const isRecord = (value: unknown): value is Failure => typeof value === 'object' && value !== null;

/** Unwraps the `error` of a query API's rejection; any other failure is returned as it is. */
export const failureOf = (thrown: unknown): Failure => {
  if (!isRecord(thrown)) return { message: thrown };
  return isRecord(thrown.error) ? thrown.error : thrown;
};

/**
 * Serialises a failure for reports: its name, message, stack and the server's reply. Never includes the request, which
 * may hold tokens and passwords.
 */
export const describeFailure = (thrown: unknown) => {
  const { name, message, stack, status, data } = failureOf(thrown);
  return safeJson({ name, message, stack, status, data }) ?? '';
};
