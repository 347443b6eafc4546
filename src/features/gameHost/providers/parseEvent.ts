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

/** Reads "BALANCE:1500". The last colon of the line counts: what stands before it may have some of its own. */
export const KeyValuePairParser: Parser = (text) => {
  const line = text.split('\n').find((one) => one.includes(':'));
  if (line === undefined) return false;
  const colon = line.lastIndexOf(':');
  const value = line.slice(colon + 1);
  return {
    name: line.slice(0, colon),
    value: WHOLE_NUMBER.test(value) ? Number(value) : value,
    from: 'KeyValuePairParser',
  };
};

/** What the first parser that understands the message makes of it. */
export const parseEvent = ({ nativeEvent: { data } }: WebViewMessage, parsers: readonly Parser[]) => {
  if (typeof data !== 'string') return false;
  for (const parse of parsers) {
    const message = parse(data);
    if (message) return message;
  }
  return false;
};
