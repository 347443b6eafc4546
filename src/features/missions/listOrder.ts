let moment = 0;
/** Sequence number of the list that is in the store. */
let storedAt = 0;

/** Keeps an old list of missions from replacing a newer one, whichever reply lands last. */
export const listOrder = {
  /** Call it when a list is requested. Returns a function that says whether the reply may still be stored. */
  asked() {
    const askedAt = (moment += 1);
    return () => {
      storedAt = Math.max(storedAt, askedAt);
      return storedAt === askedAt;
    };
  },
  /** A start or claim has been answered: every list requested until now is stale. */
  changed() {
    storedAt = moment += 1;
  },
};
