import type { RootState } from './slices';

type Source = { getState: () => RootState; subscribe: (listener: () => void) => unknown };

/** One player's time in the app, or the time between two players. A session restart does not end it. */
type Visit = { values: Map<unknown, unknown>; cleanUps: (() => void)[] };

const newVisit = (): Visit => ({ values: new Map(), cleanUps: [] });

let visit = newVisit();

const endVisit = () => {
  const { cleanUps } = visit;
  visit = newVisit();
  for (const cleanUp of cleanUps) cleanUp();
};

const whoPlays = ({ token, playerInfo }: RootState) => ({
  isSignedIn: token.token !== '',
  playerId: playerInfo.playerId,
});

/** Ends the visit at each sign-in and sign-out, and when the session becomes another player's. */
export const followPlayers = (source: Source) => {
  endVisit();
  let last = whoPlays(source.getState());
  source.subscribe(() => {
    const [before, now] = [last, whoPlays(source.getState())];
    last = now;
    const isAnother = before.playerId && now.playerId && before.playerId !== now.playerId;
    if (before.isSignedIn !== now.isSignedIn || isAnother) endVisit();
  });
};

/**
 * Declares module state that belongs to one player, such as a cache, a draft or a timer. The getter returns the current
 * player's value, created on first use. Read it before an `await`, so that a late write goes to the previous player's
 * value.
 */
export const perPlayer = <Value>(create: () => Value, cleanUp?: (value: Value) => void) => {
  const get = (): Value => {
    if (!visit.values.has(get)) {
      const value = create();
      visit.values.set(get, value);
      if (cleanUp) visit.cleanUps.push(() => cleanUp(value));
    }
    return visit.values.get(get) as Value;
  };
  return get;
};

/** Call it before an `await`. The returned function says whether the same player is still signed in. */
export const watchPlayer = () => {
  const watched = visit;
  return () => watched === visit;
};
