import { openAccounts } from './accounts';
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
  const storage = openStorage(data);
  let settings = completed(newSettings(), storage.read('settings'));
  const now = () => Date.now() + settings.clockOffsetMs;

  const players = openPlayers(storage, now);
  const accounts = openAccounts(storage);
  const sessions = openSessions(storage, now);
  const answers = openAnswers(now);
  const tickets = openTickets(now);
  const mails = openJournal<Mail>((storage.read('mails') as (Mail & { id: number })[] | null) ?? []);
  const requests = openJournal<AppRequest>();
  const events = openJournal<AnalyticsEvent>();
  const faults = openFaults();
  const sales = openSales(storage);
  const keepSettings = (next: typeof settings) => {
    settings = next;
    storage.write('settings', settings);
  };

  return {
    now,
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
        mails.add({ at: now(), to, subject, text, code });
        storage.write('mails', mails.since());
      },
    },
    reset() {
      for (const part of [players, accounts, sessions, answers, tickets, mails, requests, events, faults, sales])
        part.clear();
      storage.remove('mails');
      keepSettings(newSettings());
    },
  };
};

export type Backend = ReturnType<typeof openBackend>;
