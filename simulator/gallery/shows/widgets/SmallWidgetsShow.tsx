import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { resolveAssetSource } from '#/library/utils/resolveAssetSource';
import { Badge } from '#/common/views/widget/badge/Badge';
import { Button } from '#/common/views/widget/button/Button';
import { ImageButton } from '#/library/ImageButton';
import { SimpleButton } from '#/common/views/widget/button/SimpleButton';
import { HtmlText } from '#/common/views/widget/HtmlText';
import { Avatar } from '#/common/views/widget/image/Avatar';
import { Image } from '#/common/views/widget/image/Image';
import { ProgressBar } from '#/common/views/widget/progressbar/ProgressBar';
import { SegmentedControl } from '#/common/views/widget/SegmentedControl';
import { Arrow } from '#/common/views/widget/shape/Arrow';
import { ShortCut } from '#/common/views/widget/shortcut/ShortCut';
import { TabBarIcon } from '#/library/TabBarIcon';
import { ListIcon } from '#/news/material/ListIcon';
import { Kind, ShowPage } from '../../ShowPage';
import home from './res/home.png';
import homeFocused from './res/home_focused.png';
import photo from './res/photo.png';

const TABS = ['好评', '最热', '最受关注'];
const SHORTCUTS = ['订单', '优惠券', '收藏', '足迹', '客服', '一个放不下的长名字'].map((title) => ({
  title,
  image: photo,
  address: `cmp://shop/${title}`,
}));

const MESSAGE =
  '<h1>作业提醒</h1><p>您有 <strong>3</strong> 份作业&nbsp;<b>今天</b>到期，<a href="#">去看看</a>。</p><h3>教务处</h3>';

/** Pictures of owners, counts, buttons, progress and other small things, in their states. */
export function SmallWidgetsShow() {
  const [tab, setTab] = useState(0);
  const [progress, setProgress] = useState(0.3);
  return (
    <ShowPage>
      {(tell) => (
        <>
          <Kind name="Avatar">
            <Row>
              <Avatar size={50} source={photo} />
              <Avatar size={50} type="default" source={{ uri: null }} />
              <Avatar size={50} type={Avatar.GROUP} />
              <Avatar size={50} type={Avatar.ORGANIZE} />
              <Avatar size={50} type={Avatar.ADMIN} />
              <Avatar size={50} type={Avatar.ROBOT} circle={false} />
            </Row>
          </Kind>
          <Kind name="Image">
            <Row>
              <Image source={resolveAssetSource(home)} defaultSource={photo} style={styles.picture} />
              <Image source={{ uri: 'data:image/png,broken' }} defaultSource={photo} style={styles.picture} />
              <Image source={photo} style={styles.picture} />
            </Row>
          </Kind>
          <Kind name="Badge">
            <Row>
              <Badge show />
              <Badge value={7} />
              <Badge type={Badge.BIG} value={7} />
              <Badge type={Badge.BIG} value={100} />
            </Row>
          </Kind>
          <Kind name="TabBarIcon">
            <Row>
              <TabBarIcon focused focusedImage={homeFocused} tintColor="#38adff" badgeValue={3} />
              <TabBarIcon focusedImage={homeFocused} unfocusedImage={home} badgeShow />
              <TabBarIcon unfocusedImage={home} badgeValue={-2} />
            </Row>
          </Kind>
          <Kind name="SegmentedControl">
            <Row>
              <SegmentedControl
                values={TABS}
                selectedIndex={tab}
                onValueChange={(index, label) => {
                  setTab(index);
                  tell('onValueChange')(index, label);
                }}
              />
            </Row>
          </Kind>
          <Kind name="Button">
            <Row>
              <Button text="加入" onPress={tell('Button')} />
              <Button text="已加入" disabled onPress={tell('disabled')} />
              <ImageButton text="拍照" image={photo} onPress={tell('ImageButton')} />
              <ImageButton
                text="一个放不下的长名字"
                image={photo}
                style={styles.narrow}
                onPress={tell('ImageButton')}
              />
            </Row>
          </Kind>
          <Kind name="SimpleButton">
            <SimpleButton
              text="我来评分"
              sizeType={SimpleButton.SIZE_FILL_WIDTH}
              styleType={SimpleButton.STYLE_BLUE_WHITE}
              onPress={tell('SimpleButton')}
            />
            <SimpleButton
              text="您已评论"
              disabled
              sizeType={SimpleButton.SIZE_FILL_WIDTH}
              styleType={SimpleButton.STYLE_BLUE_WHITE}
            />
          </Kind>
          <Kind name="ProgressBar">
            <Row>
              <ProgressBar progress={progress} width={200} accessibilityLabel="下载进度" />
              <Button text="继续" onPress={() => setProgress(progress + 0.3)} />
            </Row>
            <Row>
              <ProgressBar progress={0.5} width={57} height={12} borderWidth={1} color="#ff9518" />
              <ProgressBar progress={-1} width={57} />
              <Arrow />
            </Row>
          </Kind>
          <Kind name="ShortCut">
            <ShortCut
              items={SHORTCUTS}
              columnNum={5}
              displayType={ShortCut.DISPLAY_ALL}
              style={styles.white}
              onItemClick={tell('onItemClick')}
            />
          </Kind>
          <Kind name="HtmlText">
            <Row>
              <HtmlText html={MESSAGE} />
            </Row>
          </Kind>
          <Kind name="ListIcon">
            <Row>
              <ListIcon icon="star" />
              <ListIcon icon="folder" color="#38adff" />
            </Row>
          </Kind>
        </>
      )}
    </ShowPage>
  );
}
SmallWidgetsShow.screenName = '按钮、头像与徽标';
SmallWidgetsShow.qzNavigationOptions = { title: '按钮、头像与徽标' };

function Row({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    backgroundColor: '#ffffff',
  },
  narrow: { width: 100 },
  picture: { width: 50, height: 50, borderTopStartRadius: 25, borderRadius: 6 },
  white: { backgroundColor: '#ffffff' },
});
