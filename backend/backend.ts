import { openAccounts } from './accounts';
import { allOrNothing } from './allOrNothing';
import { openFaults } from './faults';
import { openJournal } from './journal';
import type { ServerOptions } from './options';
import { openAnswers } from './keptAnswers';
import { openPlayers } from './players';
import { changed, completed } from './records';
import { openSessions } from './sessions';
import { newSettings } from './settings';
import { openSales } from './shop/sales';
import { openStorage } from './storage';
import { openTickets } from './tickets';

export type AppRequest = {
  at: number;
  method: string;
  path: string;
  query: unknown;
  headers: unknown;
  body: unknown;
  /** null until it is answered. */
  status: number | null;
  playerId: string | null;
};
type AnalyticsEvent = { at: number; target: string; name: string; payload: unknown };
type Mail = { at: number; to: string; subject: string; text: string; code: string };

/** The state that all routes share: players and their sessions, the operator's settings, and the logs. */
export const openBackend = ({ data, testUsers = false }: Pick<ServerOptions, 'data' | 'testUsers'>) => {
  const storage = allOrNothing(openStorage(data));
  let settings = completed(newSettings(), storage.read('settings'));
  const now = () => Date.now() + settings.clockOffsetMs;

  const players = openPlayers(storage, now);
  const accounts = openAccounts(storage);
  const sessions = openSessions(storage, now);
  const answers = openAnswers(now, players.newestFirst());
  const tickets = openTickets(now, storage.onFailure);
  const mails = openJournal<Mail>((storage.read('mails') as (Mail & { id: number })[] | null) ?? []);
  const requests = openJournal<AppRequest>();
  const events = openJournal<AnalyticsEvent>();
  const faults = openFaults();
  const sales = openSales(storage);
  const keepSettings = (next: typeof settings) => {
    const before = settings;
    settings = next;
    storage.write('settings', settings, () => (settings = before));
  };

  return {
    now,
    /** Keeps all that a synchronous step changes, or nothing of it: if it throws, or if a file cannot be written. */
    inOneStep: storage.inOneStep,
    /** For state that is only in memory: how to take it back when the step fails. */
    onFailure: storage.onFailure,
    hasTestUsers: testUsers,
    players,
    accounts,
    sessions,
    answers,
    tickets,
    requests,
    events,
    faults,
    sales,
    get settings() {
      return settings;
    },
    changeSettings: (changes: unknown) => keepSettings(changed(newSettings(), settings, changes)),
    mails: {
      since: mails.since,
      /** Nothing leaves this machine: mails and one-time codes are read on the console page. */
      send({ to, subject, text, code = '' }: { to: string; subject: string; text: string; code?: string }) {
        const mail = mails.add({ at: now(), to, subject, text, code });
        storage.write('mails', mails.since(), () => mails.drop(mail));
      },
    },
    reset() {
      storage.inOneStep(() => {
        for (const part of [accounts, sessions, players, sales]) part.clear();
        keepSettings(newSettings());
        // Writes nothing, so that a full disk can be reset too.
        for (const name of ['accounts', 'sessions', 'sales', 'settings', 'mails']) storage.remove(name);
      });
      for (const part of [answers, tickets, mails, requests, events, faults]) part.clear();
    },
  };
};

export type Backend = ReturnType<typeof openBackend>;
