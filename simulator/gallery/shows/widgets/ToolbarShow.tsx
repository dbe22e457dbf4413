import { Component } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { backPicture } from '#/common/views/widget/backPicture';
import { Toolbar, type ToolbarProps } from '#/common/views/widget/Toolbar';
import type { ScreenProps } from '#/navigator/types';
import searchIcon from './res/search.png';

const backIcon = backPicture();

const BARS: readonly ToolbarProps[] = [
  { title: '排行榜', navIcon: backIcon, actions: [{ title: '搜索', icon: searchIcon, show: 'always' }] },
  {
    title: '撰写评论',
    navIcon: backIcon,
    navText: '取消',
    actions: [{ title: '发送', show: 'always', showWithText: true }],
  },
  { title: '没有返回按钮', titleAlign: 'center', style: { backgroundColor: '#d4eeff' } },
  {
    title: '一个很长很长、怎么也放不下的频道标题',
    titleAlign: 'center',
    navIcon: backIcon,
    actions: [
      { title: '社区', icon: searchIcon, show: 'always', showWithText: true },
      { title: '我的社区', icon: searchIcon, show: 'hidden' },
      { title: '帮助', show: 'hidden' },
    ],
  },
  { title: <Text style={{ fontSize: 18, color: '#f43531' }}>自带的标题</Text>, navIcon: backIcon },
];

/** A screen that draws its own bar; the first one's back button leaves it. */
export class ToolbarShow extends Component<ScreenProps, { chosen: string }> {
  static screenName = '工具栏';
  override state = { chosen: '请按工具栏上的按钮' };

  override render() {
    return (
      <ScrollView>
        {BARS.map((bar, index) => (
          <Toolbar
            key={index}
            {...bar}
            navigation={this.props.navigation}
            onIconClicked={index === 0 ? undefined : () => this.setState({ chosen: '返回' })}
            onActionSelected={({ title }) => this.setState({ chosen: `选择了“${title}”` })}
          />
        ))}
        <Text style={styles.chosen}>{this.state.chosen}</Text>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({ chosen: { padding: 16 } });
