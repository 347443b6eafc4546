/** Turns on the collection of start-up and request times. A failure is nobody's concern. */
export type CollectPerformance = () => void;
