/** Members of replies that carry a session. */
const SECRETS = ['sessionId', 'session_id', 'restartToken', 'restart_token'];

/** JSON text for analytics: what could open a player's account is left out, at any depth. */
export const safeJson = (value: unknown, furtherSecrets: readonly (string | number)[] = []): string | undefined => {
  const hidden = new Set([...SECRETS, ...furtherSecrets.map(String)]);
  return JSON.stringify(value, (name, member: unknown) => (hidden.has(name) ? undefined : member));
};
