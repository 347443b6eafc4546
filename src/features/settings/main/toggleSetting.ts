import { EVENT_TYPES } from '../../../services/analytics/eventTypes';
import { MetricsFacade } from '../../../services/analytics/metricsFacade';
import { SoundManager } from '../../../services/audio/soundManager';
import { callServer, UNREPORTED } from '../../../services/http/callServer';
import { oneAtATime } from '../../../state/oneAtATime';
import { setSoundSettings } from '../../../state/playerInfo';
import { store } from '../../../state/store';
import { PlayerAccountService } from '../../accounts/public';

const SWITCHES = {
  soundEffects: { request: PlayerAccountService.toggleSound, event: EVENT_TYPES.SETTING_SOUND_EFFECTS_TOGGLE },
  music: { request: PlayerAccountService.toggleMusic, event: EVENT_TYPES.SETTING_AMBIENT_SOUND_TOGGLE },
};

export type SoundSetting = keyof typeof SWITCHES;

/** Flips a setting on the server, then here. Each request flips it again, so only one runs at a time. */
export const toggleSetting = oneAtATime(
  async (name: SoundSetting) => {
    const { request, event } = SWITCHES[name];
    const isOn = !store.getState().playerInfo[name];
    SoundManager.onClick();
    // A failure shows in the switch, which stays where it was.
    if (await callServer(UNREPORTED, request).catch(() => false)) {
      MetricsFacade.sendEvent(event, { status: Number(isOn) });
      const { soundEffects, music } = store.getState().playerInfo;
      store.dispatch(setSoundSettings({ soundEffects, music, [name]: isOn }));
    }
    if (name === 'music') SoundManager.playMusic('backgroundMusic');
    SoundManager.onClick();
  },
  { key: (name) => name },
);
