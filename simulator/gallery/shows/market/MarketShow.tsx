import { StyleSheet, View } from 'react-native';
import { ScreenName } from '#/appmarket/ScreenName';
import { CollapsibleText } from '#/appmarket/views/CollapsibleText';
import { FoldText } from '#/appmarket/views/FoldText';
import { StarScore } from '#/appmarket/views/StarScore';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ItemGroup } from '#/library/item/ItemGroup';
import { ItemOnlyText } from '#/library/listitem/ItemOnlyText';
import type { ScreenProps } from '#/navigator/types';
import { Kind, ShowPage } from '../../ShowPage';

/** Apps by how much has been said about them. */
const COMMENTED = { '25 条评论': 'a-601', '10 条评论': 'a-602', 没有评论: 'a-603' };

const TEXT = '这段文字有好几行，先只显示开头。'.repeat(12);

/** Comments on apps, which no page address leads to, and the small widgets of the app market. */
export function MarketShow({ navigation }: ScreenProps) {
  return (
    <ShowPage>
      {(tell) => (
        <>
          <Kind name="应用评论">
            <ItemGroup>
              {Object.entries(COMMENTED).map(([title, id]) => (
                <ItemOnlyText
                  key={id}
                  title={title}
                  onItemClick={() => navigation.push(ScreenName.COMMENT, { tenantId: 'sample-market', id })}
                />
              ))}
            </ItemGroup>
          </Kind>
          <Kind name="StarScore">
            <View style={styles.box}>
              <StarScore value={4.2} />
              <StarScore value="2.5" size="middle" />
              <StarScore value={3} size="large" changable onValueChanged={tell('onValueChanged')} />
            </View>
          </Kind>
          <Kind name="FoldText">
            <View style={styles.box}>
              <FoldText title="标题" text={TEXT} />
            </View>
          </Kind>
          <Kind name="CollapsibleText">
            <View style={styles.box}>
              <CollapsibleText>{TEXT}</CollapsibleText>
              <CollapsibleText>一行文字没有可以展开的。</CollapsibleText>
            </View>
          </Kind>
        </>
      )}
    </ShowPage>
  );
}
MarketShow.screenName = '应用市场';
MarketShow.qzNavigationOptions = { title: '应用市场' };

const styles = StyleSheet.create({
  box: { alignItems: 'flex-start', rowGap: 12, padding: 10, backgroundColor: StaticColor.COLOR7 },
});
