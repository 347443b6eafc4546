/*
 * Draws a modal question in plain DOM elements and resolves a promise with the answer of the
 * clicked button. Asking builds the veil, the box, the texts and the buttons, makes the rest of
 * the page inert, and then shows the veil and moves the focus into the box. A click undoes this
 * before the promise resolves, so the caller continues on a usable page.
 */
import type { AlertButton, AskInAlert } from './types';

const VEIL =
  'position:fixed;inset:0;z-index:2147483000;display:flex;align-items:center;justify-content:center;background:#0007';
const BOX = `width:min(320px,86vw);max-height:92vh;overflow:auto;border-radius:18px;outline:0;background:#f7f7f9;color:#16161a;
  text-align:center;font:15px/1.35 system-ui,sans-serif;box-shadow:0 12px 48px #000a`;
/**
 * With short texts two buttons share a row, and a third wraps and grows to the full width.
 */
const BUTTON = `flex:1 1 auto;min-width:50%;min-height:46px;padding:8px;border:0;border-top:1px solid #d5d5da;
  background:none;color:#0a6cf0;font:inherit;font-size:16px;cursor:pointer`;

const element = (tag: string, style: string, text = '') => {
  const made = document.createElement(tag);
  made.style.cssText = style;
  // Set as text, so markup in a title or message is shown as written.
  made.textContent = text;
  return made;
};

/** The simulated phone's version of the native alert. */
export const askInAlert: AskInAlert = ({ title, message, buttons }) =>
  new Promise((resolve) => {
    const veil = element('div', VEIL);
    const box = element('div', BOX);
    const texts = element('div', 'padding:20px 18px;overflow-wrap:anywhere');
    const row = element('div', 'display:flex;flex-wrap:wrap');
    // An open popup would take the focus back, and no key could press the alert's buttons.
    const behind = [...document.body.querySelectorAll<HTMLElement>(':scope > :not([inert])')];
    // `behind` holds only what was not inert before, so closing wakes just that. A second alert
    // disables the first one's veil and gives it back, while the page below both stays inert.
    const setInert = (isInert: boolean) => behind.forEach((other) => (other.inert = isInert));
    const draw = ({ text, answer, isCancel }: AlertButton<Parameters<typeof resolve>[0]>) => {
      const button = element('button', BUTTON + (isCancel ? '' : ';font-weight:600'), text);
      button.addEventListener('click', () => {
        veil.remove();
        setInert(false);
        resolve(answer);
      });
      return button;
    };

    box.setAttribute('role', 'alertdialog');
    box.setAttribute('aria-modal', 'true');
    box.setAttribute('aria-label', title);
    texts.append(element('div', 'font-weight:600;font-size:17px', title));
    if (message) texts.append(element('div', 'margin-top:6px', message));
    row.append(...buttons.map(draw));
    box.append(texts, row);
    veil.append(box);
    setInert(true);
    document.body.append(veil);
    // A `div` takes the focus only with a tab index; -1 keeps it out of the Tab order.
    box.tabIndex = -1;
    box.focus();
  });
