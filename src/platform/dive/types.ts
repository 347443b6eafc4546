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

/** The Dive service (analytics events and per-player remote configuration), with its own method names. */
export type Dive = {
  Init: (settings: DiveSettings) => Promise<void>;
  SetPlayerId: (id: unknown) => Dive;
  SetServerSessionId: (id: unknown) => Dive;
  SetPlayerLevel: (level: unknown) => Dive;
  SetPlayerXp: (xp: unknown) => Dive;
  SetGameVersion: (version: string) => Dive;
  Launch: (body: DiveBody) => void;
  RecordEvent: (name: string, body: DiveBody) => void;
  /** Resolves to JSON strings by key. */
  GetRemoteConfig: (playerId: string) => Promise<Record<string, string | undefined>>;
};
