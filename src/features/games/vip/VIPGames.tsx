/*
 * Shows the games of the VIP rooms on a single page, or the denial panel in their place. The rooms
 * from the store feed both the page and `useVipPass`, whose answer decides on the countdown and
 * can close a room that the list still reports as open. Mounting also refreshes the active
 * consumables once and may start the invitation.
 */
import { useEffect, useMemo } from 'react';
import { GamePage } from '#/features/games/list/GamePage';
import { LobbyLayout } from '#/features/games/list/LobbyLayout';
import { toPages, visibleGames } from '#/features/games/list/pages';
import { useRoom } from '#/features/games/list/useRoom';
import { refreshActiveConsumables } from '#/features/offers/public';
import { AppBackgroundKeys } from '#/state/app';
import type { GameRoom } from '#/state/games';
import { setFirstTimeVisitVipRoom } from '#/state/onboarding';
import { useAppDispatch, useAppSelector } from '#/state/store';
import { AccessDenied } from './AccessDenied';
import { TimeRemaining } from './TimeRemaining';
import { useVipInvitation } from './useVipInvitation';
import { useVipPass } from './useVipPass';

/** Whether any room admits the player and has a visible game or news item. */
const isOpen = (rooms: GameRoom[]) =>
  rooms.some(
    ({ can_enter_room: canEnter, games, news = [] }) =>
      canEnter && [...games, ...(news as { IS_HIDDEN?: unknown }[])].some(({ IS_HIDDEN }) => IS_HIDDEN !== true),
  );

/** The VIP room, whose games have higher bets. */
export const VIPGames = () => {
  useRoom('VIPRoom', AppBackgroundKeys.VIP_GAMES);
  useVipInvitation();
  const dispatch = useAppDispatch();
  const rooms = useAppSelector(({ vipGames }) => vipGames.gameList);
  // Keeps the same pages while the rooms are the same, so a change of the pass alone does not
  // rebuild them.
  const pagedGames = useMemo(() => toPages(visibleGames(rooms)), [rooms]);
  const { timeRemaining, hasEnded } = useVipPass(rooms);
  useEffect(() => void refreshActiveConsumables(), []);

  const isVisited = timeRemaining > 0 || rooms.length > 0;
  // Depends on the boolean only, so later changes of the rooms or the pass do not dispatch it
  // again while it stays true.
  useEffect(() => {
    if (isVisited) dispatch(setFirstTimeVisitVipRoom(false));
  }, [dispatch, isVisited]);

  // Has to stay below the hooks, which React needs to run in the same order on every render.
  if (!isOpen(rooms) || hasEnded) return <AccessDenied />;
  return (
    <>
      {timeRemaining > 0 && <TimeRemaining timeRemaining={timeRemaining} />}
      <LobbyLayout>
        <GamePage pagedGames={pagedGames} pageNumber={0} />
      </LobbyLayout>
    </>
  );
};
