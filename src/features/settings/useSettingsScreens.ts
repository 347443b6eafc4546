import { useState } from 'react';
import type { PictureSource } from '#/components/image/Picture';
import { SoundManager } from '#/services/audio/soundManager';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { QueryParams } from '#/shared/queryParams';
import { type SettingsScreenName, SettingsScreensEnum } from './SettingsScreensEnum';

/** The result of a form's request, shown in place of the form. */
export type Outcome = { title: SettingsScreenName; lines: [string, string]; icon?: PictureSource };

type Stack = { settingsScreen: string; history: string[]; outcome?: Outcome };

const MAIN = SettingsScreensEnum.settings;

/** The current settings screen and its back stack. */
export const useSettingsScreens = () => {
  const [{ settingsScreen, outcome }, setStack] = useState<Stack>(() => ({
    settingsScreen: queryParamProxy.findParam<string>(QueryParams.PARAM_SETTINGS_SCREEN, MAIN),
    history: [MAIN],
  }));

  const move = (change: (history: string[]) => string[]) => {
    SoundManager.onClick();
    setStack((stack) => {
      const history = change(stack.history);
      return { history, settingsScreen: history.at(-1) ?? MAIN };
    });
  };

  return {
    settingsScreen,
    outcome,
    onChangeComponentHandler: (name: SettingsScreenName) => move((history) => [...history, name]),
    goBackHandler: () => move((history) => history.slice(0, -1)),
    /** Ignored if the player has left the screen that sent the request. */
    onShowPopUp: (shown: Outcome) =>
      setStack((stack) => (stack.settingsScreen === settingsScreen ? { ...stack, outcome: shown } : stack)),
  };
};
