/*
 * Lists the players beside the details of the chosen one, who can be edited, signed out or sent
 * commands. `refresh` is polled and also runs on each search; it redraws only when the answer or
 * the choice has changed. Typing in the details sets `isEdited`, which holds back their redrawing
 * until a save or another choice calls `show`. The cards for the fields, identity checks, inbox
 * and whole record all save through the one `edit` in `drawPlayer`.
 */
import { commandExamples, HINTS } from '../commandExamples.js';
import { button, call, card, changesBetween, editor, el, field, row, say } from '../parts.js';
import { inboxCard } from './inboxCard.js';

const PAGE_SIZE = 50;
const QUICK = ['coins', 'loyalty', 'xp', 'level'];
const IDENTITY_ANSWERS = ['pass', 'documents', 'retry', 'fail', 'member'];

/** Kept outside the card, which is redrawn whenever the player's record changes. */
let chosenExample = 'Card tooltip';

/**
 * Returns the cards for one state of the player. `changed` runs after a save and must draw them
 * anew, since `player` is what later edits are compared with.
 */
const drawPlayer = (player, changed) => {
  const edit = async (record) => {
    const path = `players/${player.id}`;
    // `record` may hold just a few fields. With `{ coins: 7 }`, the rest is filled from the drawn
    // player and only the coins are sent. The latest state is fetched first, so that an edited
    // inner record keeps what the app has changed in it since the drawing.
    await call(path, 'PATCH', changesBetween(player, { ...player, ...record }, await call(path)));
    say('Saved. The app sees it with its next reply.');
    await changed();
  };
  // Makes a click handler for either button; the value tells the server whether the app may
  // restart the session.
  const end = (restart) => async () => {
    await call(`sessions/${player.id}/expire`, 'POST', { restart });
    say(restart === 'allow' ? 'Ended. The app can go on with a new one.' : 'Ended for good.');
  };
  const send = async (command) => {
    await call('commands', 'POST', { playerId: player.id, command });
    say('It goes out with the next reply.');
  };
  const commands = commandExamples(player.id);
  const commandEditor = el('div', { class: 'hinted' });
  // Puts the example into a fresh editor, which drops any edits to the one before.
  const offer = (name) => {
    chosenExample = name;
    const hint = HINTS[name] ? [el('p', {}, HINTS[name])] : [];
    commandEditor.replaceChildren(...hint, editor(commands[name], 'Send', send));
  };
  const examples = Object.keys(commands).map((name) => button(name, () => offer(name)));
  offer(chosenExample);
  const fields = QUICK.map((name) => [name, field(name, player[name], { type: 'number' })]);
  // Inputs give text, but the server takes only numbers for such fields.
  const saveQuick = () => edit(Object.fromEntries(fields.map(([name, { input }]) => [name, Number(input.value)])));
  return [
    card(
      player.name || `Player ${player.id}`,
      row(...fields.map(([, { label }]) => label), button('Save', saveQuick, 'main')),
    ),
    card(
      'Session',
      row(button('End it', end('allow')), button('End it and refuse a restart', end('refuse'), 'danger')),
    ),
    card(
      `Identity checks end with "${player.identityAnswer}"`,
      row(...IDENTITY_ANSWERS.map((identityAnswer) => button(identityAnswer, () => edit({ identityAnswer })))),
    ),
    card('Send a server command', row(...examples), commandEditor),
    inboxCard(player, edit),
    card('Whole record', editor(player, 'Save', edit)),
  ];
};

const entryOf = ({ id, name, status, coins, level }, attributes) =>
  el(
    'button',
    { type: 'button', ...attributes },
    el('b', {}, name || id),
    el('br'),
    el('small', {}, `${status} · level ${level} · ${coins.toLocaleString()} coins`),
  );

/** Everybody who has ever signed in. */
export const players = {
  title: 'Players',
  draw(main) {
    // `shown` is the id of the chosen player, `drawn` the state that is on the page, as text.
    let shown;
    let drawn;
    let isEdited = false;
    let count = PAGE_SIZE;
    const list = el('div', { class: 'card list' });
    const search = field('Search', '', { type: 'search', placeholder: 'Id, name or e-mail', oninput: () => refresh() });
    const showMore = () => {
      count += PAGE_SIZE;
      return refresh();
    };
    // Input events bubble, so one listener covers the fields of all cards, the command editor
    // included.
    const details = el('div', { oninput: () => (isEdited = true) });
    const show = async (id) => {
      shown = id;
      isEdited = false;
      // Redraws the details even if a refresh during the edit has seen the saved record already.
      drawn = undefined;
      await refresh();
    };
    const refresh = async () => {
      const words = search.input.value;
      // One more than is shown tells whether there are others.
      const found = await call(`players?count=${count + 1}&search=${encodeURIComponent(words)}`);
      const now = JSON.stringify([shown, words, count, found]);
      // The second check drops a late answer: if "ad" is answered after "ada" has been typed, its
      // list must not replace the newer one.
      if (now === drawn || words !== search.input.value) return;
      drawn = now;
      // An edited player stays, found or not.
      if (!isEdited && !found.some(({ id }) => id === shown)) shown = found[0]?.id;
      const page = found.slice(0, count);
      // When false, the attribute is left out altogether.
      const isShown = ({ id }) => id === shown && 'true';
      const nobody = words ? 'Nobody has this id, name or e-mail address.' : 'Nobody yet. Sign in with the app.';
      list.replaceChildren(
        ...page.map((one) => entryOf(one, { 'aria-current': isShown(one), onclick: () => show(one.id) })),
        ...(page.length === 0 ? [el('p', {}, nobody)] : []),
        ...(found.length > count ? [button('Show more', showMore)] : []),
      );
      // Not re-rendered during an edit, which would be lost.
      if (isEdited) return;
      const player = found.find(({ id }) => id === shown);
      // After a save, `show` ends the edit and draws the cards from the saved record.
      details.replaceChildren(...(player ? drawPlayer(player, () => show(player.id)) : []));
    };
    main.append(
      el('div', { class: 'columns' }, el('div', {}, el('div', { class: 'search' }, search.label), list), details),
    );
    return refresh;
  },
};
