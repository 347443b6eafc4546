/*
 * Edits the flags for all players as one JSON record and sends only those that differ from the
 * last saved state. No refresh function is returned, so polling cannot overwrite an edit.
 */
import { call, card, changesBetween, editor, el, say } from '../parts.js';

/** Remote configuration for all players. */
export const flags = {
  title: 'Flags',
  async draw(main) {
    let saved = await call('flags');
    const save = async (record) => {
      // Whole, since the server replaces a flag's record.
      const names = Object.keys(changesBetween(saved, record));
      // A flag that was removed from the text is sent as null.
      await call('flags', 'PUT', { flags: Object.fromEntries(names.map((name) => [name, record[name] ?? null])) });
      // The next save is compared with this one.
      saved = record;
      say('Saved. The app reads its flags when a player signs in.');
    };
    main.append(
      card(
        'Remote configuration for all players',
        el(
          'p',
          {},
          'Each flag with its record, such as {"enabled": true}. What one player has instead stands in the player’s own record.',
        ),
        editor(saved, 'Save', save),
      ),
    );
  },
};
