import { randomInt } from 'node:crypto';
import { playerBonuses } from './bonuses/bonusRecords';
import { newCommandRecord } from './commands/commandRecord';
import { newCardRecord } from './cardSettings';
import { newEventFields } from './events/eventFields';
import type { GameSession } from './games/gameSessions';
import { newShopRecord } from './shop/shopSettings';
import { newMissionFields } from './missions/missionFields';
import type { RedemptionEntry } from './rewards/rewardRecords';
import { newPlayerInbox } from './playerInbox';

/** Everything the back-end knows about a player. Records stored before a field was added get it from here. */
export const newPlayer = (id: string, now: number) => ({
  id,
  createdAt: now,
  name: '',
  email: '',
  emailOptIn: false,
  /** How the player is known to the casino: "Guest", "Unverified", "Digitally Verified" ... */
  status: 'Guest',
  /** The number of a member of the casino; guests have none. */
  memberId: '',
  facebookId: '',
  googleId: '',
  isDeveloper: false,
  /** The sign-on service wants the account confirmed before it lets the player in. */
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
  /** What loyalty points have bought, oldest first. */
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
  /** Remote configuration for this player only, over that for all. */
  flags: {} as Record<string, unknown>,
  /** Server commands that wait for the player's next reply. */
  commands: [] as object[],
  ...newCommandRecord(),
});

export type Player = ReturnType<typeof newPlayer>;

export const newMemberId = () => String(randomInt(100_000_000, 1_000_000_000));

/** How the casino knows the player: by the loyalty card, before there is one by the member's number. */
export const casinoIdOf = ({ card, memberId }: Player) => card.number || memberId;
