/*
 * Draws alerts and choice lists as page elements in a browser. Both build their buttons and pass
 * them to one function, which puts the card in a layer, listens to the back key and takes both
 * away again when the dialog closes. An alert reports through its buttons' handlers, a choice
 * through its promise.
 */
import type { AlertButton, SystemDialogs } from './alert.types';
import { onBack } from './back.web';
import { openLayer } from './layer.web';

const font = 'font-family:system-ui,sans-serif;color:rgb(65,64,66);';
const button = `${font}padding:0 12px;border:0;background:none;cursor:pointer;`;
const styles = {
  dim: 'flex:1;min-height:0;display:flex;align-items:center;justify-content:center;padding:20px;background:rgba(0,0,0,0.5)',
  card: 'box-sizing:border-box;width:300px;max-height:100%;overflow:auto;padding:8px;border-radius:14px;background:#fff',
  title: `${font}margin:12px 12px 8px;font-size:18px;line-height:24px;font-weight:600`,
  message: `${font}margin:0 12px 8px;font-size:15px;line-height:21px;white-space:pre-line;overflow-wrap:anywhere`,
  row: 'display:flex;flex-wrap:wrap;justify-content:flex-end',
  rowButton: `${button}min-width:64px;min-height:44px;font-size:15px;font-weight:600`,
  list: 'display:flex;flex-direction:column',
  listButton: `${button}min-height:48px;font-size:16px;text-align:left`,
};

/**
 * Strings are appended as text nodes, so markup in a title or message shows up literally.
 */
function element(tag: string, style: string, ...content: (string | Node)[]): HTMLElement {
  const made = document.createElement(tag);
  made.style.cssText = style;
  made.append(...content);
  return made;
}

/**
 * Shows a card over the page until one of its buttons is pressed. With `leave`, the back key closes the card
 * too, and so does a press beside a list; then `leave` is called.
 */
function open(look: 'row' | 'list', texts: Node[], buttons: AlertButton[], leave?: () => void): void {
  const close = (then?: () => void) => {
    // The handler and the layer go before the callback runs, so a callback that opens another
    // dialog starts from a closed one.
    ignoreBack();
    closeLayer();
    then?.();
  };
  const drawn = buttons.map(({ text, onPress }) => {
    const made = element('button', styles[`${look}Button`], text);
    made.onclick = () => close(onPress);
    return made;
  });
  const card = element('div', styles.card, ...texts, element('div', styles[look], ...drawn));
  const dim = element('div', styles.dim, card);
  // Presses on the card bubble up to here too; only one on the dimmed area itself closes the list.
  if (look === 'list') dim.onclick = ({ target }) => target === dim && close(leave);
  // Registered even without `leave`: the back key then does nothing, instead of leaving the page
  // under the dialog.
  const ignoreBack = onBack(() => leave && close(leave));
  const closeLayer = openLayer(
    element('div', '', dim),
    'alertdialog',
    look === 'list' ? 'Opciones' : undefined,
  );
}

export const showAlert: SystemDialogs['showAlert'] = (title, message, buttons = [{ text: 'OK' }]) => {
  const texts = [element('h2', styles.title, title)];
  if (message) texts.push(element('p', styles.message, message));
  // The back key counts as the cancel button, or as the only button. Two buttons without a cancel
  // style give undefined, so the user must press one.
  const cancel =
    buttons.find(({ style }) => style === 'cancel') ?? (buttons.length === 1 ? buttons[0] : undefined);
  open('row', texts, buttons, cancel && (() => cancel.onPress?.()));
};

export const choose: SystemDialogs['choose'] = (options) =>
  new Promise((resolve) => {
    const buttons = options.map((text) => ({ text, onPress: () => resolve(text) }));
    open('list', [], buttons, () => resolve(undefined));
  });
