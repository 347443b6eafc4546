/*
 * Sends analytics events to Dive as JSON and fetches a player's remote configuration. The setters
 * gather facts about the player in one shared object, and each event carries those known when it
 * is recorded. `Init` has to come before the events, since it brings their address.
 */
import { BuildConfig, withScheme } from '#/shared/buildConfig';
import { sendInOrder } from './sendInOrder';
import type { Dive, DiveBody, DiveSettings } from './types';

const player: DiveBody = {};
let settings: DiveSettings | undefined;

const headers = () => ({ 'content-type': 'application/json', 'x-app-token': BuildConfig.DSDK_APP_TOKEN ?? '' });

const send = (name: string, body: DiveBody) => {
  // Without settings or an address the event is dropped, not queued.
  if (!settings?.AnalyticsURL) return;
  // `at` is the time of recording; an event that waits for a connection may arrive much later.
  const event = { name, body, player, at: Date.now(), domain: settings.Domain, environment: settings.Environment };
  void sendInOrder({
    address: withScheme(settings.AnalyticsURL),
    headers: headers(),
    body: JSON.stringify(event),
  });
};
/**
 * Makes a setter for one field: a later value replaces the earlier one, and returning `dive` lets
 * calls be chained.
 */
const note = (field: string) => (value: unknown) => {
  player[field] = value;
  return dive;
};

/** A plain HTTP client for Dive, which has no SDK. */
export const dive: Dive = {
  async Init(next) {
    settings = next;
    send('init', { hasIdentityConsent: next.HasIdentityConsent, gameVersion: next.GameVersion });
  },
  SetPlayerId: note('id'),
  SetServerSessionId: note('serverSessionId'),
  SetPlayerLevel: note('level'),
  SetPlayerXp: note('xp'),
  SetGameVersion: note('gameVersion'),
  Launch: (body) => send('launch', body),
  RecordEvent: send,
  async GetRemoteConfig(playerId) {
    if (!BuildConfig.DSDK_API_URL) return {};
    const address = `${withScheme(BuildConfig.DSDK_API_URL)}/config?playerId=${encodeURIComponent(playerId)}`;
    const reply = await fetch(address, { headers: headers() });
    if (!reply.ok) throw new Error(`The remote configuration answers ${reply.status}.`);
    return (await reply.json()) as Record<string, string | undefined>;
  },
};
