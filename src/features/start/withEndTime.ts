/** Converts a bonus's `timeLeft` from seconds remaining, as the server sends it, to an end time in milliseconds. */
export const withEndTime = <Bonus extends { timeLeft: number }>(bonus: Bonus): Bonus => ({
  ...bonus,
  timeLeft: Date.now() + bonus.timeLeft * 1000,
});
