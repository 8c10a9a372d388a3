/*
 * Checks runsOf in two ways: first the joined text, no matter how it is split into runs, then the
 * style and link of single runs.
 */
import { runsOf } from './html';

const textOf = (html: string) =>
  runsOf(html)
    .map(({ text }) => text)
    .join('');

// Neighbouring breaks don't add up, the larger number counts: between two paragraphs there are 2,
// not 4. Those at the end are dropped, since no text follows. Entities are decoded once, and
// unknown names stay as written.
test.each([
  ['Hola<br>chau', 'Hola\nchau'],
  ['<div class="c" dir="auto">\n  <p>Uno</p>\n\n  <p>Dos<br></p>\n</div>', 'Uno\n\nDos'],
  ['Mirá:<ul><li>a</li><li>b</li></ul>fin', 'Mirá:\n\n• a\n• b\n\nfin'],
  [
    'a &lt;b&gt; &amp;amp; &#241; &#xF1; &oacute; &Ntilde; &nada; &#999999;',
    'a <b> &amp; ñ ñ ó Ñ &nada; \u{F423F}',
  ],
  ['1 < 2<img src="x"><!-- no --><script>alert(1)</script>', '1 < 2'],
  ['un <b>gran</b> <i>día</i>', 'un gran día'],
])('%s', (html, text) => {
  expect(textOf(html)).toBe(text);
});

test('a picture in an answer is not lost', () => {
  const runs = runsOf('Mirá:<p><img alt="" src="https://x.test/a.png?b=1&amp;c=2"></p>');
  expect(runs.at(-1)).toMatchObject({ text: 'Ver imagen ', link: 'https://x.test/a.png?b=1&c=2' });
});

// Bold outlasts the link, because each ends with its own tag.
test('what is bold, and where links lead', () => {
  const runs = runsOf('<strong>a <a href="https://x.test/?a=1&amp;b=2">b</a></strong> c');
  expect(runs).toMatchObject([
    { text: 'a ', bold: true, link: undefined },
    { text: 'b', bold: true, link: 'https://x.test/?a=1&b=2' },
    { text: ' c', bold: false, link: undefined },
  ]);
});
