import { secrets } from '#/platform/secrets';
import type { RootState } from '#/state/slices';

/** Each persisted entry is a JSON string of its own. */
export const parseEntry = <Entry>(text: string | null | undefined) => JSON.parse(text ?? '{}') as Partial<Entry>;

/** Reads the session as it is stored now. Another browser tab may have changed it since this one started. */
export const readStoredSession = async () => {
  const { token, restart } = parseEntry<Record<'token' | 'restart', string>>(await secrets.get('persist:root'));
  return { token: parseEntry<RootState['token']>(token), restart: parseEntry<RootState['restart']>(restart) };
};
