import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, Text, TouchableOpacity, View, useWindowDimensions } from 'react-native';
import { tabColorStyle } from '#/channel/constants/tabColorStyle';
import * as StaticColor from '#/common/views/base/StaticColor';
import { listen } from '#/host/eventCenter';
import { ElLearningCardNew } from '#/learningcard/ElLearningCardNew';
import { prepareCard } from '#/learningcard/prepareCard';
import { QZNavigatorScreen } from '#/navigator/QZNavigatorScreen';
import { RESOURCES } from '../../../../service/samples/resources';

const ITEMS = RESOURCES.map(prepareCard);
const LOOKS = { 默认: {}, toC: { isTocUi: true }, V: { isNewUi: true }, X: { isXUi: true } };
const LAYOUTS = { 列表: {}, 两列: { isColumn: true }, 平板: { isPad: true } };
const SCREENS = { 彩屏: {}, 墨水屏: { is_ink: true } };
const AMOUNTS = { 全部样例: 0, 一千张: 1000 };

/** Every sample resource on its card, in each look and layout. */
export class NewCardsShow extends QZNavigatorScreen {
  static override screenName = '学习卡片';
  static override qzNavigationOptions = () => ({ title: '学习卡片' });

  override render() {
    return <Cards />;
  }
}

function Cards() {
  const [look, setLook] = useState<keyof typeof LOOKS>('默认');
  const [layout, setLayout] = useState<keyof typeof LAYOUTS>('列表');
  const [screen, setScreen] = useState<keyof typeof SCREENS>('彩屏');
  const [amount, setAmount] = useState<keyof typeof AMOUNTS>('全部样例');
  const [installed, setInstalled] = useState(0);
  const { width, height } = useWindowDimensions();

  // A card asks whether its app is installed when it is drawn again.
  useEffect(() => listen('APP_MARKET_EVENT_DOWNLOAD_APP', () => setInstalled((count) => count + 1)), []);

  // In the other looks a card is as wide as its list.
  const isColumn = layout === '两列' && look === 'X';
  const isPad = layout === '平板' && (look === '默认' || look === 'toC');
  const columns = isColumn ? 2 : isPad ? Math.floor((4 * width) / Math.max(width, height)) : 1;
  const length = AMOUNTS[amount] || ITEMS.length;
  const data = Array.from({ length }, (_, index) => ITEMS[index % ITEMS.length]);
  const flags = { ...LOOKS[look], ...LAYOUTS[layout], ...SCREENS[screen] };
  return (
    <>
      <View style={styles.switches}>
        <Switch choices={LOOKS} chosen={look} onChoose={setLook} />
        <Switch choices={LAYOUTS} chosen={layout} onChoose={setLayout} />
        <Switch choices={SCREENS} chosen={screen} onChoose={setScreen} />
        <Switch choices={AMOUNTS} chosen={amount} onChoose={setAmount} />
      </View>
      <FlatList
        // Cards keep their look when only a switch changes, and a list its columns.
        key={[look, layout, screen, amount, columns].join()}
        data={data}
        extraData={installed}
        numColumns={columns}
        // The usual ten screens above and below cost frames when each new batch is laid out.
        windowSize={5}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => (
          <ElLearningCardNew
            {...item}
            {...flags}
            style={styles.card}
            tabColor={tabColorStyle}
            channelTitle="控件库"
          />
        )}
      />
    </>
  );
}

interface SwitchProps<Choice extends string> {
  choices: Readonly<Record<Choice, unknown>>;
  chosen: Choice;
  onChoose: (choice: Choice) => void;
}

function Switch<Choice extends string>({ choices, chosen, onChoose }: SwitchProps<Choice>) {
  return (
    <View style={styles.switch}>
      {(Object.keys(choices) as Choice[]).map((choice) => (
        <TouchableOpacity key={choice} accessibilityRole="button" onPress={() => onChoose(choice)}>
          <Text style={[styles.choice, choice === chosen && styles.chosen]}>{choice}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  switches: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, padding: 6 },
  switch: { flexDirection: 'row' },
  choice: { padding: 6, color: StaticColor.COLOR2, fontSize: 13 },
  chosen: { color: StaticColor.COLOR3, fontWeight: 'bold' },
  card: {
    backgroundColor: StaticColor.COLOR7,
    borderBottomWidth: 0.5,
    borderBottomColor: StaticColor.COLOR9,
  },
});
