// On phones `StyleSheet.create` costs nothing, so there is nothing to put off.
export {};
