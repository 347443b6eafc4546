/** A random installation id. It is not a secret and authenticates nothing. */
export const newDeviceUid = () =>
  Array.from({ length: 32 }, () => Math.floor(Math.random() * 16).toString(16)).join('');
