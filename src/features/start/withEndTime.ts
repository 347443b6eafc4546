/** The server counts a bonus's `timeLeft` in seconds from its reply; here it is the moment at which they end. */
export const withEndTime = <Bonus extends { timeLeft: number }>(bonus: Bonus): Bonus => ({
  ...bonus,
  timeLeft: Date.now() + bonus.timeLeft * 1000,
});
