/*
 * Checks for each kind of address both the answer of `mayLoad` and what it did on the way: `done`
 * collects whether it asked the caller or handed the address to `openUrl`, which is mocked. An
 * empty list means that it decided alone.
 */
import { mayLoad } from './pageRequest';
import * as system from './openUrl';

const start = 'https://zof.test/chat.html';

test.each([
  ['a link, on Android', { url: 'https://zof.test/ayuda' }, false, ['asked']],
  ['a link, on an iPhone', { url: 'https://zof.test/ayuda', isTopFrame: true }, false, ['asked']],
  ['the first page', { url: 'https://zof.test/chat.html?a=1', isTopFrame: true }, true, []],
  ['a frame of another site', { url: 'https://otra.test/', isTopFrame: false }, true, []],
  ['a frame that is written in the page', { url: 'about:srcdoc', isTopFrame: false }, true, []],
  ['a frame with content of its own, on Android', { url: 'blob:https://otra.test/5f1c' }, true, []],
  ['a call from a frame', { url: 'tel:08105550199', isTopFrame: false }, false, ['outside']],
  ['a messenger', { url: 'whatsapp://send?text=hola', isTopFrame: true }, false, ['outside']],
])('a web page opens %s', (_, request, isAllowed, happened) => {
  const done: string[] = [];
  jest.spyOn(system, 'openUrl').mockImplementation(async () => void done.push('outside'));
  // Refuses, so that an allowed address can't owe its answer to this function. If it were left
  // out, `mayLoad` would allow other sites too.
  const mayOpen = () => {
    done.push('asked');
    return false;
  };
  expect([mayLoad(request, start, mayOpen), done]).toEqual([isAllowed, happened]);
});
