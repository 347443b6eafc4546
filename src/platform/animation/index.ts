/** For `Animated`: phones move things on a thread of their own, so that a busy app doesn't stutter. */
export const onAnimationThread = { useNativeDriver: true } as const;
