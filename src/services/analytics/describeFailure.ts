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

/** What a query API's rejection holds, or the failure itself. */
export const failureOf = (thrown: unknown): Failure => {
  if (!isRecord(thrown)) return { message: thrown };
  return isRecord(thrown.error) ? thrown.error : thrown;
};

/**
 * A failure as every report tells it: what it is, where it happened, and what the server answered. Never the request,
 * which may hold tokens and passwords.
 */
export const describeFailure = (thrown: unknown) => {
  const { name, message, stack, status, data } = failureOf(thrown);
  return safeJson({ name, message, stack, status, data }) ?? '';
};
