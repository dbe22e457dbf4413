import unescape from 'lodash/unescape';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { fillIn } from '#/common/utils/textTable';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import type { TagNode } from '#/tag/records';
import { SORT_TITLE_VALUES, SORT_TYPE_DEFAULT, type ResourceQuery } from '../constants/ResourceQueryVo';
import type { Section } from '../records';
import { LangComponent } from '../texts';
import type { useChannelData } from './useChannelData';

const TYPES: Readonly<Record<number, string>> = {
  1: '横幅',
  2: '橱窗',
  3: '图标导航',
  4: '频道资源',
  5: '全部资源',
  6: '推荐课程',
  7: '消息',
  8: '内容预告',
  9: '内容库',
  11: '横幅',
  12: '橱窗',
  13: '图标导航',
  15: '资源商城',
};

type ChannelData = ReturnType<typeof useChannelData>;

/** Each section with what has come for it, and ways to narrow its resources. */
export function LoadedSections({ data }: { data: ChannelData }) {
  return data.sections?.map((section, index) => (
    <View key={index} style={styles.section}>
      <QZText style={styles.type}>
        {[TYPES[section.type] ?? section.type, section.setting?.data?.title].filter(Boolean).join(' · ')}
      </QZText>
      {section === data.list ? (
        <Filters data={data} />
      ) : (
        <QZText numberOfLines={3} style={styles.contents}>
          {contentsOf(section, data.messages).join('、')}
        </QZText>
      )}
    </View>
  ));
}

function contentsOf(section: Section, messages: ChannelData['messages'] = []): readonly string[] {
  const { section_data_list, window_data_list, recommendData, previewData, resmallData, setting } = section;
  const items = section_data_list ?? recommendData?.items ?? previewData?.items ?? window_data_list ?? [];
  const kinds = setting?.data?.items?.map(({ message_type }) => message_type) ?? [];
  return [
    ...items.map(({ title = '' }) => title),
    ...messages
      .filter(({ message_type }) => kinds.includes(message_type))
      .map(
        ({ message_content = '', message_count = 0 }) =>
          `${unescape(message_content.replace(/<.*?>/g, ''))} (${message_count})`,
      ),
    ...(resmallData?.map(({ resource_type, total = 0 }) => `${resource_type?.name} (${total})`) ?? []),
  ];
}

function Filters({ data }: { data: ChannelData }) {
  const { tags, query, resources, filter } = data;
  const chosen = (query.tag_ids ?? query.catalog?.items.flatMap(({ ids }) => ids) ?? []).map(String);
  const groups = tags?.children ?? [];
  const choose = ({ id, code }: TagNode): Partial<ResourceQuery> => ({
    tag_ids: [id],
    catalog: { items: [{ ids: [code || id] }] },
  });
  return (
    <>
      <View style={styles.choices}>
        <Choice
          name={LangComponent.all}
          isChosen={chosen.length === 0}
          onPress={() => filter({ tag_ids: undefined, catalog: undefined })}
        />
        {groups
          .flatMap(({ children = [] }) => children)
          .map((tag) => (
            <Choice
              key={tag.id}
              name={tag.title}
              isChosen={chosen.includes(String(tag.id))}
              onPress={() => filter(choose(tag))}
            />
          ))}
      </View>
      <View style={styles.choices}>
        {SORT_TITLE_VALUES.map((name, sort_type) =>
          name ? (
            <Choice
              key={name}
              name={name}
              isChosen={(query.sort_type ?? SORT_TYPE_DEFAULT) === sort_type}
              onPress={() => filter({ sort_type })}
            />
          ) : null,
        )}
      </View>
      {resources?.total ? (
        <QZText style={styles.contents}>{fillIn(LangComponent.resourcesCount, resources.total)}</QZText>
      ) : null}
    </>
  );
}

interface ChoiceProps {
  name?: string;
  isChosen: boolean;
  onPress: () => void;
}

function Choice({ name, isChosen, onPress }: ChoiceProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ selected: isChosen }}
      style={[styles.choice, isChosen ? styles.chosen : null]}
      onPress={onPress}
    >
      <QZText style={isChosen ? styles.chosenText : styles.choiceText}>{name}</QZText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  section: {
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderTopWidth: 0.5,
    borderTopColor: StaticColor.COLOR9,
  },
  type: { fontSize: 14, fontWeight: 'bold' },
  contents: { marginTop: 6, color: StaticColor.COLOR2, fontSize: 12, lineHeight: 18 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 },
  choice: {
    paddingVertical: 5,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: StaticColor.COLOR10,
  },
  chosen: { backgroundColor: StaticColor.COLOR14 },
  choiceText: { color: StaticColor.COLOR1, fontSize: 12 },
  chosenText: { color: StaticColor.COLOR7, fontSize: 12 },
});
