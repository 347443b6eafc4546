import type { ScrollView } from 'react-native';

/** No-op on phones. */
export const scrollWithMouse = (_list: ScrollView | null): void => {};
