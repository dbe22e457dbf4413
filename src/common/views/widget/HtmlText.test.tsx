import { render, screen } from '@testing-library/react-native';
import { htmlRuns } from './htmlRuns';
import { HtmlText } from './HtmlText';

test.each([
  ['plain', 'plain'],
  [
    'a &amp;&nbsp;b &ldquo;c&rdquo; &#20013;&#x6587; &none; &constructor; &#x110000;',
    'a &\u00a0b “c” 中文 &none; &constructor; &#x110000;',
  ],
  ['1 < 2 <3 &lt;b&gt;', '1 < 2 <3 <b>'],
  [
    '<P class="a>b">first\n  <i>line</i> </P><p><br/></p>\n<div>third<br>fourth<br></div>',
    'first line \n\nthird\nfourth',
  ],
  ['a<script>if (1 < 2) "</b>"</script>b<!-- <b> --><style>p{}</style>c<img src=x onerror="d">', 'abc'],
  ['a<script>never closed', 'a'],
  ['a <b> b</b> <constructor>c</constructor></strong>', 'a b c'],
])('%j reads %j', (html, text) => {
  render(<HtmlText html={html} testID="text" />);
  expect(screen.getByTestId('text')).toHaveTextContent(text, { normalizer: String });
});

test.each([
  ['quoted', '<a "'.repeat(100_001)],
  ['long', `<${'a'.repeat(1_000_000)}`],
])('tags that never end are no tags, and hold nothing up: %s', (_kind, html) => {
  render(<HtmlText html={html} />);
  expect(screen.getByText(html)).toBeOnTheScreen();
});

test.each([
  ['a long tag', `<${'x'.repeat(200_000)}`],
  ['a long word in a tag', `<img ${'x'.repeat(200_000)}>`],
  ['declarations', '<!'.repeat(100_000)],
])('200 KB of broken markup are read in less than a second: %s', (_kind, html) => {
  const begun = process.cpuUsage();
  htmlRuns(html, { pictures: true });
  expect(process.cpuUsage(begun).user).toBeLessThan(1_000_000);
});

test.each(['<b>x', '<b>x</b>y', '<a href="cmp://a">x</a> ', '<img src="a">'])(
  'much of %j is drawn in few pieces, and loses no word',
  (html) => {
    const runs = htmlRuns(html.repeat(5000), { pictures: true });
    expect(runs.length).toBeLessThan(400);
    expect(Math.max(...runs.map(({ tags }) => tags.length))).toBeLessThan(40);
    const words = html.replace(/<[^>]*>/g, '').repeat(5000);
    expect(runs.map(({ text }) => text).join('')).toBe(words);
  },
);

test('a run looks as the tags around it say, and nothing to read draws nothing', () => {
  const { rerender } = render(<HtmlText html="<h1>一<strong>二<b>三</b></strong>四</h1>五" />);
  const heading = { fontSize: 14, color: '#666666' };
  expect(screen.getByText('一')).toHaveStyle(heading);
  expect(screen.getByText('二')).toHaveStyle({ fontSize: 14, color: '#38adff' });
  expect(screen.getByText('三')).toHaveStyle({ fontSize: 14, color: '#38adff', fontWeight: 'bold' });
  expect(screen.getByText('四')).toHaveStyle(heading);
  expect(screen.getByText('五')).not.toHaveStyle(heading);
  rerender(<HtmlText html="<p> <br></p>" />);
  expect(screen.toJSON()).toBeNull();
});
