import { useState } from 'react';
import { UIManager } from 'react-native';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { fakeHost, openedPages } from '#/host/testing/fakeHost';
import HostText from './bodies/IMCGroupStickRichTextNativeComponent';
import { readFile } from './bodies/readFile';
import { IMGSMessageCell } from './IMGSMessageCell';
import { messageWithData } from './records';

const PIN_TIME = '2020-01-02 03:04';

const messageOf = (content_type: string, content: string, sender_id?: string | number) => {
  const message = messageWithData({
    conv_id: 1,
    conv_msg_id: 2,
    create_time: PIN_TIME,
    msg_info: { content_type, content, sender_id },
  });
  if (!message) throw new Error(`No message of ${content_type}`);
  return message;
};

/** The row of a message in a list that has an edit mode. */
async function draw(content_type: string, content: string, sender_id?: string | number) {
  const host = fakeHost();
  const message = messageOf(content_type, content, sender_id);
  const choose = jest.fn();
  function List() {
    const [isEdit, setIsEdit] = useState(false);
    return (
      <IMGSMessageCell
        message={message}
        isEdit={isEdit}
        enableEdit={() => setIsEdit(true)}
        changeSelectStatus={choose}
        deleteMessage={() => {}}
        whileBusy={(work) => work}
      />
    );
  }
  render(<List />);
  await act(async () => {});
  return { host, choose };
}

const DEPTH = '<b>'.repeat(3000) + '</b>'.repeat(3000);

/** One sign less than is drawn of a message. */
const LONG = '字'.repeat(19_999);

test.each([
  ['a title with depths', 'link/xml', `<link><title>标题${DEPTH}</title></link>`, '标题'],
  ['depths without end', 'link/xml', `<link>${'<b>'.repeat(100_000)}`, PIN_TIME],
  ['words of its own', 'link/xml', '<!DOCTYPE a [<!ENTITY a "aa">]><link><title>&a;</title></link>', '&a;'],
  ['scripts', 'rich/xml', '<p>文字<script>alert(1)</script><img src="x" onerror="alert(1)"></p>', '文字'],
  ['tags in plain text', 'text/plain', '<b>文字</b>', '<b>文字</b>'],
  ['a picture without a size', 'img/xml', '<img src="1" width="0" height="x"/>', PIN_TIME],
  ['no picture', 'img/xml', 'Content-Type:img/xml\r\n', PIN_TIME],
  ['a video without a still', 'video/xml', '<div><video/></div>', PIN_TIME],
  [
    'a file that hides its type',
    'file/xml',
    '<file name="\u200f工资单\u202egpj&#10;.apk" md5="1"/>',
    '工资单gpj.apk',
  ],
  ['half a file', 'file/xml', '<file name="a', PIN_TIME],
  ['more text than anybody reads', 'text/plain', `${LONG}😀${LONG}`, `${LONG}…`],
  ['more marked-up text', 'rich/xml', `<b>头</b>${LONG.slice(1)}😀<b>${LONG}</b>`, `${LONG.slice(1)}…`],
])('a row stands whatever its message holds: %s', async (_name, type, content, text) => {
  await draw(type, content);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('a link that would hold up the phone stays without its title', async () => {
  await draw('link/xml', `<link><title>标题</title>${'&x;'.repeat(10_000)}</link>`);
  expect(screen.getByText(PIN_TIME)).toBeOnTheScreen();
  expect(screen.queryByText('标题')).toBeNull();
});

test('a long press begins the edit mode and chooses nothing yet; from then on a press does', async () => {
  const { choose } = await draw('text/plain', '文字');
  const finger = userEvent.setup();
  await finger.longPress(screen.getByText('文字'));
  expect(screen.getByRole('checkbox')).toBeOnTheScreen();
  await finger.longPress(screen.getByText('文字'));
  expect(choose).not.toHaveBeenCalled();
  await finger.press(screen.getByText('文字'));
  expect(choose).toHaveBeenCalledTimes(1);
});

/** Of a service, whose name a row does not show. */
const SERVICE = 481036337151;

test.each([SERVICE, `${SERVICE}`, undefined])(
  'a reply tells the chat whom it is for and closes the page; without a sender it does nothing: %j',
  async (sender_id) => {
    const { host } = await draw('text/plain', '文字', sender_id);
    fireEvent.press(screen.getAllByRole('button')[0]);
    const payload = JSON.stringify({ convId: '1', atUIDs: sender_id });
    const told = sender_id ? [['handler_add_at_uids_to_panel', payload]] : [];
    expect(jest.mocked(host.EventCenter.trigger).mock.calls).toEqual(told);
    expect(host.QzInstances.tov_kitestack?.finishCurrentPage).toHaveBeenCalledTimes(told.length);
  },
);

test.each([
  [
    'link/xml',
    'Header\r\n<link data-href="cmp://a/b?c=1&amp;d=2"><title>标题</title></link>',
    'cmp://a/b?c=1&d=2',
  ],
  ['link/xml', '<link data-href="javascript:alert(1)"><title>标题</title></link>', undefined],
  ['rich/xml', `看<A title="href='x'" HREF = 'https://a/?b=1&amp;c' >标<b>题</b></a>`, 'https://a/?b=1&c'],
  ['rich/xml', '<a href="java&#115;cript:alert(1)">标题</a>', undefined],
])('a link in %s opens what its sender wrote, unless that is no page: %s', async (type, content, page) => {
  await draw(type, content);
  fireEvent.press(screen.getByText(/^标/));
  expect(openedPages()).toEqual(page ? [page] : []);
});

test('pictures stand between the lines of a rich message, and smileys among its words', async () => {
  const lines =
    '<div>场地：<br/><a href="https://b"><img src="http://a/1" width="200"/></a></div> <p>见<img src="smiley://1"/>上</p>';
  await draw('rich/xml', `Content-Type:rich/xml\r\n\r\n${lines}`);
  fireEvent.press(screen.getByRole('imagebutton'));
  expect(openedPages()).toEqual(['https://b']);
  for (const line of ['场地：', '见', '上']) {
    expect(screen.getByText(line, { normalizer: String })).toBeOnTheScreen();
  }
});

test("a text shows in the host's own view where there is one", async () => {
  const registered = jest.spyOn(UIManager, 'hasViewManagerConfig');
  registered.mockImplementation((name) => name === 'IMCGroupStickRichText');
  await draw('rich/xml', '<div>文字</div>');
  expect(screen.UNSAFE_getByType(HostText).props).toEqual({
    messageInfo: { conv_id: '1', msg_id: '2', content: '<div>文字</div>', width: '730' },
  });
  registered.mockRestore();
});

test.each([
  ['name="Report.PDF" md5="0123"', '/files/0123.PDF'],
  ['name="a.tar.gz" md5="1"', '/files/1.gz'],
  ['name="README" md5="1"', '/files/1.README'],
  ['name="a.txt" md5="../x"', undefined],
  ['name="a./../x" md5="1"', undefined],
  ['name="a.\\x" md5="1"', undefined],
  ['name="a." md5="."', undefined],
  ['name="a.txt" md5=""', undefined],
  ['name="" md5="1"', undefined],
])('a file with %s lies at %s', (attributes, path) => {
  expect(readFile(messageOf('file/xml', `<file ${attributes}/>`))?.filePath).toBe(path);
});
