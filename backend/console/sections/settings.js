/*
 * Draws the settings page from one load and draws it again in full after a change of clock or spin
 * result, or a reset, because the shown time and the card titles are computed while drawing. The
 * editor's save does not redraw, so it keeps track of the last saved record itself.
 */
import { button, call, card, changesBetween, editor, el, row, say } from '../parts.js';
import { offersCard } from './offersCard.js';

const HOUR = 3_600_000;
const SPIN_RESULTS = ['', 'loss', 'smallWin', 'bigWin', 'freeGames'];

/** Versions, texts, news, offers, the clock, and the reset. */
export const settings = {
  title: 'Settings',
  async draw(main) {
    // The clock offset is split off here, so the editor gets only the other settings.
    const { clockOffsetMs, ...rest } = await call('settings');
    const redraw = () => {
      main.replaceChildren();
      return this.draw(main);
    };
    const move = (ms) => async () => {
      // Zero short-circuits to an offset of 0, which is real time; any other step adds to the
      // offset that was loaded.
      await call('settings', 'PUT', { clockOffsetMs: ms && clockOffsetMs + ms });
      await redraw();
    };
    const spinButton = (spinResult) =>
      button(spinResult || 'chance', async () => {
        await call('settings', 'PUT', { spinResult });
        await redraw();
      });
    const reset = async () => {
      if (!confirm('Forget all players and everything that was changed here?')) return;
      await call('reset', 'POST');
      say('Everything is as it was at first.');
      await redraw();
    };
    let saved = rest;
    const save = async (record) => {
      await call('settings', 'PUT', changesBetween(saved, record, await call('settings')));
      // The next save is compared with this record, not with the one first loaded.
      saved = record;
      say('Saved.');
    };
    main.append(
      card(
        'Clock',
        el('p', {}, `Here it is ${new Date(Date.now() + clockOffsetMs).toLocaleString()}.`),
        row(button('+ 1 hour', move(HOUR)), button('+ 1 day', move(24 * HOUR)), button('Real time', move(0))),
      ),
      card(`Spins end with "${rest.spinResult || 'chance'}"`, row(...SPIN_RESULTS.map(spinButton))),
      offersCard(clockOffsetMs, redraw),
      card('What an operator decides', editor(rest, 'Save', save)),
      card('Start again', row(button('Forget everything', reset, 'danger'))),
    );
  },
};
