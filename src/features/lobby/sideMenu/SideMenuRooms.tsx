/*
 * Builds the list of rooms and gives each a press handler that fits the player's state. An open
 * room is navigated to, while a locked one opens a popup instead; both ways play the click sound
 * and close the menu. The locks are read from the store, so the handlers are chosen anew whenever
 * one changes.
 */
import { SoundManager } from '#/services/audio/soundManager';
import { NavigationService } from '#/services/navigation/navigationService';
import { openPopup } from '#/services/navigation/openPopup';
import { type Params, queryParamProxy } from '#/services/navigation/queryParamProxy';
import { getText } from '#/services/texts/getText';
import { EditionPredicates } from '#/shared/editions';
import { QueryParams } from '#/shared/queryParams';
import { type RouteName, Routes } from '#/shared/routes';
import { GAME_ROOMS } from '#/state/games';
import { selectCanFavourite } from '#/state/onboarding';
import { useAppSelector } from '#/state/store';
import { SideMenuButton } from './SideMenuButton';

type Props = { routeName: string; close: () => void };

/** The side menu's room buttons. A locked room's button explains how to unlock it. */
export const SideMenuRooms = ({ routeName, close }: Props) => {
  const canFavourite = useAppSelector(selectCanFavourite);
  const isVipRoomUnlocked = useAppSelector(({ consumables }) => consumables.isVipRoomUnlocked);
  // Undefined when the list is empty, which leaves the room out. Only the first game is looked at,
  // also for the VIP check below.
  const sportsRoom = useAppSelector(({ sportsGames }) => sportsGames.gameList[0]);

  // Returns the handler rather than navigating, so it can be called while rendering.
  const enter = (route: string) => () => {
    SoundManager.onClick();
    queryParamProxy.navigate(NavigationService, route);
    close();
  };
  const explain = (popup: RouteName, params?: Params) => () => {
    SoundManager.onClick();
    openPopup(popup, params);
    close();
  };
  // When the VIP room is locked, the wanted route goes along as a parameter of the access popup.
  const enterVip = (route: string) =>
    isVipRoomUnlocked ? enter(route) : explain(Routes.VipAccessFlow, { [QueryParams.PARAM_NAVIGATE_TO]: route });
  // Without a handler of its own a room is simply entered, as the slots and the tables are.
  const room = (title: string, route: string, onPress = enter(route)) => ({ title, route, onPress });

  const rooms = [
    room(
      getText('SIDE_BAR_FAVORITE'),
      Routes.Favourites,
      canFavourite ? enter(Routes.Favourites) : explain(Routes.FavouritesInformation),
    ),
    room(getText('SIDE_BAR_SLOT'), Routes.Home),
    room(getText('SIDE_BAR_VIP_ROOM'), Routes.VIP, enterVip(Routes.VIP)),
    room(getText('SIDE_BAR_TABLE'), Routes.Tables),
  ];
  if (EditionPredicates.isVo && sportsRoom) {
    const isVip = sportsRoom.source === GAME_ROOMS.CONFIGURABLE_VIP;
    // Sports counts as a VIP room only if its first game comes from the VIP source; otherwise it
    // opens without the VIP check.
    rooms.push(room(getText('SIDE_BAR_SPORTS'), Routes.Sports, (isVip ? enterVip : enter)(Routes.Sports)));
  }
  // The route serves as the key, so no two rooms may share one. Only locked favourites are dimmed;
  // a locked VIP room looks like an open one.
  return rooms.map(({ title, route, onPress }) => (
    <SideMenuButton
      key={route}
      title={title}
      isLit={route === routeName}
      isDimmed={route === Routes.Favourites && !canFavourite}
      onPress={onPress}
    />
  ));
};
