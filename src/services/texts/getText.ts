import { store } from '#/state/store';
import { TEXTS } from './builtInTexts';
import type { TextKey } from './textKeys';
import { textsApi, textsArgument } from './textsApi';

type BuiltIn = typeof TEXTS;
type TextOf<Key> = Key extends keyof BuiltIn ? BuiltIn[Key] : string | undefined;

const selectTexts = textsApi.endpoints.getTexts.select(textsArgument);

/** The current text for a key: the back-end's, else the built-in one. */
export const getText = <Key extends TextKey>(key: Key) =>
  (selectTexts(store.getState()).data?.[key] || (TEXTS as Partial<Record<TextKey, unknown>>)[key]) as TextOf<Key>;
