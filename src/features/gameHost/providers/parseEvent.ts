/** A message of a game's page, as web views report it. */
export type WebViewMessage = { nativeEvent: { data: unknown } };

type JsonMessage = { from: 'JsonParser'; payload: object };
export type KeyValueMessage = {
  from: 'KeyValuePairParser';
  name: string;
  value: number | string;
};
export type GameMessage = JsonMessage | KeyValueMessage;

type Parser = (text: string) => GameMessage | false;

export const jsonParser: Parser = (text) => {
  try {
    const payload = JSON.parse(text) as unknown;
    return typeof payload === 'object' && payload !== null && { payload, from: 'JsonParser' };
  } catch {
    return false;
  }
};

const WHOLE_NUMBER = /^[-+]?(\d+|Infinity)$/;

/** Parses "BALANCE:1500". Splits at the line's last colon, because the name may contain colons. */
export const KeyValuePairParser: Parser = (text) => {
  const line = text.split(/\r?\n/).find((one) => one.includes(':'));
  if (line === undefined) return false;
  const colon = line.lastIndexOf(':');
  const value = line.slice(colon + 1);
  return {
    name: line.slice(0, colon),
    value: WHOLE_NUMBER.test(value) ? Number(value) : value,
    from: 'KeyValuePairParser',
  };
};

/** Returns the result of the first parser that accepts the message, or false. */
export const parseEvent = ({ nativeEvent: { data } }: WebViewMessage, parsers: readonly Parser[]) => {
  if (typeof data !== 'string') return false;
  for (const parse of parsers) {
    const message = parse(data);
    if (message) return message;
  }
  return false;
};
