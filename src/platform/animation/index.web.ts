/** A browser has one thread. */
export const onAnimationThread = { useNativeDriver: false } as const;
