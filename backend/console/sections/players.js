import { commandExamples } from '../commandExamples.js';
import { button, call, card, changesBetween, editor, el, field, row, say } from '../parts.js';
import { inboxCard } from './inboxCard.js';

const QUICK = ['coins', 'loyalty', 'xp', 'level'];
const IDENTITY_ANSWERS = ['pass', 'documents', 'retry', 'fail', 'member'];

/** Kept outside the card, which is redrawn whenever the player's record changes. */
let chosenExample = 'Card tooltip';

const drawPlayer = (player, changed) => {
  const edit = async (record) => {
    await call(`players/${player.id}`, 'PATCH', changesBetween(player, { ...player, ...record }));
    say('Saved. The app sees it with its next reply.');
    await changed();
  };
  const end = (restart) => async () => {
    await call(`sessions/${player.id}/expire`, 'POST', { restart });
    say(restart === 'allow' ? 'Ended. The app can go on with a new one.' : 'Ended for good.');
  };
  const send = async (command) => {
    await call('commands', 'POST', { playerId: player.id, command });
    say('It goes out with the next reply.');
  };
  const commands = commandExamples(player.id);
  const commandEditor = el('div');
  const offer = (name) => {
    chosenExample = name;
    commandEditor.replaceChildren(editor(commands[name], 'Send', send));
  };
  const examples = Object.keys(commands).map((name) => button(name, () => offer(name)));
  offer(chosenExample);
  const fields = QUICK.map((name) => [name, field(name, player[name], { type: 'number' })]);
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
    let shown;
    let drawn;
    let isEdited = false;
    const list = el('div', { class: 'card list' });
    const details = el('div', { oninput: () => (isEdited = true) });
    const show = async (id) => {
      shown = id;
      isEdited = false;
      await refresh();
    };
    const refresh = async () => {
      const all = await call('players');
      const now = JSON.stringify([shown, all]);
      if (now === drawn) return;
      drawn = now;
      const player = all.find(({ id }) => id === shown) ?? all[0];
      if (!player) {
        list.replaceChildren(el('p', {}, 'Nobody yet. Sign in with the app.'));
        details.replaceChildren();
        return;
      }
      shown = player.id;
      const isShown = (one) => one === player && 'true';
      list.replaceChildren(
        ...all.map((one) => entryOf(one, { 'aria-current': isShown(one), onclick: () => show(one.id) })),
      );
      // Not re-rendered during an edit, which would be lost.
      if (!isEdited) details.replaceChildren(...drawPlayer(player, () => show(player.id)));
    };
    main.append(el('div', { class: 'columns' }, list, details));
    return refresh;
  },
};
