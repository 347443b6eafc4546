/*
 * Plays the outside world for the simulated phone: it sends pushes, links and install data, and
 * taps on notifications. All of them go through `send` as messages with a kind and data. The
 * pending notifications are polled from the server and drawn anew only when they have changed.
 */
import { button, call, card, choice, el, field, row, say } from '../parts.js';

/** The messages that a phone can receive from outside, with an example of each. */
const MESSAGES = {
  push: ['A push', { deeplink: 'promo/casino/SPRING25' }],
  pushBonus: ['A push with a bonus link', { deeplink: 'bonus/casino/77/ab12' }],
  pushPlain: ['A push without a link: new offers', {}],
  link: ['A tapped link', { promo_code: 'SPRING25' }],
  linkBonus: ['A tapped bonus link', { blink_id: '77', blink_hash: 'ab12' }],
  install: ['Where the install came from', { is_first_launch: 'true', aff_id: 'partner' }],
};
/**
 * Several examples share one kind: 'pushBonus' and 'pushPlain' are both sent as 'push'. A key must
 * therefore begin with its kind in small letters, followed by a capital or nothing.
 */
const kindOf = (name) => name.match(/^[a-z]+/)[0];

const send = async (message) => {
  const { delivered } = await call('devices/messages', 'POST', message);
  say(delivered ? 'The app has it.' : 'No app is open: the next one that opens is started by it.');
};

/**
 * The tap names the device as well as the notification, since the list mixes those of all devices.
 */
const drawNotification = (device, { id, title, message, date }, refresh) => {
  const tap = async () => {
    await send({ device, kind: 'tap', data: { id } });
    await refresh();
  };
  return el(
    'div',
    { class: 'row' },
    button('Tap', tap),
    el('span', {}, el('b', {}, title), ' ', message, el('br'), el('small', {}, new Date(date).toLocaleString())),
  );
};

/** Simulates pushes, links and notifications. */
export const phone = {
  title: 'Phone',
  draw(main) {
    const kind = choice(
      'What comes',
      Object.entries(MESSAGES).map(([name, [title]]) => [name, title]),
    );
    const data = field('What it carries', '', { style: 'width: min(520px, 80vw)' });
    // Choosing a kind overwrites the text with its example, including anything typed before.
    const example = () => (data.input.value = JSON.stringify(MESSAGES[kind.input.value][1]));
    kind.input.addEventListener('change', example);
    example();
    const deliver = async () => {
      let record;
      try {
        record = JSON.parse(data.input.value);
      } catch (error) {
        // Bad JSON is reported here and nothing is sent.
        say(`This is no JSON: ${error.message}`);
        return;
      }
      await send({ kind: kindOf(kind.input.value), data: record });
    };

    let shown;
    const pending = el('div');
    const refresh = async () => {
      const devices = await call('devices');
      // Compares only what is drawn, so other changes to a device do not replace the buttons while
      // somebody is about to press one.
      const now = JSON.stringify(devices.map(({ id, notifications }) => [id, notifications]));
      if (now === shown) return;
      shown = now;
      const lines = devices.flatMap(({ id, notifications }) =>
        notifications.map((notification) => drawNotification(id, notification, refresh)),
      );
      pending.replaceChildren(
        ...(lines.length ? lines : [el('p', {}, 'None. What the app schedules will stand here.')]),
      );
    };
    main.append(
      card('Send to the phone', row(kind.label, data.label, button('Send', deliver, 'main'))),
      card('Notifications that are pending', pending),
    );
    return refresh;
  },
};
