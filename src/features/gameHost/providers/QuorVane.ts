/*
 * Turns what a game page reports into store changes, spin reports and requests for the true coins,
 * and tells the page the bet and the sound settings. A stake opens a round; a win outside free
 * games, READY or the idle mode closes it. While it is open, balances are noted but do not lead to
 * a refetch of the profile. The settings last sent are remembered, so that a later message of the
 * page can bring a changed one to it.
 */
import { gameTutorial } from '#/features/gameHost/tutorial/gameTutorial';
import { named } from '#/shared/named';
import { wholeNumber } from '#/shared/wholeNumber';
import { store } from '#/state/store';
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

/**
 * The adapter for our own games, with `NAME:value` messages in both directions. Only the server changes the balance.
 */
export class QuorVane extends GameInterface {
  /** Undefined until the game reports it: a default of 0 would tell a player with coins that there are none. */
  private currentBalance?: number;
  private currentBet = 0;
  /**
   * What the page was last told, not what the player wants. A fresh page is taken to have both
   * settings off.
   */
  private currentSoundSetting = false;
  private currentMusicSetting = false;
  private isInFreeGames = false;
  /** The total won so far in the current free games. */
  private cumulativeWin = 0;
  /** The server has paid the round, but its animation is still running: the app must not reveal the result first. */
  private isRoundOpen = false;
  private hasMutedLoading = false;
  /**
   * Not reset with the page, so the bet and the analytic event go out once per adapter.
   */
  private isReady = false;

  /**
   * The new page has been told nothing, so with both settings back at false the next message sends
   * those that are on.
   */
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
        // The parser has already turned the text `100` into a number.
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
        // Must be set before `agreeOnCoins`, which reads it from the field.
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

  /**
   * Also sets the remembered settings to false, so the next message turns on again what the player
   * wants to hear.
   */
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

  /** Runs once, when the game is first ready to play. */
  private start() {
    if (this.isReady) return;
    this.isReady = true;
    this.sendAnalyticEvent();
    this.sendKeyValuePair(Names.BET, this.betInfo.defaultBet);
    setTimeout(() => {
      // Read only now, so a change made during the delay counts. Both are sent even if they match
      // what was sent last.
      const { soundEffects = false, music = false } = store.getState().playerInfo;
      this.setSound(soundEffects);
      this.setMusic(music);
    }, SETTINGS_DELAY_MS);
  }

  private takeWin(win: number) {
    // Wins of 100, 50 and 20 in free games are reported as one WIN of 170, after the last.
    this.cumulativeWin += win;
    if (!this.isInFreeGames) {
      if (this.cumulativeWin > 0) reportSpin('WIN', this.cumulativeWin);
      this.cumulativeWin = 0;
      this.isRoundOpen = false;
    }
    // Rated by this win alone, not by the total.
    if (win > 0) this.rateAfterWin(win, this.currentBet);
  }

  private rest() {
    this.endRound();
    if (this.currentBalance !== undefined && this.currentBalance < this.currentBet) this.showOutOfCoinsScreen();
  }

  private endRound() {
    this.isRoundOpen = false;
    // A balance that came during the round was held back, so it is compared now.
    this.agreeOnCoins();
  }
  private agreeOnCoins() {
    if (!this.isRoundOpen && this.currentBalance !== undefined) void agreeOnCoins(this.currentBalance);
  }
}
