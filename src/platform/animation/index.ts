/** `Animated` config: phones animate on the native thread, so that busy JavaScript causes no stutter. */
export const onAnimationThread = { useNativeDriver: true } as const;
