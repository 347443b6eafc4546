/*
 * Records Dive calls with the simulator instead of sending them, and fetches the remote
 * configuration from a flags address under `API_ROOT`. The setters return `dive`, so chained calls
 * work as on phones.
 */
import { recordCall } from '#/platform/simulator/recordCall';
import { BuildConfig } from '#/shared/buildConfig';
import type { Dive } from './types';

const record = (name: string, payload: object) => recordCall('dive', name, payload);
const note = (name: keyof Dive) => (value: unknown) => {
  record(name, { value });
  return dive;
};

export const dive: Dive = {
  Init: async (settings) => record('Init', settings),
  SetPlayerId: note('SetPlayerId'),
  SetServerSessionId: note('SetServerSessionId'),
  SetPlayerLevel: note('SetPlayerLevel'),
  SetPlayerXp: note('SetPlayerXp'),
  SetGameVersion: note('SetGameVersion'),
  Launch: (body) => record('Launch', body),
  RecordEvent: record,
  async GetRemoteConfig(playerId) {
    const address = `${BuildConfig.API_ROOT}/console/api/flags?playerId=${encodeURIComponent(playerId)}`;
    const reply = await fetch(address);
    if (!reply.ok) throw new Error(`The remote configuration answers ${reply.status}.`);
    const flags = Object.entries((await reply.json()) as object);
    // Callers expect JSON strings, so each value is turned back into one: `true` becomes the text
    // `true`, and a string gains quotes.
    return Object.fromEntries(flags.map(([key, value]) => [key, JSON.stringify(value)]));
  },
};
