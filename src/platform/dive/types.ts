export type DiveSettings = {
  AppToken?: string;
  HashKey?: string;
  AnalyticsURL?: string;
  ApiURL?: string;
  Environment?: string;
  Domain?: string;
  HasIdentityConsent: boolean;
  GameVersion: string;
  ShowLogs: boolean;
};

export type DiveBody = Record<string, unknown>;

/** The Dive service under the names of its own calls: analytics events, and each player's remote configuration. */
export type Dive = {
  Init: (settings: DiveSettings) => Promise<void>;
  SetPlayerId: (id: unknown) => Dive;
  SetServerSessionId: (id: unknown) => Dive;
  SetPlayerLevel: (level: unknown) => Dive;
  SetPlayerXp: (xp: unknown) => Dive;
  SetGameVersion: (version: string) => Dive;
  Launch: (body: DiveBody) => void;
  RecordEvent: (name: string, body: DiveBody) => void;
  /** JSON texts by key. */
  GetRemoteConfig: (playerId: string) => Promise<Record<string, string | undefined>>;
};
