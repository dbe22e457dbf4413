import { Component } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { SegmentedControl } from '#/common/views/widget/SegmentedControl';
import type { ScreenProps } from '#/navigator/types';
import { CustomNavBar } from '#/skin/CustomNavBar';
import { RNSkinImage } from '#/skin/RNSkinImage';
import { skinPictures } from '#/skin/skinPictures';
import { Kind, ShowPage, type Tell } from '../../ShowPage';

const ICONS = ['general_top_icon_search_normal.png', 'general_top_icon_bill_normal.png'];

/** A screen that draws its own bar in the skin, and the skin's pictures. */
export class NavBarShow extends Component<ScreenProps> {
  static screenName = '皮肤导航栏';

  override render() {
    return (
      <>
        <CustomNavBar
          title={<Text style={styles.title}>皮肤导航栏</Text>}
          backButtonAccessibility="返回"
          onTapLeft={this.props.navigation.goBack}
        />
        <ShowPage>
          {(tell) => (
            <>
              <Kind name="标题避开右边">
                <CustomNavBar title={<Title />} right={<Icons names={ICONS} tell={tell} />} />
              </Kind>
              <Kind name="右边较宽">
                <CustomNavBar title={<Title />} right={<Icons names={[...ICONS, ...ICONS]} tell={tell} />} />
              </Kind>
              <Kind name="分段，没有返回按钮">
                <CustomNavBar isStackTop segmented={<SegmentedControl values={['周榜', '月榜']} />} />
              </Kind>
              <Kind name="皮肤图片">
                <View style={styles.pictures}>
                  {Object.keys(skinPictures).map((imageName) => (
                    <RNSkinImage key={imageName} skinInfo={{ imageName }} style={styles.icon} />
                  ))}
                </View>
              </Kind>
            </>
          )}
        </ShowPage>
      </>
    );
  }
}

function Title() {
  return (
    <Text numberOfLines={1} style={styles.title}>
      一个放不下的长标题会在末尾省略
    </Text>
  );
}

function Icons({ names, tell }: { names: readonly string[]; tell: Tell }) {
  return names.map((imageName, index) => (
    <TouchableOpacity key={index} accessibilityRole="button" onPress={tell(imageName)}>
      <RNSkinImage skinInfo={{ imageName }} style={styles.icon} />
    </TouchableOpacity>
  ));
}

const styles = StyleSheet.create({
  title: { fontSize: 17, fontWeight: 'bold' },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', padding: 10, gap: 10, backgroundColor: '#ffffff' },
  icon: { width: 30, height: 30 },
});
