let moment = 0;
/** The moment for which the list in the store is known to be true. */
let storedAt = 0;

/** Keeps an old list of missions from replacing a newer one, whichever reply lands last. */
export const listOrder = {
  /** Call it when a list is asked for. The function it gives says whether the reply may still be stored. */
  asked() {
    const askedAt = (moment += 1);
    return () => {
      storedAt = Math.max(storedAt, askedAt);
      return storedAt === askedAt;
    };
  },
  /** A start or claim has been answered: every list asked for until now is out of date. */
  changed() {
    storedAt = moment += 1;
  },
};
