import xor from 'lodash/xor';
import { useImperativeHandle, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Id } from '#/common/utils/isSameId';
import { Toast } from '#/common/views/widget/Toast';
import { sendAnalytics } from '#/host/analytics';
import { cloudAnalyticsTriggerWithObjectIds } from './analytics';
import { ChipGroup } from './chips/ChipGroup';
import { inked, LEVEL, X_LEVEL } from './chips/looks';
import { codeOf } from './choice/choiceOf';
import { leadOver, levelsOf, pressLevel, type Level } from './choice/levels';
import { BAR, ChoiceFoot, PILLS, withAccent } from './Foot';
import { NoTags } from './NoTags';
import type { TagNode } from './records';
import { SideDrawer } from './SideDrawer';
import type { TagModalProps } from './TagModalProps';

export interface CascadeFilterProps extends TagModalProps {
  look: 'classic' | 'x';
}

/** A tree level by level: each choice opens the level below it, which may have to come from the service. */
export function CascadeFilter({ look, ref, tag, onSelectTagChanged, ...page }: CascadeFilterProps) {
  const { is_ink, channelItem, geteTagChildren, tagTransparentColor = 'rgba(0,0,0,.4)' } = page;
  const isX = look === 'x';
  const [visible, setVisible] = useState(false);
  const [folded, setFolded] = useState<readonly Id[]>([]);
  const [loaded, setLoaded] = useState<ReadonlyMap<string, TagNode>>(new Map());
  // What the page filters by at first is marked on the first level, and opens no other one.
  const [{ way, depth }, setWay] = useState(() => ({
    way: leadOver(tag, [], page.selectTagIds ?? [], () => undefined),
    depth: 1,
  }));
  const go = (next: readonly Id[]) => setWay({ way: next, depth: Infinity });

  /** The page's tree comes first: it may be newer than what the service told. */
  const known = (one: TagNode) => [one, loaded.get(String(one.id))].find((tag) => tag?.children?.length);
  const keep = (one: TagNode) => setLoaded((tags) => new Map(tags).set(String(one.id), one));
  const load = async ({ id }: TagNode) => {
    try {
      const reply = await geteTagChildren?.(id);
      if (reply?.children?.length) keep({ ...reply, id });
    } catch {
      // The next choice of the tag asks again.
    }
  };

  const hide = () => setVisible(false);
  const clearSelectTags = () => {
    go([]);
    onSelectTagChanged?.(null);
    sendAnalytics('CHANNEL_APP002001001003', { name: 'reset' });
  };
  useImperativeHandle(ref, () => ({
    show(ids) {
      if (visible) return;
      if (isX && ids?.length) go(leadOver(tag, way, ids, known));
      setVisible(true);
    },
    hide,
    clearSelectTags,
    ...(isX && { showToast: (text: string) => text && Toast.show(text), setMap: keep }),
  }));

  const levels = levelsOf(tag, way, known).slice(0, depth);
  const press = (level: number, pressed: TagNode) => {
    const { title = levels[level]?.tag.title } = pressed;
    cloudAnalyticsTriggerWithObjectIds('CHANNEL_CHANGETAG_CLICK', pressed.id, channelItem?.id, title);
    const next = pressLevel(levels, level, pressed);
    const isSelect = next.length > level;
    go(next);
    if (isSelect && !known(pressed)) void load(pressed);

    const open = levelsOf(tag, next, known);
    const chosen = open.flatMap((one) => one.chosen ?? []);
    const deepest = chosen.at(-1);
    onSelectTagChanged?.(
      next,
      pressed.title ?? null,
      deepest ? { items: [{ ids: [codeOf(deepest)] }] } : null,
      chosen.map((one) => one.title).join('/'),
      isSelect,
      ...(isX ? [choiceByLevel(open)] : []),
    );
  };

  const isEmpty = !tag.children?.length;
  const chips = isX ? X_LEVEL : LEVEL;
  const foot = isX ? withAccent(PILLS, page.tabColor) : BAR;
  return (
    <SideDrawer visible={visible} width={295} color={tagTransparentColor} onRequestClose={hide}>
      {isEmpty ? (
        <NoTags look={isX ? 'x' : 'common'} />
      ) : (
        <ScrollView contentContainerStyle={isX ? styles.xLevels : styles.levels}>
          {levels.map((level, index) => (
            <ChipGroup
              key={level.tag.id}
              tag={level.tag}
              title={level.tag.next_level_name || level.tag.title}
              look={is_ink ? inked(chips) : chips}
              columnNum={page.columnNum}
              chosen={level.chosen ? [level.chosen.id] : []}
              hasWhole={false}
              isFolded={folded.includes(level.tag.id)}
              onFold={() => setFolded(xor(folded, [level.tag.id]))}
              onPress={(pressed) => press(index, pressed)}
            />
          ))}
        </ScrollView>
      )}
      <ChoiceFoot
        look={foot}
        isEmpty={isEmpty}
        activeOpacity={is_ink && !isX ? 1 : undefined}
        beginsWithLine
        onReset={clearSelectTags}
        onDone={hide}
      />
    </SideDrawer>
  );
}

const choiceByLevel = (levels: readonly Level[]) =>
  Object.fromEntries(levels.flatMap(({ tag, chosen }) => (chosen ? [[tag.id, [chosen]]] : [])));

const styles = StyleSheet.create({
  levels: { gap: 12, paddingBottom: 12 },
  xLevels: { gap: 20, paddingTop: 23 },
});
