import { named } from '../../../shared/named';
import { store } from '../../../state/store';
import { wholeNumber } from '../../../state/write';
import { gameTutorial } from '../tutorial/gameTutorial';
import { GameInterface } from './GameInterface';
import type { KeyValueMessage } from './parseEvent';
import { agreeOnCoins } from './playerAccount';
import { reportBalance, reportSpin } from './spinReports';

const Names = named([
  'SOUND',
  'MUSIC',
  'BET',
  'LOADING_PROGRESS',
  'GAME_MODE',
  'FREE_BETS',
  'INCREASESTAKE',
  'INCREASEWIN',
  'BALANCE',
  'ILLUMINATOR_MODE',
  'UNCOLLECTED_WIN',
  'ERROR_DESCRIPTION',
]);

const SETTINGS_DELAY_MS = 1000;

/** The house's own games: a name, a colon and a value in each direction. The server alone moves the coins. */
export class QuorVane extends GameInterface {
  /** Nothing until the game has told one: a player with coins must not hear that there are none. */
  private currentBalance?: number;
  private currentBet = 0;
  private currentSoundSetting = false;
  private currentMusicSetting = false;
  private isInFreeGames = false;
  /** Won in free games that still go on. */
  private cumulativeWin = 0;
  /** The server has paid the round, but the player has not seen its end: the lobby must not tell it first. */
  private isRoundOpen = false;
  private hasMutedLoading = false;
  private isReady = false;

  override pageReplaced() {
    this.currentSoundSetting = false;
    this.currentMusicSetting = false;
    this.hasMutedLoading = false;
    this.isInFreeGames = false;
    this.isRoundOpen = false;
  }

  private setSound(isOn: boolean) {
    this.sendKeyValuePair(Names.SOUND, isOn);
    this.currentSoundSetting = isOn;
  }
  private setMusic(isOn: boolean) {
    this.sendKeyValuePair(Names.MUSIC, isOn);
    this.currentMusicSetting = isOn;
  }
  override followSettings() {
    const { soundEffects = false, music = false } = store.getState().playerInfo;
    if (soundEffects !== this.currentSoundSetting) this.setSound(soundEffects);
    if (music !== this.currentMusicSetting) this.setMusic(music);
  }

  protected override jsonParserEvent({ event }: { event?: { name?: unknown } }) {
    if (event?.name === 'splashScreenClose') gameTutorial.showSpinButton();
  }

  protected override kvpParserEvent({ name, value }: KeyValueMessage) {
    this.followSettings();
    const amount = wholeNumber(value, 0);
    switch (name) {
      case Names.LOADING_PROGRESS:
        if (value === 100) this.muteLoading();
        break;
      case Names.GAME_MODE:
        this.changeMode(value);
        break;
      case Names.BET:
        this.currentBet = amount;
        break;
      case Names.FREE_BETS:
        // The last free game is reported with its win, and ends them.
        if (amount >= 1) this.isInFreeGames = amount > 1;
        break;
      case Names.INCREASESTAKE:
        this.isRoundOpen = true;
        this.currentBet = amount;
        this.AddSpinXP(value);
        reportSpin('WAGE', amount);
        break;
      case Names.INCREASEWIN:
        this.takeWin(amount);
        break;
      case Names.BALANCE:
        this.currentBalance = amount;
        reportBalance(amount);
        this.syncCoinsBalance(amount);
        this.agreeOnCoins();
        break;
      case Names.ILLUMINATOR_MODE:
        if (value === 'IdleMode') this.rest();
        break;
      case Names.UNCOLLECTED_WIN:
        gameTutorial.finish();
        break;
      case Names.ERROR_DESCRIPTION:
        this.sendErrorCreatedEvent(JSON.stringify(value));
        break;
      default:
    }
  }

  private muteLoading() {
    if (this.hasMutedLoading) return;
    this.hasMutedLoading = true;
    this.setSound(false);
    this.setMusic(false);
  }

  private changeMode(mode: number | string) {
    if (mode === 'READY') {
      this.start();
      this.endRound();
      gameTutorial.finish();
    } else if (mode === 'CLOSED') this.exitFunc();
    else if (mode === 'SPINNING') gameTutorial.followSpin();
  }

  /** The game can be played for the first time. */
  private start() {
    if (this.isReady) return;
    this.isReady = true;
    this.sendAnalyticEvent();
    this.sendKeyValuePair(Names.BET, this.betInfo.defaultBet);
    setTimeout(() => {
      const { soundEffects = false, music = false } = store.getState().playerInfo;
      this.setSound(soundEffects);
      this.setMusic(music);
    }, SETTINGS_DELAY_MS);
  }

  private takeWin(win: number) {
    this.cumulativeWin += win;
    if (!this.isInFreeGames) {
      if (this.cumulativeWin > 0) reportSpin('WIN', this.cumulativeWin);
      this.cumulativeWin = 0;
      this.isRoundOpen = false;
    }
    if (win > 0) this.rateAfterWin(win, this.currentBet);
  }

  private rest() {
    this.endRound();
    if (this.currentBalance !== undefined && this.currentBalance < this.currentBet) this.showOutOfCoinsScreen();
  }

  private endRound() {
    this.isRoundOpen = false;
    this.agreeOnCoins();
  }
  private agreeOnCoins() {
    if (!this.isRoundOpen && this.currentBalance !== undefined) void agreeOnCoins(this.currentBalance);
  }
}
