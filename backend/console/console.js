/*
 * Shows the section that the URL's hash names, or the players if it names none, and keeps it up to
 * date. `open` draws it and stores its refresh function, which `keepFresh` calls again 1.5 seconds
 * after the last call has ended.
 */
import { el } from './parts.js';
import { events } from './sections/events.js';
import { faults } from './sections/faults.js';
import { flags } from './sections/flags.js';
import { mails } from './sections/mails.js';
import { phone } from './sections/phone.js';
import { players } from './sections/players.js';
import { purchases } from './sections/purchases.js';
import { requests } from './sections/requests.js';
import { settings } from './sections/settings.js';

/**
 * The page's sections by their key in the URL. Each renders itself and may return a refresh function, which is polled
 * while it is open.
 */
const SECTIONS = { players, phone, purchases, mails, requests, events, faults, flags, settings };

const nav = document.querySelector('nav');
let refresh;

const open = async () => {
  const name = location.hash.slice(1);
  const current = SECTIONS[name] ? name : 'players';
  const links = Object.entries(SECTIONS).map(([key, { title }]) =>
    el('a', { href: `#${key}`, 'aria-current': key === current && 'page' }, title),
  );
  nav.replaceChildren(...links);
  const page = el('div');
  document.querySelector('main').replaceChildren(page);
  // Stops the polling of the section that has just been removed.
  refresh = undefined;
  const next = await SECTIONS[current].draw(page);
  // Drawing may wait for the server. If another section was opened meanwhile, this one must not
  // take over the polling.
  if (!page.isConnected) return;
  refresh = next;
  await next?.();
};

const keepFresh = async () => {
  // A failed refresh must not end the loop.
  if (!document.hidden) await refresh?.().catch(() => {});
  setTimeout(() => void keepFresh(), 1500);
};

addEventListener('hashchange', () => void open());
await open();
await keepFresh();
