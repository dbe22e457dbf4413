/*
 * Builds the pins of a conversation out of a fixed list of messages. The list is made anew on each
 * request, because one picture address needs the origin of the server, and each message is then
 * wrapped with an id, two people and two times that follow from its position. The people are the
 * first two of USERS, read once at loading. Times are counted back from the moment of the call, so
 * two calls give different times for the same pin.
 */
import { BROKEN_FILE, pictureId } from './files';
import { USERS } from './users';

/* Pinned messages, one for each way in which a message can be drawn or left out. */

const [ME = '', OTHER = ''] = USERS.map(({ id }) => id);
/** Of a service; people have lower ids. */
const SERVICE = '481036337151';

const HOUR = 3_600_000;

/**
 * content_type tells how to read content. In the messages made by xml(), content repeats the type
 * in a header before the body.
 */
interface SampleMessage {
  content_type: string;
  content: string;
  data_biz?: string;
  /**
   * Set just where the sender matters; pin() fills in one of the two people otherwise.
   */
  sender_id?: string;
}

/**
 * The blank line after the header separates it from the body, so a reader can split there. The
 * body is inserted as it is: callers escape it themselves, as the link with &amp; in its address
 * does.
 */
const xml = (kind: string, body: string): SampleMessage => ({
  content_type: `${kind}/xml`,
  content: `Content-Type:${kind}/xml\r\n\r\n${body}`,
});
const text = (content: string): SampleMessage => ({ content_type: 'text/plain', content });
/**
 * Name and src go into quoted attributes without escaping, so they must not contain a double
 * quote, & or <. The default size is 2.5 MiB.
 */
const file = (name: string, md5: string, src = pictureId(0), size = 2_621_440) =>
  xml('file', `<file name="${name}" size="${size}" src="${src}" md5="${md5}"/>`);

/** Records that cannot be drawn stand among the others. One has no message at all. */
const messages = (origin: string): readonly (SampleMessage | undefined)[] => [
  text('大家好，周五下午三点在三楼会议室开安全例会，请提前十分钟签到。'),
  file('安全培训总结报告（终稿，请各部门负责人确认后回复）.PDF', '01234567890123456789012345678901'),
  xml('meeting', '<meeting/>'),
  xml('img', `<img src="dentry://${pictureId(0)}" width="640" height="480" mime="jpg" size="20480"/>`),
  {
    content_type: 'rich/xml',
    content: '<div>本周安排：<br/>1. 周一<b>提交周报</b><br/>2. 周三 A &amp; B 两组对接</div>',
  },
  { ...xml('box', '<box/>'), data_biz: 'bonus' },
  xml(
    'link',
    `<link data-href="cmp://com.qz.tov.component.ele-channel/channel?channel_id=course&amp;from=pin"><img src="${pictureId(5)}" mime="png"/><title>新员工入职必读：从第一天到第一个项目</title><summary>八个章节，约四十分钟，学完有测验</summary><from>学习频道</from></link>`,
  ),
  undefined,
  xml(
    'video',
    `<div><img src="${pictureId(6)}" width="480" height="640"/><video src="${pictureId(6)}"/></div>`,
  ),
  { ...text('今晚 22:00 至 23:00 系统维护，期间无法登录。'), sender_id: SERVICE },

  xml('img', `<img src="${pictureId(3)}" width="300" height="200" mime="gif" size="1048577"/>`),
  file('README', '11111111111111111111111111111111', pictureId(1), 1280),
  xml('img', `<img src="${pictureId(2)}" width="1080" height="1920" fullimage="1" mime="png"/>`),
  file('passwords.txt', '../x'),
  xml('img', `<img src="${origin}/simulator/samples/lab@2x.png" width="240" height="168"/>`),
  xml(
    'link',
    '<link data-href="https://example.com/"><title>食堂菜单</title><from>example.com</from></link>',
  ),
  xml('meeting', '<meeting/>'),
  xml('audio', '<audio/>'),
  xml('box', '<box/>'),
  xml('img', `<img src="smiley://hello"/>`),

  file('断在一半.mp3', '22222222222222222222222222222222', BROKEN_FILE, 5_242_880),
  file('通讯录.xlsx', '33333333333333333333333333333333', pictureId(4), 48_128),
  xml(
    'rich',
    `<div>培训场地示意图：<br/><img src="dentry://${pictureId(1)}" width="200" height="120"/></div><div>记得报名<img src="smiley://hello"/><a href="https://example.com/form">填写表格</a>，周三截止。</div>`,
  ),
  file('تقرير الأداء السنوي للموظفين.pdf', '44444444444444444444444444444444', pictureId(7), 2048),
  text('欢迎新同事！'),
];

export interface SamplePin {
  conv_id: string;
  conv_msg_id: number;
  uid: string;
  /**
   * An ISO date, whereas msg_time is a string of milliseconds since the epoch.
   */
  create_time: string;
  msg_time: string;
  msg_info?: SampleMessage;
}

/**
 * Ids and times fall with the index, so the list runs from the newest pin to the oldest. Index 0
 * gets id 9000, pinned now by ME and sent 30 hours ago by OTHER; index 1 gets 8999, pinned five
 * hours ago by OTHER and sent 35 hours ago by ME. The message is spread after sender_id, so a
 * sender of its own wins. A missing message stays undefined.
 */
const pin = (conv_id: string, index: number, msg_info: SampleMessage | undefined): SamplePin => ({
  conv_id,
  conv_msg_id: 9000 - index,
  uid: index % 2 === 0 ? ME : OTHER,
  create_time: new Date(Date.now() - index * 5 * HOUR).toISOString(),
  msg_time: String(Date.now() - (index * 5 + 30) * HOUR),
  msg_info: msg_info && { sender_id: index % 2 === 0 ? OTHER : ME, ...msg_info },
});

/** What is pinned in a conversation at first: nothing in one, very much in another, in all others one of each kind. */
export function pinsOf(conv_id: string, origin: string): readonly SamplePin[] {
  const samples = messages(origin);
  if (conv_id === 'empty') return [];
  // The 25 samples go round twenty times to make 500, with ids from 9000 down to 8501.
  const all =
    conv_id === 'many' ? Array.from({ length: 500 }, (_, index) => samples[index % samples.length]) : samples;
  return all.map((message, index) => pin(conv_id, index, message));
}
