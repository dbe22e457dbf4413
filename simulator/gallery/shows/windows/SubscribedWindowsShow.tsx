import dayjs from 'dayjs';
import { readResource } from '#/learningcard/records';
import { ELSubscribeShowWindows } from '#/subscription/ELSubscribeShowWindows';
import { WINDOW_ITEMS } from '../../../../service/samples/windowItems';
import { Kind, ShowPage } from '../../ShowPage';

/** Each is some times older than the one before. */
const ITEMS = WINDOW_ITEMS.map((item, index) => ({
  ...readResource(item),
  create_time: dayjs()
    .subtract(6 ** index, 'second')
    .format('YYYY-MM-DDTHH:mm:ss'),
}));
const TAGS = ['安全', '能源与动力工程', '班组长', '新员工'].map((title, id) => ({ id, title }));

/** Show windows of subscriptions, in every arrangement. */
export function SubscribedWindowsShow() {
  return (
    <ShowPage>
      {(tell) => {
        const window = {
          items: ITEMS,
          showMore: true,
          itemClick: tell('itemClick'),
          moreClick: tell('moreClick'),
          subscribeClick: tell('subscribeClick'),
        };
        const grid = { ...window, displayType: 'vertical' };
        return (
          <>
            <Kind name="横排">
              <ELSubscribeShowWindows {...window} title="课程中心" tags={TAGS.slice(0, 2)} displayNum={20} />
            </Kind>
            <Kind name="两列">
              <ELSubscribeShowWindows {...grid} title="推荐" tags={TAGS} rowNum={2} columnNum={2} />
            </Kind>
            <Kind name="一列">
              <ELSubscribeShowWindows {...grid} title="新员工入职学习" tags={TAGS} rowNum={3} columnNum={1} />
            </Kind>
            <Kind name="没有标题">
              <ELSubscribeShowWindows {...window} title="" showMore={false} displayNum={3} />
            </Kind>
            <Kind name="没有资源">
              <ELSubscribeShowWindows {...window} title="内容库" tags={TAGS.slice(2)} items={[]} />
            </Kind>
          </>
        );
      }}
    </ShowPage>
  );
}
SubscribedWindowsShow.screenName = '订阅橱窗';
SubscribedWindowsShow.qzNavigationOptions = { title: '订阅橱窗' };
