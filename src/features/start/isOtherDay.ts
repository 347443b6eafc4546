import { isSameDay } from 'date-fns/isSameDay';

const utcDay = (time: number) => Math.floor(time / 86_400_000);

/** Returns whether two points in time, in milliseconds, lie on different days: local ones, or the server's, in UTC. */
export const isOtherDay = (one: number, other: number) => !isSameDay(one, other) || utcDay(one) !== utcDay(other);
