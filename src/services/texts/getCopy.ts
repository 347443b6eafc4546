import builtIn from '@edition/propertyTexts';
import type { CopyType, PropertyTexts } from '../../shared/propertyTexts';

/**
 * A text of the operator's casino; the empty text where there is none. A given file counts alone: what it lacks is not
 * filled from the texts that the app brought along.
 */
export const getCopy = <Key extends CopyType>(key: Key, file: PropertyTexts | null = null) =>
  (file ?? (builtIn as PropertyTexts))[key] || '';
