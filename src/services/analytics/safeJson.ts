/** Reply fields that hold session tokens. */
const SECRETS = ['sessionId', 'session_id', 'restartToken', 'restart_token'];

/** JSON for analytics, with session tokens removed at any depth. */
export const safeJson = (value: unknown, furtherSecrets: readonly (string | number)[] = []): string | undefined => {
  const hidden = new Set([...SECRETS, ...furtherSecrets.map(String)]);
  return JSON.stringify(value, (name, member: unknown) => (hidden.has(name) ? undefined : member));
};
