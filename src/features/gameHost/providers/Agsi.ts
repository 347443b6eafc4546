/*
 * Turns messages, told apart by `action`, into reports, XP and balance updates. Stake and feature
 * mode are kept in the store and handled first; the other messages reach `followRound` only
 * outside feature mode. A round then runs from its wager to its XP, using the bet noted at its
 * start.
 */
import type { Amount } from '#/state/balances';
import { setFeatureModeEnabled, setNewAgsiBet } from '#/state/spinEvents';
import { store } from '#/state/store';
import { GameInterface } from './GameInterface';
import { reportSpin } from './spinReports';

type Content = { stake?: Amount; winnings?: Amount; balances?: { cash?: Amount } | null };
type Message = { action: string; data?: Content | null };

/**
 * Only the server changes the balance. Spins in a feature, such as free games, count as part of the preceding round.
 */
export class Agsi extends GameInterface {
  private currentBet = 0;

  /**
   * The flag is in the store and may still be set from an earlier game, so a new instance clears
   * it.
   */
  constructor(...options: ConstructorParameters<typeof GameInterface>) {
    super(...options);
    this.pageReplaced();
  }

  /** Feature mode does not survive a reload of the page. */
  override pageReplaced() {
    store.dispatch(setFeatureModeEnabled(false));
  }

  protected override jsonParserEvent({ action, data }: Message) {
    switch (action) {
      case 'stakeUpdate':
        // A stake that is 0, missing or not a number leaves the last bet in place.
        if (Number(data?.stake)) store.dispatch(setNewAgsiBet(Number(data?.stake)));
        break;
      case 'enableFeatureMode':
        store.dispatch(setFeatureModeEnabled(true));
        break;
      case 'disableFeatureMode':
        store.dispatch(setFeatureModeEnabled(false));
        break;
      case 'insufficientFunds':
        this.showOutOfCoinsScreen();
        break;
      default:
        if (!store.getState().agsi.featureModeEnabled) this.followRound(action, data);
    }
  }

  private followRound(action: string, data: Message['data']) {
    switch (action) {
      case 'gameRoundStarted':
        // Fixed here so that a `stakeUpdate` during the round does not change the XP given at its
        // end.
        this.currentBet = store.getState().agsi.betValue;
        reportSpin('WAGE', this.currentBet);
        break;
      case 'winningsUpdate':
        if (Number(data?.winnings) > 0) reportSpin('WIN', Number(data?.winnings));
        break;
      case 'gameRoundEnded':
        this.AddSpinXP(this.currentBet);
        break;
      case 'balancesUpdate':
        // Without a cash value this passes NaN, which `takeBalance` ignores.
        this.takeBalance(Number(data?.balances?.cash));
        break;
      default:
    }
  }
}
