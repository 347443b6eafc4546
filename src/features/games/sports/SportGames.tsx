/*
 * Shows the sports games on a single page, with a VIP check in front when the room calls for one.
 * The room list from the store decides on the background, the pass and the games. Visiting the
 * room also clears the first-visit flag and refreshes the active consumables.
 */
import { useEffect, useMemo } from 'react';
import { GamePage } from '#/features/games/list/GamePage';
import { LobbyLayout } from '#/features/games/list/LobbyLayout';
import { toPages, visibleGames } from '#/features/games/list/pages';
import { useRoom } from '#/features/games/list/useRoom';
import { AccessDenied } from '#/features/games/vip/AccessDenied';
import { TimeRemaining } from '#/features/games/vip/TimeRemaining';
import { useVipPass } from '#/features/games/vip/useVipPass';
import { refreshActiveConsumables } from '#/features/offers/public';
import { AppBackgroundKeys } from '#/state/app';
import { GAME_ROOMS } from '#/state/games';
import { setFirstTimeVisitVipRoom } from '#/state/onboarding';
import { useAppDispatch, useAppSelector } from '#/state/store';

/** The sports room. If the server lists it among the VIP rooms, it requires VIP access. */
export const SportGames = () => {
  const dispatch = useAppDispatch();
  const rooms = useAppSelector(({ sportsGames }) => sportsGames.gameList);
  // The first room speaks for the whole list. While the list is empty this is false, so the normal
  // background and an empty layout appear instead of the denial.
  const isVip = rooms[0]?.source === GAME_ROOMS.CONFIGURABLE_VIP;
  useRoom('sportGames', isVip ? AppBackgroundKeys.VIP_GAMES : AppBackgroundKeys.NORMAL);
  const pagedGames = useMemo(() => toPages(visibleGames(rooms)), [rooms]);
  const { timeRemaining, hasEnded } = useVipPass(rooms);
  useEffect(() => {
    dispatch(setFirstTimeVisitVipRoom(false));
    void refreshActiveConsumables();
  }, [dispatch]);

  // Stands after all the hooks, because their number and order must not change between renders.
  if (isVip && (hasEnded || !rooms[0]?.can_enter_room)) return <AccessDenied />;
  return (
    <>
      {isVip && timeRemaining > 0 && <TimeRemaining timeRemaining={timeRemaining} />}
      <LobbyLayout>{pagedGames.length > 0 && <GamePage pagedGames={pagedGames} pageNumber={0} />}</LobbyLayout>
    </>
  );
};
