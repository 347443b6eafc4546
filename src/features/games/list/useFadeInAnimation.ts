import { useGlide } from '#/components/animation/useGlide';

const FADE_MS = 800;

/** An opacity that fades in on mount. */
export const useFadeInAnimation = () => ({ fadeAnim: useGlide(1, FADE_MS, 0) });
