/*
 * Fetches the profile and turns its opt-in text into a boolean, so that callers need no error
 * handling, just a check for undefined.
 */
import { callServer, UNREPORTED } from '#/services/http/callServer';
import { apiGet } from '#/services/http/requestHelper';
import { Endpoints } from '#/shared/endpoints';

type Profile = { playerId?: string; name?: string; casinoId?: string; email?: string };
export type PlayerProfile = Profile & { emailOptIn: boolean };

/** Fetches the player's profile; undefined on failure. The reply also refreshes balances and progression. */
export const getPlayerProfile = async (): Promise<PlayerProfile | undefined> => {
  try {
    const profile = await callServer(UNREPORTED, () =>
      apiGet<Profile & { emailOptIn?: string }>({ endpoint: Endpoints.GET_PLAYER_PROFILE }, true),
    );
    // Just the exact text 'yes' counts as consent; a missing field gives false.
    return { ...profile, emailOptIn: profile.emailOptIn === 'yes' };
  } catch {
    return undefined;
  }
};
