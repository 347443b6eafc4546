import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { SoundManager } from '#/services/audio/soundManager';
import { oneAtATime } from '#/state/oneAtATime';
import { type SettingName, setSoundSettings } from '#/state/playerInfo';
import { store } from '#/state/store';
import { toggleOnServer } from './toggleOnServer';

const EVENTS = {
  soundEffects: EVENT_TYPES.SETTING_SOUND_EFFECTS_TOGGLE,
  music: EVENT_TYPES.SETTING_AMBIENT_SOUND_TOGGLE,
};

/** Flips a setting on the server, then in the store. Each request flips it again, so only one runs at a time. */
export const toggleSetting = oneAtATime(
  async (name: SettingName) => {
    const isOn = !store.getState().playerInfo[name];
    SoundManager.onClick();
    // A failure shows no message: the switch just does not move.
    if (await toggleOnServer(name, isOn)) {
      MetricsFacade.sendEvent(EVENTS[name], { status: Number(isOn) });
      store.dispatch(setSoundSettings({ [name]: isOn }));
    }
    if (name === 'music') SoundManager.playMusic('backgroundMusic');
    SoundManager.onClick();
  },
  { key: (name) => name },
);
