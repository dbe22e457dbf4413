import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ListFoot } from '#/common/views/widget/ListFoot';
import { BaseState } from '#/common/views/widget/state/BaseState';
import { EmptyState } from '#/common/views/widget/state/EmptyState';
import { FailState } from '#/common/views/widget/state/FailState';
import { LoadingState } from '#/common/views/widget/state/LoadingState';
import type { ScreenProps } from '#/navigator/types';
import { Kind, ShowPage } from '../../ShowPage';

/** The panels that stand in the place of a page's content, and what stands below a list. */
export class PanelsShow extends Component<ScreenProps> {
  static screenName = '状态面板';
  static qzNavigationOptions = { title: '状态面板' };

  override render() {
    return (
      <ShowPage>
        {(tell) => (
          <>
            <Kind name="加载中">
              <View style={styles.low}>
                <LoadingState />
              </View>
            </Kind>
            <Kind name="加载中，图片在左和在上">
              <View style={styles.low}>
                <LoadingState showIcon iconPosition="left" />
              </View>
              <View style={styles.low}>
                <LoadingState showIcon />
              </View>
            </Kind>
            <Kind name="没有数据">
              <View style={styles.middle}>
                <EmptyState />
              </View>
            </Kind>
            <Kind name="加载失败">
              <View style={styles.high}>
                <FailState action={tell('action')} />
              </View>
            </Kind>
            <Kind name="加载失败，小">
              <View style={styles.middle}>
                <FailState type="small" action={tell('action')} />
              </View>
            </Kind>
            <Kind name="长文字">
              <View style={styles.high}>
                <BaseState
                  title=" "
                  message="没有标题时，说明就站到标题的位置上；它可以很长，占好几行。"
                  showButton
                  buttonText=" 按钮上的文字太长时会在末尾省略，不会把面板撑开 "
                  action={tell('action')}
                />
              </View>
            </Kind>
            <Kind name="列表末尾">
              <ListFoot isLoading text="加载中" />
              <ListFoot text="网络出错，点击重试" onPress={tell('onPress')} />
              <ListFoot text="没有更多了" />
            </Kind>
          </>
        )}
      </ShowPage>
    );
  }
}

const styles = StyleSheet.create({
  low: { height: 100, marginBottom: 1, backgroundColor: StaticColor.COLOR7 },
  middle: { height: 260, backgroundColor: StaticColor.COLOR7 },
  high: { height: 380, backgroundColor: StaticColor.COLOR7 },
});
