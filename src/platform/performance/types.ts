/** Turns on the collection of start-up and request times. Failures are ignored. */
export type CollectPerformance = () => void;
