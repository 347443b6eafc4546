import { store } from '../../../state/store';
import { GameInterface } from './GameInterface';

/** What games of other makers have in common: they speak JSON, and hear whether the player wants sound. */
export abstract class JsonGame extends GameInterface {
  protected currentBet = 0;
  private currentSoundSetting = false;

  protected abstract take(message: object): void;

  protected soundMessage(isOn: boolean): object {
    return { event: 'volume', volume: isOn };
  }

  protected override jsonParserEvent(message: object) {
    this.followSettings();
    this.take(message);
  }

  override followSettings() {
    if (this.wantsSound() !== this.currentSoundSetting) this.setSound();
  }

  override pageReplaced() {
    this.currentSoundSetting = false;
  }

  private wantsSound() {
    return store.getState().playerInfo.soundEffects ?? false;
  }

  setSound() {
    this.currentSoundSetting = this.wantsSound();
    this.send(this.soundMessage(this.currentSoundSetting));
  }

  protected send(message: object) {
    this.sendEvent(JSON.stringify(message));
  }

  /** The game can be played. */
  protected start() {
    this.setSound();
    this.sendAnalyticEvent();
  }
}
