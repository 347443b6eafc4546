/*
 * Shows the table games on a single page, taken from the store and filtered to the visible ones.
 */
import { useMemo } from 'react';
import { GamePage } from '#/features/games/list/GamePage';
import { LobbyLayout } from '#/features/games/list/LobbyLayout';
import { toPages, visibleGames } from '#/features/games/list/pages';
import { useRoom } from '#/features/games/list/useRoom';
import { AppBackgroundKeys } from '#/state/app';
import { useAppSelector } from '#/state/store';

export const TableGames = () => {
  useRoom('tableGames', AppBackgroundKeys.TABLE_GAMES);
  const rooms = useAppSelector(({ tableGames }) => tableGames.gameList);
  // Recomputed only when the list changes; an empty result leaves the layout without a page.
  const pagedGames = useMemo(() => toPages(visibleGames(rooms)), [rooms]);
  return <LobbyLayout>{pagedGames.length > 0 && <GamePage pagedGames={pagedGames} pageNumber={0} />}</LobbyLayout>;
};
