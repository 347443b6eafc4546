/** Browsers have no native driver. */
export const onAnimationThread = { useNativeDriver: false } as const;
