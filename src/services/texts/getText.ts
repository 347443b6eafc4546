import { store } from '#/state/store';
import { TEXTS, type TextKey } from './builtInTexts';
import { textsApi, textsArgument } from './textsApi';

const selectTexts = textsApi.endpoints.getTexts.select(textsArgument);

/** The text of a name: the back-end's, else the built-in one. */
export const getText = <Key extends TextKey>(key: Key) =>
  (selectTexts(store.getState()).data?.[key] || TEXTS[key]) as (typeof TEXTS)[Key];
