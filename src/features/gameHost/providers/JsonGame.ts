import { store } from '#/state/store';
import { GameInterface } from './GameInterface';

/** The base class for third-party games, which exchange JSON messages and are sent the player's sound setting. */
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

  /** Called when the game is ready to play. */
  protected start() {
    this.setSound();
    this.sendAnalyticEvent();
  }
}
