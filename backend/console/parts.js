/** Creates an element with attributes, listeners ("onclick") and children. Strings are never parsed as HTML. */
export const el = (name, attributes = {}, ...children) => {
  const element = document.createElement(name);
  for (const [key, value] of Object.entries(attributes)) {
    if (key.startsWith('on') || key === 'value') element[key] = value;
    else if (value !== false && value !== undefined) element.setAttribute(key, value === true ? '' : value);
  }
  element.append(...children);
  return element;
};

let hiding;
/** Shows a toast for a few seconds. */
export const say = (text) => {
  const output = document.querySelector('output');
  output.textContent = text;
  clearTimeout(hiding);
  hiding = setTimeout(() => output.replaceChildren(), 4000);
};

/** Calls the console API. An error is shown and thrown. */
export const call = async (path, method = 'GET', body) => {
  const reply = await fetch(`/console/api/${path}`, {
    method,
    headers: body && { 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  });
  const answer = await reply.json();
  if (reply.ok) return answer;
  say(answer.error);
  throw new Error(answer.error);
};

export const pretty = (value) => JSON.stringify(value, null, 2);
export const timeOf = (at) => new Date(at).toLocaleTimeString();
export const card = (title, ...children) => el('section', { class: 'card' }, el('h2', {}, title), ...children);
export const row = (...children) => el('div', { class: 'row' }, ...children);
export const button = (label, onclick, kind = '') => el('button', { type: 'button', class: kind, onclick }, label);

/** A labelled input. */
export const field = (label, value = '', attributes = {}) => {
  const input = el('input', { value, ...attributes });
  return { input, label: el('label', {}, label, input) };
};

export const choice = (label, options) => {
  const input = el('select', {}, ...options.map(([value, text]) => el('option', { value }, text)));
  return { input, label: el('label', {}, label, input) };
};

const isRecord = (value) => typeof value === 'object' && value !== null && !Array.isArray(value);
/**
 * The edited fields. Removed ones become null. An edited record is whole, since the server replaces some records: what the
 * edit has left alone in it comes from `current`, the server's latest state.
 */
export const changesBetween = (before, after, current = before) => {
  const names = Object.keys({ ...before, ...after });
  const changes = names.flatMap((name) => {
    const [then, now = null] = [before[name], after[name]];
    if (JSON.stringify(then) === JSON.stringify(now)) return [];
    const latest = current[name];
    const isEdited = [then, now, latest].every(isRecord);
    return [[name, isEdited ? { ...latest, ...changesBetween(then, now, latest) } : now]];
  });
  return Object.fromEntries(changes);
};

/** A JSON text area with a button that passes the parsed value to `onsave`. */
export const editor = (value, action, onsave) => {
  const area = el('textarea', {
    rows: Math.min(26, pretty(value).split('\n').length + 1),
    value: pretty(value),
    spellcheck: 'false',
  });
  const save = async () => {
    let record;
    try {
      record = JSON.parse(area.value);
      if (!isRecord(record)) throw new Error('it must begin with {');
    } catch (error) {
      say(`This is no JSON record: ${error.message}`);
      return;
    }
    await onsave(record);
  };
  return el('div', {}, area, row(button(action, save, 'main')));
};

/**
 * A live log, newest first. `lineOf` returns an entry's summary, `textOf` its expanded text, and `isDone` whether it is
 * final.
 */
export const journal = (path, { lineOf, textOf, isDone = () => true, empty }) => {
  const root = el('div', { class: 'card journal' }, el('p', {}, empty));
  const shown = new Map();
  let from = 0;
  const refresh = async () => {
    const entries = await call(`${path}?since=${from}`);
    if (entries.length && !shown.size) root.replaceChildren();
    for (const entry of entries) {
      const item = shown.get(entry.id) ?? el('details');
      item.replaceChildren(
        el('summary', {}, el('small', {}, timeOf(entry.at)), ...lineOf(entry)),
        el('pre', {}, textOf(entry)),
      );
      if (!shown.has(entry.id)) root.prepend(item);
      shown.set(entry.id, item);
    }
    const open = entries.find((entry) => !isDone(entry));
    from = open ? open.id - 1 : (entries.at(-1)?.id ?? from);
  };
  return { root, refresh };
};
