/** The operator's settings for the daily wheel and the videos. */
export const bonusSettings = () => ({
  /** The index of the winning slot; -1 picks one at random. */
  dailyWheel: { prizeIndex: -1 },
  /** An empty `url` is this server's own video. */
  videos: { coins: 2500, perDay: 5, url: '' },
});

/** The bonus fields of a player's record. */
export const playerBonuses = () => ({
  /** The last claim of the wheel, and the days in a row until then. */
  wheel: { claimedAt: 0, streak: 0 },
  /** The slot that was drawn, and its day (days since 1970). */
  wheelPrize: { day: 0, index: 0 },
  hasWelcomeBonus: false,
  /** Paid viewings since the last reset, the next reset, and the viewing that was started last. */
  videos: { watched: 0, resetAt: 0, viewing: { id: '', coins: 0, isPaid: false } },
});
