/*
 * Lays this edition's texts over the built-in ones and checks that the other club's name is gone.
 */
import { TEXTS } from '#/services/texts/builtInTexts';
import { editionTexts } from './editionTexts';

test("a player reads the name of their own operator's club", () => {
  const texts = { ...TEXTS, ...editionTexts() };
  expect(texts.UNABLE_TO_LINK_CARD).toBe('Unable To Link The Vennagh Club Account');
  expect(JSON.stringify(texts)).not.toContain('Dravik');
});
