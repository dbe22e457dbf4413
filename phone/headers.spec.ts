import { expect, test } from '@playwright/test';
import { sampleServices } from './network';
import { startPage } from './startPage';

/** Pages that hand a value of their address on in a header. */
const PAGES = [
  'tov.component.rnnews/newsDetail?newsid=7001-31&bizContextId=',
  'tov.component.ele-rank/index?tovBizType=',
  'tov.component.ele-channel/channelIndex?app_key=k&biz_type=',
  'tov.component.ele-channel/channelIndex?community_id=',
];

// Browsers refuse such a header. A phone sends it, with all that its writer has put behind the line break.
for (const page of PAGES) {
  test(`${page}: a line break in the page's address begins no header`, async () => {
    const sent: string[] = [];
    const opened = startPage({
      on: 'android-393',
      address: `cmp://com.qz.${page}x%0d%0aX-Evil:%20yes`,
      services: (question) => {
        sent.push(...Object.values(question.headers));
        return sampleServices(question);
      },
    });
    await opened.settled();
    expect(opened.errors).toEqual([]);
    expect(sent).not.toEqual([]);
    expect(sent.filter((value) => /[\r\n]/.test(value))).toEqual([]);
  });
}
