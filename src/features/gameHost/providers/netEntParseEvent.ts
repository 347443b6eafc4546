import { type GameMessage, jsonParser, KeyValuePairParser, parseEvent, type WebViewMessage } from './parseEvent';

/** ["eventName", "gameReady", ...] as {"eventName":"gameReady", ...}. */
const recordOf = (list: readonly unknown[]) =>
  Object.fromEntries(list.flatMap((key, at) => (at % 2 === 0 && key ? [[key, list[at + 1]]] : [])));

/** This provider's page also says other things than messages, such as plain words about an error: they are dropped. */
export const netEntParseEvent = ({ nativeEvent: { data } }: WebViewMessage): GameMessage | false => {
  const text = Array.isArray(data) ? JSON.stringify(recordOf(data)) : data;
  if (typeof text !== 'string' || !text.startsWith('{')) return false;
  return parseEvent({ nativeEvent: { data: text } }, [jsonParser, KeyValuePairParser]);
};
