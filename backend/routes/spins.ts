import { randomInt } from 'node:crypto';
import { countRound } from '../counting';
import type { Router } from '../router';
import { findGame } from '../games';
import { betsFor, betToOffer } from '../games/bets';
import { findSession, missedIn, ownerOf, type GameSession } from '../games/gameSessions';
import { fixedStops } from '../games/rules/fixedSpins';
import { playRound } from '../games/rules/playRound';
import type { Player } from '../player';
import { spinXp } from '../progression';
import { Refusal } from '../refusal';
import { GAMES_PATH } from './gamePages';

type Seat = { player: Player; session: GameSession };

/** The API of a game's page. It authenticates with its session key, sent in the body because URLs are logged. */
export const spinRoutes = ({ anyone, backend }: Router) => {
  const seated = <Result>(fields: Readonly<Record<string, unknown>>, step: (seat: Seat) => Result) => {
    const ended = new Refusal('This game has ended. Please open it again.', 401);
    const key = String(fields.key);
    if (!backend.players.has(ownerOf(key))) throw ended;
    return backend.players.change(ownerOf(key), (player) => {
      const session = findSession(player, key, backend.now());
      if (!session) throw ended;
      return step({ player, session });
    });
  };

  const betsAt = ({ player, session }: Seat) => betsFor(player, findGame(session.gameId)!);
  /** The current balance and bets, including a level-up or purchase that the game does not know of. */
  const purse = (seat: Seat) => ({ coins: seat.player.coins, bets: betsAt(seat) });

  anyone.post(`${GAMES_PATH}/open`, ({ fields }) =>
    seated(fields, (seat) => {
      const { player, session } = seat;
      return {
        ...purse(seat),
        bet: betToOffer(betsAt(seat), player),
        rounds: session.rounds,
        missed: missedIn(session),
      };
    }),
  );

  /** Requested after a round has been shown, and now and then between rounds. */
  anyone.post(`${GAMES_PATH}/purse`, ({ fields }) =>
    seated(fields, (seat) => {
      const { session } = seat;
      if (Number(fields.shown) === session.rounds) Object.assign(session, { isShown: true, missed: 0 });
      return purse(seat);
    }),
  );

  anyone.post(`${GAMES_PATH}/spin`, ({ fields }) =>
    seated(fields, (seat) => {
      const { player, session } = seat;
      const [round, bet] = [Number(fields.round), Number(fields.bet)];
      // A retry after a lost reply gets the same round, and nothing is charged twice.
      if (round === session.rounds && session.last) return { ...purse(seat), round: session.last };
      if (round !== session.rounds + 1) throw new Refusal('This round is over.', 409);
      if (!betsAt(seat).includes(bet)) throw new Refusal('This bet is not open to you.', 400);
      if (player.coins < bet) throw new Refusal('You have too few coins for this bet.', 402);

      const played = playRound(bet, (below) => randomInt(below), fixedStops(backend.settings.spinResult));
      player.coins += played.coins - bet;
      player.xp += spinXp(bet);
      player.lastBet = bet;
      countRound(backend, player, { gameId: session.gameId, bet, win: played.coins });
      Object.assign(session, { rounds: round, last: played, isShown: false, usedAt: backend.now() });
      return { ...purse(seat), round: played };
    }),
  );
};
