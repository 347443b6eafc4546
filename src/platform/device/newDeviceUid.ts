/** Tells installations apart; it is no secret and proves nothing. */
export const newDeviceUid = () =>
  Array.from({ length: 32 }, () => Math.floor(Math.random() * 16).toString(16)).join('');
