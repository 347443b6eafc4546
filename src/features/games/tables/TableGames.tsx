import { useMemo } from 'react';
import { AppBackgroundKeys } from '../../../state/app';
import { useAppSelector } from '../../../state/store';
import { GamePage } from '../list/GamePage';
import { LobbyLayout } from '../list/LobbyLayout';
import { toPages, visibleGames } from '../list/pages';
import { useRoom } from '../list/useRoom';

export const TableGames = () => {
  useRoom('tableGames', AppBackgroundKeys.TABLE_GAMES);
  const rooms = useAppSelector(({ tableGames }) => tableGames.gameList);
  const pagedGames = useMemo(() => toPages(visibleGames(rooms)), [rooms]);
  return <LobbyLayout>{pagedGames.length > 0 && <GamePage pagedGames={pagedGames} pageNumber={0} />}</LobbyLayout>;
};
