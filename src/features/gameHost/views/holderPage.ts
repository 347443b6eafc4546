import { palette } from '#/theme/palette';

const SIGNS: Record<string, string> = { '&': '&amp;', '"': '&quot;', "'": '&#39;', '<': '&lt;', '>': '&gt;' };
export const escaped = (text: string) => text.replace(/[&"'<>]/g, (sign) => SIGNS[sign]!);

/**
 * A script injected into every game's page: forwards the window's messages to the app. Injecting it again replaces the
 * listener.
 */
export const postMessagePatch = `
  for (const target of [document, window]) target.removeEventListener('message', window.messageListener);
  window.messageListener = ({ data }) => window.ReactNativeWebView.postMessage(data);
  for (const target of [document, window]) target.addEventListener('message', window.messageListener);
  true;`;

export const fullPage = (content: string) => `<!doctype html>
  <meta name="viewport" content="initial-scale=1.0, maximum-scale=1.0">
  <style>
    body { margin: 0; padding: 0; background: ${palette.common[1]} }
    .demo-iframe-holder { position: fixed; inset: 0; width: 100%; height: 100%; overflow: hidden }
    iframe { width: 1px; min-width: 100%; height: 1px; min-height: 100%; border: 0 }
  </style>
  <div class="demo-iframe-holder">${content}</div>`;

/** The HTML page that holds a game in an iframe. Its message listener is installed before the game loads. */
export const holderPage = (address: string) =>
  fullPage(`
    <script>${postMessagePatch}</script>
    <iframe id="game" src="${escaped(address)}" scrolling="no" allow="autoplay; fullscreen"></iframe>`);

/** A script for the holder page that posts a message to the game's iframe. */
export const postToGame = (message: string) =>
  `document.getElementById('game').contentWindow.postMessage(${JSON.stringify(message)}, '*');`;
