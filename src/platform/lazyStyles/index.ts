// oxlint-disable-next-line unicorn/require-module-specifiers -- on phones `StyleSheet.create` costs nothing to put off
export {};
