import { randomInt } from 'node:crypto';
import { playerBonuses } from './bonuses/bonusRecords';
import { newCommandRecord } from './commands/commandRecord';
import { newCardRecord } from './cardSettings';
import { newEventFields } from './events/eventFields';
import type { GameSession } from './games/gameSessions';
import { newShopRecord } from './shop/shopSettings';
import { newMissionFields } from './missions/missionFields';
import type { KeptAnswer } from './keptAnswers';
import type { RedemptionEntry } from './rewards/rewardRecords';
import { newPlayerInbox } from './playerInbox';

/** A new player's record. Records stored before a field was added get its default from here. */
export const newPlayer = (id: string, now: number) => ({
  id,
  createdAt: now,
  name: '',
  email: '',
  emailOptIn: false,
  /** The casino id status: "Guest", "Unverified", "Digitally Verified" ... */
  status: 'Guest',
  /** The number of a member of the casino; guests have none. */
  memberId: '',
  facebookId: '',
  googleId: '',
  isDeveloper: false,
  /** The sign-on service requires the account to be confirmed before a sign-in. */
  needsActivation: false,
  /** When the player last typed a one-time password, in milliseconds since 1970. */
  oneTimePasswordAt: 0,

  coins: 100_000,
  premium: 0,
  loyalty: 0,
  casinoDollars: 0,
  xp: 0,
  level: 1,
  /** What the player last bet on a game, and the games that are open. */
  lastBet: 100,
  gameSessions: [] as GameSession[],
  /** Coins of the last level-up. */
  levelUpCoins: 0,

  /** The loyalty card. */
  card: { number: '', tier: '', propertyId: 1 },
  ...newCardRecord(),
  identity: { isChecked: false, result: '', firstname: '', lastname: '', dob: '' },
  documentsUploaded: 0,
  settings: { soundEffects: true, music: true },
  favourites: [] as string[],
  /** Rewards redeemed for loyalty points, oldest first. */
  redemptions: [] as RedemptionEntry[],
  /** When the next timed bonus is ready and when the VIP pass ends, in milliseconds since 1970. */
  timedBonusAt: now,
  vipUntil: 0,
  ...newShopRecord(),
  usedBonusLinks: [] as string[],
  ...playerBonuses(),
  ...newMissionFields(),
  ...newEventFields(),
  newsSeen: [] as string[],
  ...newPlayerInbox(),
  acceptedTerms: 0,
  /** Remote configuration for this player only; overrides the global flags. */
  flags: {} as Record<string, unknown>,
  /** Server commands that wait for the player's next reply. */
  commands: [] as object[],
  ...newCommandRecord(),
  /** The answers to the last paying requests, for copies of them. */
  lastAnswers: [] as KeptAnswer[],
});

export type Player = ReturnType<typeof newPlayer>;

export const newMemberId = () => String(randomInt(100_000_000, 1_000_000_000));

/** The player's casino id: the loyalty card's number, else the member number. */
export const casinoIdOf = ({ card, memberId }: Player) => card.number || memberId;
