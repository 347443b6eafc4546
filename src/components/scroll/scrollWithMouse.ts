import type { ScrollView } from 'react-native';

/** Phones have fingers. */
export const scrollWithMouse = (_list: ScrollView | null): void => {};
