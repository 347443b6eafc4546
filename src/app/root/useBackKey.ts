import { useLayoutEffect } from 'react';
import { useNotification } from '#/components/notices/useNotification';
import { backKey } from '#/platform/backKey';
import { closeApp } from '#/platform/closeApp';
import { NavigationService } from '#/services/navigation/navigationService';
import { getActiveRouteName } from '#/services/navigation/navState';
import { getText } from '#/services/texts/getText';
import { Routes } from '#/shared/routes';

/** Routes from which the back key does not go back. */
const ENDS = new Set<string | undefined>([Routes.Home, Routes.DailySpin, Routes.SessionExpired]);

/** Handles the device's back key when no popup has consumed the press. */
export const useBackKey = () => {
  const { addNotification } = useNotification();
  // A layout effect like those of the popups, whose listeners must be the newer ones.
  useLayoutEffect(
    () =>
      backKey.subscribe(() => {
        const route = getActiveRouteName(NavigationService.getCurrentRoute());
        if (route === Routes.Start)
          addNotification({
            title: getText('CONFIRMATION'),
            message: getText('WONT_SAVE'),
            button: getText('LEAVE'),
            buttonAction: closeApp,
            hasCancelButton: true,
            hideCloseButton: true,
            hideHelpButton: true,
          });
        else if (!ENDS.has(route)) NavigationService.goBack();
        return true;
      }),
    [addNotification],
  );
};
