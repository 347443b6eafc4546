import { randomBytes } from 'node:crypto';

type Purpose = 'sign on' | `link to ${string}` | 'activate' | `new password ${string}`;
type Ticket = { purpose: Purpose; playerId: string; until: number };

const MINUTE_MS = 60_000;

/** Short-lived codes that identify a player for one purpose. They are kept in memory only. */
export const openTickets = (now: () => number, onFailure: (undo: () => void) => void) => {
  const tickets = new Map<string, Ticket>();
  const look = (purpose: Purpose, code: string) => {
    const ticket = tickets.get(code);
    return ticket?.purpose === purpose && ticket.until > now() ? ticket.playerId : undefined;
  };

  return {
    issue(purpose: Purpose, playerId: string, minutes = 10) {
      const code = randomBytes(24).toString('base64url');
      tickets.set(code, { purpose, playerId, until: now() + minutes * MINUTE_MS });
      return code;
    },
    /** Returns the ticket's player without using it up. */
    look,
    /** A ticket is good for one use, unless that fails. */
    use(purpose: Purpose, code: string) {
      const playerId = look(purpose, code);
      const ticket = tickets.get(code)!;
      if (playerId) {
        tickets.delete(code);
        onFailure(() => tickets.set(code, ticket));
      }
      return playerId;
    },
    clear: () => tickets.clear(),
  };
};
