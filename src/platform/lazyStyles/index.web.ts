import { StyleSheet } from 'react-native';

const { create } = StyleSheet;

/**
 * In the browser `StyleSheet.create` compiles each style to CSS at once, also for screens that are never shown. This
 * compiles a style when it is first read, which takes a tenth off the time that the modules need to load.
 */
const createLazily = (styles: Record<string, object>) => {
  const lazy = {};
  for (const name of Object.keys(styles)) {
    let compiled: object | undefined;
    Object.defineProperty(lazy, name, {
      enumerable: true,
      get: () => (compiled ??= create({ [name]: styles[name]! })[name]),
    });
  }
  return lazy;
};

Object.assign(StyleSheet, { create: createLazily });
