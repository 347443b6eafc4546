import { Spingames, type SpinMessage } from './Spingames';

/** The same messages, but none for the start of a round: each result stands for a round of its own. */
export class Konami extends Spingames {
  protected override takeResult({ win }: SpinMessage) {
    this.isWinOpen = false;
    this.takeWin(win);
  }
}
