/*
 * Pins both repairs made before HTML is drawn: a "<" that opens no known element is escaped, and
 * an address without a protocol gets "https:".
 */
import { keepSigns, nameProtocol } from './keepSigns';

test.each([
  ['<p>HDL<normal, LDL>normal</p>', '<p>HDL&lt;normal, LDL>normal</p>'],
  ['<p>Platelets <LLN<br />repeat in 2 weeks</p>', '<p>Platelets &lt;LLN<br />repeat in 2 weeks</p>'],
  ['nodule <5 mm, a < b', 'nodule &lt;5 mm, a &lt; b'],
])('%s keeps its sign and all that follows', (html, kept) => expect(keepSigns(html)).toBe(kept));

// Capital letters, names with a colon, comments and signs that are already escaped must pass
// untouched.
test.each([
  '<P class="x">one<o:p></o:p> <font color="red">two</font></P><!-- three -->',
  '<iframe src="https://example.com/?a=1" allowfullscreen></iframe>',
  '<h1>K&lt;3</h1>',
])('%s stays as it is', (html) => expect(keepSigns(html)).toBe(html));

// Only an attribute that begins with "//" changes, not a later double slash or the link's text.
test('an address without its protocol gets one', () =>
  expect(nameProtocol('<iframe width="5" src="//a.b/c"></iframe><a href="https://d.e//f">//g</a>')).toBe(
    '<iframe width="5" src="https://a.b/c"></iframe><a href="https://d.e//f">//g</a>',
  ));
