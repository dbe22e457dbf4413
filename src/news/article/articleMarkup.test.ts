import { handleSpecialTag, parse_news_image } from './articleMarkup';

const CS = 'https://cs/';
const ID = '5a3e9c00-0000-4000-8000-000000000001';
const OTHER = '5a3e9c00-0000-4000-8000-000000000002';
const STORED = `https://cs/download?dentryId=${ID}`;

test.each([
  ['', ''],
  [
    '<a data-cmp="poll" data-id="7">投票</a><a data-cmp="activity" data-id="8<">报名</a>',
    '<a href="javascript:void(0)" pageUrl="cmp://com.qz.social.vote/VoteDetail?voteId=7">投票</a>' +
      '<a href="javascript:void(0)" pageUrl="cmp://com.qz.social.activity/actDetail?actId=8&lt;">报名</a>',
  ],
  ['<a data-id="7" data-cmp="poll">投票</a>', '<a data-id="7" data-cmp="poll">投票</a>'],
  [
    'a<a data-cmp="txvideo" data-id="v1">看</a>b',
    'a<iframe frameborder="0" width="340" height="280" src="https://player?vid=v1&tiny=0&auto=0" allowfullscreen></iframe>b',
  ],
])('links to outside things: %s', (html, expected) => {
  expect(handleSpecialTag(html, 'https://player')).toBe(expected);
});

test('without a player the videos of another site stay links', () => {
  const link = '<a data-cmp="txvideo" data-id="v1">看</a>';
  expect(handleSpecialTag(link)).toBe(link);
});

test.each([
  ['an address', '<img alt="a" src="https://a/%E5%9B%BE.png?a=1&amp;b=2">', 'https://a/图.png?a=1&amp;b=2'],
  ['broken escapes', '<IMG src="https://a/100%.png">', 'https://a/100%.png'],
  ['escaped quotes', '<img src="https://a/%22onload=x">', 'https://a/&quot;onload=x'],
  ['a stored picture', `<img data-src='${ID}'>`, `${STORED}&size=960`],
])('a picture with %s waits for the app', (_name, html, address) => {
  const shown = parse_news_image(html, CS);
  expect(shown).toContain(` esrc="${address}"`);
  expect(shown).not.toContain(' src=');
});

test('a picture that the article itself holds waits for nobody', () => {
  const picture = '<img src="data:image/png;base64,AA==">';
  expect(parse_news_image(picture, CS)).toBe(picture);
});

test('pictures in links leave the viewer alone where files are stored', () => {
  const link = `<a href="#"><img onclick="normalGoBigPicView(['a'], 0)" alt="a"></a>`;
  expect(parse_news_image(link, CS)).toBe(link);
  expect(parse_news_image(`${link}<img data-src="${ID}">`, CS)).toContain('<a href="#"><img alt="a"></a>');
});

test.each([
  [
    `data-id="${ID}" title="T"`,
    `src="${STORED}&size=960&attachment=true" width="730" height="547.5" title="T"`,
  ],
  ['data-id="http://a/b.mp4" height="9" width="16"', 'src="http://a/b.mp4" width="730" height="410.625"'],
])('a video with %s', (attributes, expected) => {
  const shown = parse_news_image(`<img ${attributes} data-cmp="video" video-cover="${OTHER}">rest`, CS);
  expect(shown).toContain(`<video ${expected}`);
  expect(shown).toMatch(
    new RegExp(`poster="https://cs/download\\?dentryId=${OTHER}&size=960"></video>rest$`),
  );
});

test('recordings get players, each with its own address and title', () => {
  const tags = [
    `<img data-id='${OTHER}' data-cmp="audio">`,
    `<img data-id="${ID}" data-cmp="audio" audio-type="mp3" title="一 &amp; 二">`,
    `<img data-id="${ID}" data-cmp="audio" audio-type="amr">`,
    `<img data-id="https://a/b.ogg" data-cmp='audio'>`,
  ];
  const shown = parse_news_image(tags.join('|'), CS).split('|');
  expect(shown[0]).toBe(tags[0]);
  expect(shown[1]).toContain('<p class="title">一 &amp; 二</p>');
  expect(shown.slice(1).map((player) => /src="(.*?)"/.exec(player)?.[1])).toEqual([
    STORED,
    `${STORED}&attribute=mp3&attachment=true&name=audio.mp3`,
    'https://a/b.ogg',
  ]);
});

test.each([
  '<img ',
  '<img data-id="1" data-cmp="audio" ',
  '<img data-cmp="video" title="',
  '<img src="a',
  '<a data-cmp="poll" data-id="1">a',
])('an article that only begins things holds nobody up: %s', (beginning) => {
  const html = beginning.repeat(400_000 / beginning.length);
  const start = performance.now();
  parse_news_image(handleSpecialTag(html), CS);
  expect(performance.now() - start).toBeLessThan(2000);
});
