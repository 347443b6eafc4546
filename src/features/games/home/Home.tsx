/*
 * Shows the slot games in pages and opens them at the page that homePages picks from the player's
 * level and last visited game. The same pages go to useLostTutorial, which ends a tutorial whose
 * game is not among them.
 */
import { useEffect, useMemo } from 'react';
import { GamePage } from '#/features/games/list/GamePage';
import { LobbyLayout } from '#/features/games/list/LobbyLayout';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { NavStateKeys, setNavState } from '#/state/interface';
import { useAppDispatch, useAppSelector } from '#/state/store';
import { homePages } from './homePages';
import { useLostTutorial } from './useLostTutorial';

/** The lobby's first screen: the slot games. */
export const Home = () => {
  const dispatch = useAppDispatch();
  const rooms = useAppSelector(({ slotGames }) => slotGames.gameList);
  const level = useAppSelector(({ levelInfo }) => levelInfo.level);
  const lastGameVisited = useAppSelector(({ gameInfo }) => gameInfo.lastGameVisited);
  const pages = useMemo(() => homePages(rooms, level, lastGameVisited), [rooms, level, lastGameVisited]);
  useLostTutorial(pages.pagedGames);

  useEffect(() => {
    MetricsFacade.sendEvent(EVENT_TYPES.GAME_ROOM_LOADED, { name: 'slotGames' });
    dispatch(setNavState(NavStateKeys.NO_HIDE));
  }, [dispatch]);

  // GamePage takes its first scroll position from its initial props only, so it is not mounted
  // before there are pages.
  return <LobbyLayout>{pages.pagedGames.length > 0 && <GamePage {...pages} />}</LobbyLayout>;
};
