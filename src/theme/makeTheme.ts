import { type Theme, baseTheme } from './baseTheme';

/** What an edition changes: any property of any style, named as in the base theme. */
export type ThemeChanges = {
  [Group in keyof Theme]?: {
    [Style in keyof Theme[Group]]?: Theme[Group][Style] extends string ? string : Partial<Theme[Group][Style]>;
  };
};

type Record2 = Record<string, unknown>;

const merge = (base: Record2, changes: Record2, mergeValue: (base: unknown, change: unknown) => unknown): Record2 => ({
  ...base,
  ...Object.fromEntries(Object.entries(changes).map(([key, change]) => [key, mergeValue(base[key], change)])),
});

const mergeStyle = (base: unknown, change: unknown) =>
  typeof change === 'string' ? change : { ...(base as object), ...(change as object) };

/** The base theme with an edition's changes: groups and styles are merged, a property's value is replaced whole. */
export const makeTheme = (changes: ThemeChanges): Theme =>
  merge(baseTheme, changes, (group, change) => merge(group as Record2, change as Record2, mergeStyle)) as Theme;
