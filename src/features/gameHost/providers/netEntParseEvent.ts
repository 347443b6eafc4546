import { type GameMessage, jsonParser, KeyValuePairParser, parseEvent, type WebViewMessage } from './parseEvent';

/** Converts ["eventName", "gameReady", ...] to {"eventName":"gameReady", ...}. */
const recordOf = (list: readonly unknown[]) =>
  Object.fromEntries(list.flatMap((key, at) => (at % 2 === 0 && key ? [[key, list[at + 1]]] : [])));

/** Parses this provider's messages. Its page also posts other data, such as plain error text, which is dropped. */
export const netEntParseEvent = ({ nativeEvent: { data } }: WebViewMessage): GameMessage | false => {
  const text = Array.isArray(data) ? JSON.stringify(recordOf(data)) : data;
  if (typeof text !== 'string' || !text.startsWith('{')) return false;
  return parseEvent({ nativeEvent: { data: text } }, [jsonParser, KeyValuePairParser]);
};
