import { query } from '~/base/address';
import { AppConfig } from '~/base/config';
import { ThemeColors } from '~/ui/theme';

/** The message that the page sends to the app when the user closes the chat. */
export const CLOSE = 'close';

/** If the messenger hasn't loaded after this time, in milliseconds, the page shows a button that leads back. */
const PATIENCE = 5000;

const { zofRed, white } = ThemeColors;

const style = `
  html, body { height: 100%; margin: 0 }
  body { display: flex; flex-direction: column; align-items: center; justify-content: center; gap: 32px }
  svg { width: 64px; animation: beat 1.2s infinite }
  button { padding: 14px 24px; font: 16px sans-serif; color: ${white}; background: ${zofRed}; border: 0; border-radius: 11px }
  [hidden] { display: none }
  @keyframes beat { 0%, 60%, 100% { transform: scale(0.85) } 30% { transform: scale(1) } }`;

const script = `
  var isLoaded = false;
  var back = document.getElementById('back');
  function close() { window.ReactNativeWebView.postMessage('${CLOSE}'); }
  back.onclick = close;
  setTimeout(function () { back.hidden = isLoaded; }, ${PATIENCE});
  document.addEventListener('DOMContentLoaded', function () {
    if (!window.zE) return;
    zE(function () {
      isLoaded = true;
      zE('messenger', 'logoutUser');
      zE('messenger', 'open');
      zE('messenger:on', 'close', close);
    });
  });`;

/** The HTML of a page that contains only the help desk's messenger, with a new conversation each time. */
export function chatPage(): string {
  const loader = `${AppConfig.liveChatAssetsURL}ekr/snippet.js${query({ key: AppConfig.liveChatWidgetKey })}`;
  return `<!doctype html><html lang="es"><head><meta charset="utf-8"><title>Chat</title>
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <style>${style}</style>
    <script id="ze-snippet" src="${loader}"></script></head>
    <body>
      <svg viewBox="0 0 24 24" role="img" aria-label="Cargando"><path fill="${zofRed}" d="M12 21C5 15 2 12 2 8a5 5 0 0 1 10-2 5 5 0 0 1 10 2c0 4-3 7-10 13z"/></svg>
      <button id="back" hidden>Volver a la app</button>
      <script>${script}</script>
    </body></html>`;
}
