import { useEffect, useMemo } from 'react';
import { AppBackgroundKeys } from '../../../state/app';
import { GAME_ROOMS } from '../../../state/games';
import { setFirstTimeVisitVipRoom } from '../../../state/onboarding';
import { useAppDispatch, useAppSelector } from '../../../state/store';
import { refreshActiveConsumables } from '../../offers/public';
import { GamePage } from '../list/GamePage';
import { LobbyLayout } from '../list/LobbyLayout';
import { toPages, visibleGames } from '../list/pages';
import { useRoom } from '../list/useRoom';
import { AccessDenied } from '../vip/AccessDenied';
import { TimeRemaining } from '../vip/TimeRemaining';
import { useVipPass } from '../vip/useVipPass';

/** The sports room. If the server lists it among the VIP rooms, it requires VIP access. */
export const SportGames = () => {
  const dispatch = useAppDispatch();
  const rooms = useAppSelector(({ sportsGames }) => sportsGames.gameList);
  const isVip = rooms[0]?.source === GAME_ROOMS.CONFIGURABLE_VIP;
  useRoom('sportGames', isVip ? AppBackgroundKeys.VIP_GAMES : AppBackgroundKeys.NORMAL);
  const pagedGames = useMemo(() => toPages(visibleGames(rooms)), [rooms]);
  const { timeRemaining, hasEnded } = useVipPass(rooms);
  useEffect(() => {
    dispatch(setFirstTimeVisitVipRoom(false));
    void refreshActiveConsumables();
  }, [dispatch]);

  if (isVip && (hasEnded || !rooms[0]?.can_enter_room)) return <AccessDenied />;
  return (
    <>
      {isVip && timeRemaining > 0 && <TimeRemaining timeRemaining={timeRemaining} />}
      <LobbyLayout>{pagedGames.length > 0 && <GamePage pagedGames={pagedGames} pageNumber={0} />}</LobbyLayout>
    </>
  );
};
