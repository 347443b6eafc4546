import { PlayerAccountService } from '#/features/accounts/public';
import { AppInterface } from '#/features/start/public';
import { callServer, UNREPORTED } from '#/services/http/callServer';
import { toRequestFailure } from '#/services/http/requestFailure';
import { perPlayer } from '#/state/perPlayer';
import type { SettingName } from '#/state/playerInfo';

const REQUESTS = {
  soundEffects: PlayerAccountService.toggleSound,
  music: PlayerAccountService.toggleMusic,
} satisfies Record<SettingName, unknown>;

/** Settings whose toggle request got no reply, so their value on the server is unknown. */
const unconfirmed = perPlayer(() => new Set<SettingName>());

const serverHas = async (name: SettingName, isOn: boolean) => {
  // Ignored: the setting stays unconfirmed, and the next press reads it again.
  const settings = await AppInterface.getSettings().catch(() => undefined);
  if (settings) unconfirmed().delete(name);
  return settings?.[name] === isOn;
};

/**
 * Resolves to whether the setting is now `isOn` on the server. The request flips the value instead of setting it, so
 * after a lost reply the value is read back: sending the request again could undo the change.
 */
export const toggleOnServer = async (name: SettingName, isOn: boolean) => {
  if (unconfirmed().has(name) && (await serverHas(name, isOn))) return true;
  try {
    await callServer(UNREPORTED, REQUESTS[name]);
    return true;
  } catch (failure) {
    const gotReply = toRequestFailure(failure).status !== undefined;
    if (gotReply) return false;
    unconfirmed().add(name);
    return serverHas(name, isOn);
  }
};
