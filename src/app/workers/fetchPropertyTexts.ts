/*
 * Fetches a JSON file of texts and lets it through only if it is an object with content.
 */
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { reportFailure } from '#/services/analytics/reportFailure';
import { fetchReply } from '#/services/http/fetchReply';
import { isEmpty } from '#/shared/objects';
import type { PropertyTexts } from '#/shared/propertyTexts';

const TIME_LIMIT_MS = 60_000;

/** Fetches the casino's texts from the image CDN. A failure or malformed file is reported and returns undefined. */
export const fetchPropertyTexts = async (address: string): Promise<PropertyTexts | undefined> => {
  try {
    const { status, text } = await fetchReply(address, { method: 'GET', headers: {}, timeout: TIME_LIMIT_MS });
    // Thrown only to reach the `catch` below, so a 404 is reported like a broken connection.
    if (status < 200 || status > 299) throw new Error(`The texts answer ${status}.`);
    const texts = JSON.parse(text) as unknown;
    // `null`, lists and plain values are valid JSON too, so parsing alone does not rule them out.
    if (typeof texts !== 'object' || texts === null || Array.isArray(texts)) throw new Error('The texts are none.');
    // An empty object gives undefined as well, but is not reported.
    return isEmpty(texts) ? undefined : (texts as PropertyTexts);
  } catch (error) {
    reportFailure(FrontendErrorCodes.GET_TEXTS_FAIL, error);
    return undefined;
  }
};
