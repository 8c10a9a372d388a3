// Replaces the messenger of the help desk. It knows the commands that the app uses, and shows links that lead
// back into the app.
(() => {
  // `document.currentScript` is only set while the script first runs, so the origin is read here
  // and not in a handler. The links then lead to the server that sent this script, whatever page
  // it is loaded in.
  const site = new URL(document.currentScript.src).origin;
  const listeners = {};
  let isOpen = false;
  const chat = document.createElement('section');

  const style = `
    .chat { position: fixed; inset: 0; display: flex; flex-direction: column; font: 16px/1.5 system-ui, sans-serif; color: #333; background: #fff }
    .chat header { display: flex; align-items: center; justify-content: space-between; padding: 12px 16px; color: #fff; background: #03363d }
    .chat button { min-width: 44px; min-height: 44px; font: inherit; color: inherit; background: none; border: 0 }
    .chat main { flex: 1; overflow: auto; padding: 16px }
    .chat p { width: fit-content; max-width: 85%; margin: 0 0 8px; padding: 10px 14px; border-radius: 16px; background: #eee; overflow-wrap: anywhere }
    .chat p.mine { margin-left: auto; color: #fff; background: #03363d }
    .chat form { display: flex; gap: 8px; padding: 12px 16px; border-top: 1px solid #ddd }
    .chat input { flex: 1; min-width: 0; padding: 10px 14px; font: inherit; border: 1px solid #aaa; border-radius: 20px }`;

  // Needs the `main` that `draw` creates. Text is set with `textContent`, so markup typed by the
  // user shows up as plain characters.
  function say(text, className = '') {
    const bubble = document.createElement('p');
    bubble.className = className;
    bubble.textContent = text;
    chat.querySelector('main').append(bubble);
  }

  function draw() {
    chat.className = 'chat';
    // Opening again rebuilds the whole content, so earlier messages are gone and the handlers
    // below have to be set on the new elements.
    chat.innerHTML = `<style>${style}</style>
      <header><b>Atención al cliente</b><button aria-label="Cerrar chat">✕</button></header>
      <main>
        <p>Hola! Soy Carla. En qué te ayudo?</p>
        <p><a href="${site}/ayuda/nueva-consulta?subject=compra_pago&order=10023417">Crear una consulta</a></p>
        <p><a href="${site}/hc/es/signin?return_to=%2Fhc%2Fes%2Frequests">Ver mis consultas</a></p>
        <p><a href="${site}/hc/es/articles/360056405332">Cómo puedo pagar mi compra?</a></p>
      </main>
      <form><input aria-label="Mensaje" placeholder="Escribí un mensaje" /><button aria-label="Enviar mensaje">➤</button></form>`;
    chat.querySelector('header button').onclick = () => {
      chat.remove();
      isOpen = false;
      // The app may not have registered a listener for closing, hence the optional call.
      listeners.close?.();
    };
    chat.querySelector('form').onsubmit = (event) => {
      // Without this the browser would submit the form and reload the page.
      event.preventDefault();
      const input = event.target.querySelector('input');
      if (!input.value.trim()) return;
      say(input.value, 'mine');
      input.value = '';
      // The third argument is passed on to `say`, whose class stays empty, so the answer appears
      // on the left.
      setTimeout(say, 800, 'Gracias, ya lo reviso.');
    };
    // The app can't see which link is pressed inside a frame, so the page reports it.
    chat.querySelector('main').onclick = (event) => {
      const link = event.target.closest('a');
      // Outside a frame the link is followed as usual.
      if (!link || parent === window) return;
      event.preventDefault();
      parent.postMessage(JSON.stringify({ link: link.href }), '*');
    };
    document.body.append(chat);
    isOpen = true;
  }

  window.zE = (command, name, listener) => {
    // A function is run after 300 ms. For events, one listener is kept per name, and a later one
    // replaces it. Opening twice does nothing the second time, and unknown commands are ignored.
    if (typeof command === 'function') setTimeout(command, 300);
    else if (command === 'messenger:on') listeners[name] = listener;
    else if (command === 'messenger' && name === 'open' && !isOpen) draw();
  };
})();
