/** `@edition/...` is the chosen edition's file, else the common one. */
declare module '@edition/images/*' {
  const source: number;
  export default source;
}
declare module '@edition/sounds/*' {
  const source: number;
  export default source;
}
declare module '@edition/fonts' {
  /** Font files by the family name under which screens ask for them. */
  export const fonts: Record<string, number>;
}
declare module '@edition/propertyTexts' {
  const texts: import('./propertyTexts').BuiltInPropertyTexts;
  export default texts;
}
declare module '@edition/buildConfig' {
  const buildConfig: Record<string, string>;
  export default buildConfig;
}
declare module '@edition/preloadList' {
  /** Pictures to fetch before the lobby opens. */
  const pictures: number[];
  export default pictures;
}
declare module '*.ttf' {
  const source: number;
  export default source;
}
