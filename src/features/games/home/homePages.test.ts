/*
 * Tests homePages together with generateGameListData, because the first reorders each page and the
 * second splits it into rows; only both steps give the order the player sees.
 */
import { generateGameListData } from '#/features/games/list/generateGameListData';
import type { GameItem } from '#/state/games';
import { homePages } from './homePages';

/**
 * The unlock level equals the id, so level 12 unlocks games 1 to 12.
 */
const game = (number: number, more: Partial<GameItem> = {}) =>
  ({ GAME_ID: `${number}`, UNLOCK_LEVEL: `${number}`, ...more }) as GameItem;
const games = (count: number) => Array.from({ length: count }, (_game, at) => game(at + 1));
const idsOf = (list: (GameItem | undefined)[]) => list.map((one) => one?.GAME_ID ?? '-').join(' ');

const listOf = (all: GameItem[], { level = 0, last = '', step = null as number | null } = {}) => {
  const { pagedGames, pageNumber } = homePages([{ games: all }], level, last);
  const { gameList, scrollItemIndex } = generateGameListData(pagedGames, pageNumber, step);
  return { columns: gameList.map(({ top, bottom }) => idsOf([top, bottom])).join(' | '), scrollItemIndex };
};

test('full pages read column by column, a short one is dealt by turns', () => {
  expect(listOf(games(19)).columns).toBe('1 2 | 3 4 | 5 6 | 7 8 | 9 10 | 11 12 | 13 14 | 15 16 | 17 19 | 18 -');
  expect(listOf(games(5)).columns).toBe('1 3 | 5 2 | 4 -');
});

// A page holds eight games in four columns. At level 12 the second page is the last with an
// unlocked game: 8 columns up to its end, less 5, give 3. Game 18 is on the short third page: 10 -
// 5 = 5. On the first page 4 - 5 = -1, which GamePage treats as 0.
test.each([
  ['where the unlocked games end', games(19), { level: 12 }, 3],
  ['at the game that was played last', games(19), { level: 12, last: '18' }, 5],
  ['at the start, if that game is there', games(19), { level: 12, last: '3' }, -1],
  [
    'where the unlocked games end, if that game is hidden',
    [...games(18), game(19, { IS_HIDDEN: true })],
    { level: 12, last: '19' },
    3,
  ],
  ['at the start, without an unlocked game', games(19), {}, -1],
  ['at the start, for a tutorial', games(19), { level: 12, step: 0 }, 0],
])('the list opens %s', (_where, all, player, column) => {
  expect(listOf(all, player).scrollItemIndex).toBe(column);
});

test('hidden games and rooms without any leave nothing to show', () => {
  expect(homePages([], 5, '')).toEqual({ pagedGames: [], pageNumber: 0 });
  expect(homePages([{ games: [game(1, { IS_HIDDEN: true })] }], 5, '').pagedGames).toEqual([]);
});

// The keys are 1-1 and 1-2; with the id alone React would get the same key twice.
test('a game that is listed twice has two columns', () => {
  const { gameList } = generateGameListData([[game(1), game(2), game(1)]], 0, null);
  expect(new Set(gameList.map(({ key }) => key)).size).toBe(2);
});
