import { getText } from '#/services/texts/getText';
import { ServerResponseKeys } from './responseKeys';

type Members = Readonly<Record<string | number, unknown>>;

const membersOf = (value: unknown): Members => (typeof value === 'object' && value !== null ? (value as Members) : {});
const firstText = (...texts: unknown[]) =>
  texts.find((text): text is string => typeof text === 'string' && text.trim() !== '');

/**
 * Extracts the server's message and error code from a query API's rejection. Only the reply is read: the HTTP client's
 * own messages are for developers.
 */
export const readRefusal = (failure: unknown, otherwise: string = getText('DEFAULT_ERROR_MESSAGE')) => {
  const reply = membersOf(membersOf(failure).data);
  const data = membersOf(reply.data);
  const result = membersOf(reply[ServerResponseKeys.CALL_RESPONSE]);
  return {
    message: firstText(data.message, reply.message, reply.error, result.message, result.error) ?? otherwise,
    code: firstText(data.error_code, reply.error_code, result.error_code),
  };
};
