import { StyleSheet, View } from 'react-native';
import { ItemAvatarTitleButton } from '#/library/listitem/ItemAvatarTitleButton';
import { ItemAvatarTitleTime } from '#/library/listitem/ItemAvatarTitleTime';
import { ItemBigAvatar } from '#/library/listitem/ItemBigAvatar';
import { ItemDoubleSubtitle } from '#/library/listitem/ItemDoubleSubtitle';
import { ItemMultiLineSubtitle } from '#/library/listitem/ItemMultiLineSubtitle';
import { ItemOnlyText } from '#/library/listitem/ItemOnlyText';
import { ItemPicTitleProgress } from '#/library/listitem/ItemPicTitleProgress';
import { ItemSearchResult } from '#/library/listitem/ItemSearchResult';
import { ItemSmallAvatar } from '#/library/listitem/ItemSmallAvatar';
import { ItemSmallIcon } from '#/library/listitem/ItemSmallIcon';
import { Kind, ShowPage } from '../../ShowPage';
import cover from './res/cover.png';
import portrait from './res/portrait.png';

const LONG = '这是一个很长很长、一行里无论如何也放不下的标题';
const REPORT =
  '今天的培训讲了三件事：先把目标说清楚，再把任务拆到每一周，最后每天下班前用五分钟回顾。' +
  '讲师还带来了两个真实的项目，一个按时交付，一个推迟了半年，大家分组讨论了其中的原因。' +
  '课后请把自己的计划发到群里，下周一我们一起看，也欢迎把遇到的困难写下来，方便互相帮忙。' +
  '没有赶上的同事可以看回放，材料在学习频道的“管理”栏目里，测验截止到本月底。';

/** Every kind of list row; a tap shows what its callback received. */
export function RowsShow() {
  return (
    <ShowPage>
      {(tell) => (
        <View style={styles.list}>
          <Kind name="ItemAvatarTitleTime">
            <ItemAvatarTitleTime
              avatar={portrait}
              title="李雪"
              subtitle="课件已经上传"
              time="09:30"
              count={5}
              id={7}
              onItemClick={tell('onItemClick')}
            />
            <ItemAvatarTitleTime title={LONG} subtitle={LONG} time="2024年12月31日" count={100} />
            <ItemAvatarTitleTime title="没有时间和数量" subtitle={LONG} count={0} />
          </Kind>
          <Kind name="ItemAvatarTitleButton">
            <ItemAvatarTitleButton
              title="产品设计部"
              subtitle="128 位成员"
              buttonText="加入"
              onButtonClick={tell('onButtonClick')}
              onItemClick={tell('onItemClick')}
            />
          </Kind>
          <Kind name="ItemPicTitleProgress">
            <ItemPicTitleProgress pic={cover} title="新员工入职" subtitle="未开始" progress={0} clickable />
            <ItemPicTitleProgress
              pic={cover}
              title={LONG}
              subtitle="学了一半"
              progress={0.5}
              onItemClick={tell('onItemClick')}
            />
            <ItemPicTitleProgress defaultSource={cover} title="信息安全" subtitle="已学完" progress={1} />
          </Kind>
          <Kind name="ItemDoubleSubtitle">
            <ItemDoubleSubtitle
              pic={cover}
              title="项目管理基础"
              firstSubtitle="讲师：王明"
              secondSubtitle="12 课时"
              onItemClick={tell('onItemClick')}
            />
            <ItemDoubleSubtitle title="没有图片" secondSubtitle="只有第三行" />
          </Kind>
          <Kind name="ItemBigAvatar">
            <ItemBigAvatar
              avatar={portrait}
              title="王明"
              firstSubtitle="讲师"
              onItemClick={tell('onItemClick')}
            />
            <ItemBigAvatar
              avatar={portrait}
              title={LONG}
              firstSubtitle="一个同样很长很长的副标题"
              secondSubtitle={LONG}
            />
            <ItemBigAvatar avatar={portrait} title={LONG} />
          </Kind>
          <Kind name="ItemSmallAvatar">
            <ItemSmallAvatar
              avatar={portrait}
              title="赵晴"
              subtitle="市场部"
              onItemClick={tell('onItemClick')}
            />
            <ItemSmallAvatar
              avatar={portrait}
              title="孙阳"
              subtitle="可以勾选"
              showCheckbox
              checked
              onChecked={tell('onChecked')}
              onItemClick={tell('onItemClick')}
            />
          </Kind>
          <Kind name="ItemSmallIcon">
            <ItemSmallIcon
              showHeader
              header="文件夹"
              pic={cover}
              title="培训材料"
              showCheckbox
              onCheckboxClick={tell('onCheckboxClick')}
              onItemClick={tell('onItemClick')}
            />
            <ItemSmallIcon pic={cover} title={LONG} onItemClick={tell('onItemClick')} />
          </Kind>
          <Kind name="ItemMultiLineSubtitle">
            <ItemMultiLineSubtitle avatar={portrait} title={LONG} time="昨天" subtitle="一行就够" />
            <ItemMultiLineSubtitle
              avatar={portrait}
              title="周报"
              time="星期一 18:20"
              subtitle={REPORT}
              onItemClick={tell('onItemClick')}
            />
            <ItemMultiLineSubtitle time="刚刚" />
          </Kind>
          <Kind name="ItemOnlyText">
            <ItemOnlyText title={LONG} onItemClick={tell('onItemClick')} />
            <ItemOnlyText
              title={LONG}
              showIcon
              onIconPress={tell('onIconPress')}
              onItemClick={tell('onItemClick')}
            />
          </Kind>
          <Kind name="ItemSearchResult">
            <ItemSearchResult
              showHeader
              header="同事"
              avatar={portrait}
              title={LONG}
              firstSubtitle="研发中心"
              secondSubtitle="手机：138 0000 0000"
              onItemClick={tell('onItemClick')}
            />
            <ItemSearchResult
              avatar={portrait}
              title="林"
              firstSubtitle={LONG}
              showSearchMore
              searchMoreText="查看更多同事"
              onSearchMoreClick={tell('onSearchMoreClick')}
            />
          </Kind>
        </View>
      )}
    </ShowPage>
  );
}
RowsShow.screenName = '列表行';
RowsShow.qzNavigationOptions = { title: '列表行' };

const styles = StyleSheet.create({ list: { width: 320, alignSelf: 'center' } });
