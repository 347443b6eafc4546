import type { MeasureInWindowOnSuccessCallback as Tell } from 'react-native';

/** Measures a view in the app's own points. Use it instead of `measureInWindow`: a browser may show the app scaled. */
export type MeasureInApp = (view: { measureInWindow: (tell: Tell) => void } | null | undefined, tell: Tell) => void;
