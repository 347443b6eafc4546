/**
 * Holds the names of the headers put on requests and the status codes by which failures are told
 * apart.
 */
export const HEADER = {
  TOKEN: 'Authentication',
  SESSION_ID: 'X-NWQ-sessionId',
  REQUEST_ID: 'X-NWQ-requestId',
  LANGUAGE: 'Accept-Language',
} as const;

export const HTTP_STATUS = {
  OK: 200,
  BAD_REQUEST: 400,
  UNAUTHORIZED: 401,
  FORBIDDEN: 403,
  NOT_FOUND: 404,
  INTERNAL_SERVER_ERROR: 500,
  GATEWAY_TIMEOUT: 504,
} as const;
