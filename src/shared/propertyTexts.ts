import type { propertyTextsOf } from './assets/common/propertyTextsOf';

/** The texts built into every edition. */
export type BuiltInPropertyTexts = ReturnType<typeof propertyTextsOf>;

type AllTexts = BuiltInPropertyTexts & { WELCOME_EMAIL: string };
export type CopyType = keyof AllTexts;

/** A casino's texts. A file from the back-end may hold any of them. */
export type PropertyTexts = Partial<AllTexts>;
