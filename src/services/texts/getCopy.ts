import builtIn from '@edition/propertyTexts';
import type { CopyType, PropertyTexts } from '#/shared/propertyTexts';

/**
 * Returns a casino-specific text, or "" if there is none. A given file replaces the built-in texts entirely: its
 * missing keys do not fall back to them.
 */
export const getCopy = <Key extends CopyType>(key: Key, file: PropertyTexts | null = null) =>
  (file ?? (builtIn as PropertyTexts))[key] || '';
