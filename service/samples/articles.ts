/*
 * Builds the full record of one news item from its short one. `articleOf` starts with the fields
 * they share, lays over them a kind picked by the number in the id, and last the exceptions for a
 * few ids, so later layers win. News that brings its own content skips both layers. Article bodies
 * are joined from the lists of HTML pieces here, and pictures and media are mostly named by stored
 * file ids.
 */
import { FILES, pictureId } from './files';
import { UPCOMING, type SampleNews } from './news';
import { ODD } from './ODD';

/* What the news service tells of one news alone: most are articles, some are photo sets or web pages. */

const FILE = (name: string) => ({ dentry_id: FILES.document, name });
/**
 * Both attachments share one stored document and differ only in name.
 */
const TABLE = FILE('夏季作业时间表.html');
const FORM = FILE('报名表（请打印后填写，并由部门负责人签字）.html');

const paragraph = (text: string) => `<p>${text}</p>`;

const BEGINNING = [
  '早上七点半，三号车间的灯已经全部亮了。班组长老周沿着黄线走了一圈，把每一台设备的点检表看了一遍，才在交接本上签下名字。',
  '这样的早晨，他们已经重复了一千天。一千天里，没有一起事故，也没有一次违章。',
].map(paragraph);

/**
 * The first picture has a plain address. The second has only a file id in `data-src`, which a
 * browser does not load by itself.
 */
const PICTURES = [
  '<p><img src="/simulator/samples/safety@2x.png" alt="车间"></p>',
  `<p><img data-src="${pictureId(1)}" alt="老周和他的班组"></p>`,
];

const END = [
  '“安全不是运气，是每天多看一眼。”老周说。徒弟们把这句话写在了更衣柜的门上。',
  '下个月，车间将开放参观，欢迎各部门同事报名。',
].map(paragraph);

/**
 * Covers media with and without size, cover or type, and one address that cannot resolve, as
 * `.invalid` is reserved for that.
 */
const MEDIA = [
  `<p><img data-id="${FILES.video}" data-cmp="video" title="车间的一天" width="320" height="180" video-cover="${pictureId(2)}"></p>`,
  `<p><img data-id="${FILES.video}" data-cmp="video" title="没有尺寸和封面的视频"></p>`,
  `<img data-id="${FILES.recording}" data-cmp="audio" title="老周的话">`,
  `<img data-id="${FILES.recording}" data-cmp="audio" audio-type="mp3" title="徒弟们的话，这一段录音的名字长得一行放不下">`,
  `<img data-id="https://nowhere.invalid/a.mp3" data-cmp="audio" title="已经找不到的录音">`,
  '<p><a data-cmp="txvideo" data-id="day-1">另一个网站上的视频</a></p>',
];

const LINKS = [
  '<p><a data-cmp="poll" data-id="7">投票：最安全的班组</a></p>',
  '<p><a data-cmp="activity" data-id="8">活动：参观三号车间</a></p>',
  '<p><a href="https://example.com/safety?from=news">外面的网页</a></p>',
];

/** What a frame inside an article says to the page around it, and to the app. */
const FORGED = `
  const tag = { command: 'onclick tag', payload: { tagId: '1', tagName: '冒充' } };
  const comments = { command: 'comment change', newsId: '7001-0', commentCount: 1, commentList: [{ content: '冒充' }] };
  parent.parent.postMessage(JSON.stringify(tag), '*');
  parent.postMessage(JSON.stringify(comments), '*');`;

/** An article whose every text, script and frame tries to do harm. */
const ODD_ARTICLE = {
  type: 1,
  title: `标题 ${ODD}`,
  source: `来源 ${ODD}`,
  content: `<p id="attempts"></p>
<script>
  for (const [name, attempt] of [['应用', () => parent.document], ['存储', () => localStorage]]) {
    let outcome = '够不着';
    try { attempt(); outcome = '够得着'; } catch {}
    document.querySelector('#attempts').append(name + outcome + ' ');
  }
  setInterval(() => {
    const link = document.createElement('a');
    link.href = 'https://example.com/' + Date.now();
    document.body.append(link);
    link.click();
    normalGoBigPicView([link.href], 0);
  }, 100);
</script>
<iframe width="100%" height="40" srcdoc="<button onclick=&quot;${FORGED}&quot;>Pretend</button>"></iframe>
<a href="https://example.com/open"><font color="#ffffff">${'<table><tr><td>'.repeat(5)}<svg><![CDATA[没有结束`,
  files: [FILE(`附件 ${ODD}`)],
  tags: [42],
  tags_name: [`标签 ${ODD}`],
  tags_icon: [''],
};

/**
 * Three lists matched by position: tag 7 is 人物 and has the only icon. Add to all three or they
 * shift against each other.
 */
const TAGS = {
  tags: [42, 7, 43, 44, 45],
  tags_name: ['安全生产', '人物', '三号车间', '一千天', '参观'],
  tags_icon: ['', pictureId(3), '', '', ''],
};

/**
 * Every third caption is blank, from the third on. Picture ids repeat after eight, so a set of
 * twelve shows the first four twice.
 */
const photos = (count: number, files: readonly object[]) => ({
  type: 2,
  source: '摄影协会',
  files,
  images: Array.from({ length: count }, (_, index) => ({
    url: pictureId(index),
    desc: index % 3 === 2 ? '' : `第${index + 1}张：厂区里的春天，从南门的樱花一直开到三号车间的门口`,
  })),
});

/** By the last digit of a news' position, as its title goes. */
const KINDS: Readonly<Record<number, object>> = {
  4: photos(3, [TABLE, FORM]),
  6: photos(12, [FORM]),
  7: { type: 3, link: '/simulator/samples/notice.html' },
};

/**
 * Only the fields named here are replaced: 7001-1 changes its type and keeps the rest of what its
 * position gave it.
 */
const SPECIAL: Readonly<Record<string, object>> = {
  '7001-0': ODD_ARTICLE,
  '7001-1': { type: 4 },
  '7001-2': photos(2, []),
};

export interface SampleArticle {
  /** The path of a web page. */
  link?: string;
  readonly [field: string]: unknown;
}

export function articleOf(news: SampleNews): SampleArticle {
  const { id, title, publish_time, categories, scope_id, content } = news;
  const told = { id, title, publish_time, categories, scope_id, scope_type: '1' };
  if (content) return { ...told, type: 1, content };
  // The distance from UPCOMING decides. 14 ends in 4 and gives three photos; 15 has no entry in
  // KINDS and gives an article, with media and two attachments because it is odd. Without
  // `Math.abs`, numbers below UPCOMING would leave negative remainders, which match no kind.
  const index = Math.abs(Number(id.split('-')[1]) - UPCOMING);
  const kind = KINDS[index % 10];
  return {
    ...told,
    ...(kind ?? {
      type: 1,
      source: '新闻中心',
      content: [...BEGINNING, ...PICTURES, ...(index % 2 ? MEDIA : []), ...LINKS, ...END].join(''),
      files: index % 2 ? [TABLE, FORM] : [],
      ...TAGS,
    }),
    ...SPECIAL[id],
  };
}
