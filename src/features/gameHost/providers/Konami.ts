import { Spingames, type SpinMessage } from './Spingames';

/** The messages of `Spingames`, except that none starts a round: each result is a round of its own. */
export class Konami extends Spingames {
  protected override takeResult({ win }: SpinMessage) {
    this.isWinOpen = false;
    this.takeWin(win);
  }
}
