import { editorFilter } from './editorFilter';

test.each([
  ['', '<p></p>'],
  [`<b>"it's"</b> & more`, '&lt;b&gt;&quot;it&#39;s&quot;&lt;/b&gt; &amp; more'],
  ['a\nb\n\nc\n\n\nd', 'a<br>b</p><p>c</p><p><br>d'],
  ['a\r\nb\r\n\r\nc', 'a</p><p>b</p><p>c'],
  ['a  b   c\t\td', 'a &nbspb &nbsp c &nbspd'],
  ['see cmp://x/y?a=1&b=2 there', 'see <a href="cmp://x/y?a=1&amp;b=2">cmp://x/y?a=1&amp;b=2</a> there'],
])('%j becomes %s', (text, html) => {
  expect(editorFilter(text)).toBe(html);
});
