/*
 * Holds the cheat menu's two entries and turns them into navigation. It also closes the popup for
 * players who are not developers.
 */
import { useLayoutEffect, useState } from 'react';
import { closePopup } from '#/services/navigation/closePopup';
import type { Navigator } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { BOOLEANS } from '#/shared/constants';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { useAppSelector } from '#/state/store';
import { CheatMenuPresets } from './CheatMenuPresets';

const { PARAM_MODAL, PARAM_GAME_ID, PARAM_CHEAT_MENU, PARAM_CHEAT_MENU_ACTIVE } = QueryParams;

export const useCheatMenu = (navigation: Navigator) => {
  const isDevUser = useAppSelector(({ playerInfo }) => playerInfo.isDevUser);
  const [modal, handleModalChange] = useState('');
  const [gameId, handleGameIdChange] = useState('');

  // The URL or a server command can open this popup for any player.
  useLayoutEffect(() => {
    if (!isDevUser) closePopup(Routes.CheatMenu);
  }, [isDevUser]);

  return {
    isDevUser,
    gameId,
    handleGameIdChange,
    handleModalChange,
    handleTestGame() {
      // The negated test also stops text that is not a number: 'abc' gives NaN, which `<= 0` would
      // let through. An empty entry gives 0 and is stopped too.
      if (!(Number(gameId) > 0)) return;
      queryParamProxy.setQueryParams({ [PARAM_MODAL]: undefined });
      queryParamProxy.navigate(navigation, Routes.Game, { [PARAM_GAME_ID]: gameId, [PARAM_CHEAT_MENU]: BOOLEANS.YES });
    },
    handleGoToModalClick() {
      if (!modal) return;
      const { setup, params } = CheatMenuPresets[modal] ?? {};
      // Runs before the popup is opened, so that its test data are already in the store.
      setup?.();
      queryParamProxy.setQueryParams({ [PARAM_MODAL]: modal, [PARAM_CHEAT_MENU_ACTIVE]: true, ...params });
    },
  };
};
