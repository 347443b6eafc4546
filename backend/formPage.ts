/*
 * Builds a whole HTML document as one string, with its styles and script inline, so that the
 * markup refers to no other file. The caller supplies the texts, inputs and buttons, and parts
 * that are left out draw nothing. Texts and values go through `escape` on their way into the
 * markup, while names and actions are inserted as written. The script lets the form be submitted
 * once for each time the page is shown.
 */
import { buildConfig } from '../config/edition';

/**
 * Needs an entry for every character in the pattern of `escape`; a character without one would
 * come out as the word "undefined".
 */
const SIGNS: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };
/**
 * Works in a single pass, so the ampersand of a new entity is not replaced again. Quotes are
 * included because the results also stand inside attribute values.
 */
const escape = (text: string) => text.replaceAll(/[&<>"']/g, (sign) => SIGNS[sign]!);

/**
 * `name` is the key under which the input is submitted, and it must be a plain identifier.
 */
export type Field = { name: string; label: string; type: 'email' | 'password' | 'text'; value?: string };

type FormPage = {
  /**
   * Shown both as the browser's title and as the heading.
   */
  title: string;
  /**
   * One paragraph of plain text; markup in it would show as typed.
   */
  text?: string;
  /** The error message, when the form is shown again. */
  problem?: string;
  fields?: Field[];
  /** Hidden fields, submitted with the form. */
  hidden?: Record<string, string>;
  /** The first is the default for the Enter key. Each submits its name as `action`. */
  buttons?: [action: string, label: string][];
};

/**
 * The golden `button:first-child` marks the same button that the Enter key presses.
 */
const STYLE = `
:root { color-scheme: dark }
* { box-sizing: border-box }
body { margin: 0; min-height: 100vh; display: grid; place-items: center; padding: 16px;
  background: radial-gradient(circle at 50% 0, #4b2a72, #160d26 70%); color: #fff; font: 16px/1.4 system-ui, sans-serif }
main { width: min(420px, 100%); padding: 20px 24px; border-radius: 16px; background: #ffffff14; box-shadow: 0 12px 40px #0008 }
small { color: #e7c873; font-weight: 600; letter-spacing: .04em }
h1 { margin: 2px 0 8px; font-size: 22px; line-height: 1.2 }
p { margin: 0 0 12px }
.problem { color: #ffb4b4 }
label { display: block; margin-bottom: 10px; font-size: 14px }
input { display: block; width: 100%; margin-top: 3px; padding: 10px; border: 1px solid #ffffff40; border-radius: 8px;
  background: #0006; color: #fff; font: inherit }
div { display: flex; flex-wrap: wrap; gap: 10px; margin-top: 14px }
button { flex: 1 1 140px; min-height: 44px; border: 0; border-radius: 22px; background: #ffffff26; color: #fff; font: inherit; cursor: pointer }
button:first-child { background: linear-gradient(#f4d57e, #c8912c); color: #241508; font-weight: 700 }
:focus-visible { outline: 2px solid #e7c873; outline-offset: 2px }
`;

/**
 * The input sits inside its label, so the two need no matching ids. The browser checks `required`
 * before it fires the submit event, so an empty field does not use up the script's one submission.
 */
const drawField = ({ name, label, type, value = '' }: Field) =>
  `<label>${escape(label)}<input name="${name}" type="${type}" value="${escape(value)}" required></label>`;

/** A small web page outside the app, with a form that submits to its own URL. */
export const formPage = ({ title, text, problem, fields = [], hidden = {}, buttons = [] }: FormPage) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${escape(title)}</title>
<style>${STYLE}</style>
<main>
<small>${escape(buildConfig().APPLICATION_NAME ?? '')}</small>
<h1>${escape(title)}</h1>
${text ? `<p>${escape(text)}</p>` : ''}
${problem ? `<p class="problem" role="alert">${escape(problem)}</p>` : ''}
<form method="post">
${Object.entries(hidden)
  .map(([name, value]) => `<input type="hidden" name="${name}" value="${escape(value)}">`)
  .join('\n')}
${fields.map(drawField).join('\n')}
<div>${buttons.map(([action, label]) => `<button name="action" value="${action}">${escape(label)}</button>`).join('')}</div>
</form>
</main>
<script>
// A second press, while the reply is slow, would show its refusal instead of the first one's success.
let isSent = false;
document.forms[0].onsubmit = () => !isSent && (isSent = true);
// The browser's Back may bring the page back as it was left.
onpageshow = () => { isSent = false; };
</script>
</html>
`;
