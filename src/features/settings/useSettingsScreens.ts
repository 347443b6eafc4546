import { useState } from 'react';
import type { PictureSource } from '../../components/image/Picture';
import { SoundManager } from '../../services/audio/soundManager';
import { queryParamProxy } from '../../services/navigation/queryParamProxy';
import { QueryParams } from '../../shared/queryParams';
import { type SettingsScreenName, SettingsScreensEnum } from './SettingsScreensEnum';

/** How a form's request has ended. It is shown in the form's place. */
export type Outcome = { title: SettingsScreenName; lines: [string, string]; icon?: PictureSource };

type Stack = { settingsScreen: string; history: string[]; outcome?: Outcome };

const MAIN = SettingsScreensEnum.settings;

/** Which screen the settings show, and the way back. */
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
    /** A late outcome does not cover another screen than the one that asked. */
    onShowPopUp: (shown: Outcome) =>
      setStack((stack) => (stack.settingsScreen === settingsScreen ? { ...stack, outcome: shown } : stack)),
  };
};
