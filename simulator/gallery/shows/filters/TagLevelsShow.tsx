import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type View } from 'react-native';
import {
  SHOW_NO_TAG,
  SHOW_TAG_FIRST,
  SHOW_TAG_SECOND,
  SHOW_TAG_THIRD,
  type ResourceQuery,
} from '#/channel/constants/ResourceQueryVo';
import type { FilterPress } from '#/channel/filters/FilterButtons';
import { TagLevelButtons } from '#/channel/filters/TagLevelButtons';
import { XElGuideTip, type GuideTipHandle } from '#/channel/filters/XElGuideTip';
import { XQueryTagSelectModal } from '#/channel/filters/XQueryTagSelectModal';
import { XTagSelectModalV1, type TagPanelHandle } from '#/channel/filters/XTagSelectModalV1';
import type { TagNode } from '#/tag/records';
import { TAGS } from '../../../../service/samples/catalogue';
import { FilteredList } from './FilteredList';

const KINDS = ['有标题', '无标题'];
const LEVELS = [SHOW_TAG_FIRST, SHOW_TAG_SECOND, SHOW_TAG_THIRD];

/** The levels of an X page's tags over a list of resources, and the tip that shows once. */
export function TagLevelsShow() {
  const [kind, setKind] = useState(0);
  const [open, setOpen] = useState(SHOW_NO_TAG);
  const [query, setQuery] = useState<ResourceQuery>({});
  const [remembered, setRemembered] = useState<ReadonlyMap<number, TagNode>>(new Map());
  const panel = useRef<TagPanelHandle>(null);
  const tip = useRef<GuideTipHandle>(null);
  const second = useRef<View>(null);

  const hasTitle = kind === 0;
  const levels = chosenIn(TAGS, remembered);
  const [firstTitle, secondTitle = '', thirdTitle] = levels.map(({ chosen }) => chosen?.title);
  const [firstSecond] = useState(secondTitle);
  useEffect(() => tip.current?._showAndSetDistance(second.current, 40, 0, firstSecond), [firstSecond]);

  const opening = useRef(SHOW_NO_TAG);
  const below =
    (level: number): FilterPress =>
    (anchor) => {
      const { chosen, tags } = levels[level] ?? {};
      opening.current = level;
      panel.current?._showAndSetDistance(
        anchor,
        40,
        undefined,
        undefined,
        chosen,
        level,
        hasTitle ? SHOW_TAG_SECOND : SHOW_TAG_THIRD,
        tags,
      );
    };
  const filters = {
    is_title_show: hasTitle,
    title: '全部课程',
    firstTitle,
    secondTitle,
    thirdTitle,
    isTagQuery: open,
    onFirstPress: below(SHOW_TAG_FIRST),
    onSecondPress: below(SHOW_TAG_SECOND),
    onThirdPress: below(SHOW_TAG_THIRD),
  };
  return (
    <>
      <FilteredList
        kinds={KINDS}
        kind={kind}
        onKindChange={(next) => {
          setKind(next);
          setOpen(SHOW_NO_TAG);
        }}
        query={query}
        row={<TagLevelButtons {...filters} secondRef={second} />}
        bar={(ref) => <XQueryTagSelectModal ref={ref} {...filters} style={styles.bar} />}
      />
      <XTagSelectModalV1
        ref={panel}
        getSeletTag={() => remembered}
        onModalWillShow={() => setOpen(opening.current)}
        onModalWillHide={() => setOpen(SHOW_NO_TAG)}
        onTimeStatusChanged={(id, tag, catalog, _id, level) => {
          const isSame = remembered.get(level)?.id === id;
          const kept = [...remembered].filter(([at]) => at < level || isSame);
          setRemembered(new Map([...kept, [level, tag]]));
          setQuery({ catalog });
          setOpen(level + 1);
        }}
      />
      <XElGuideTip ref={tip} />
    </>
  );
}
TagLevelsShow.screenName = '标签筛选';
TagLevelsShow.qzNavigationOptions = { title: '标签筛选' };

/** Of each level its tags and the chosen one, which is the first where none is remembered. */
function chosenIn(root: TagNode, remembered: ReadonlyMap<number, TagNode>) {
  let tags = root.children ?? [];
  return LEVELS.map((level) => {
    const chosen = tags.find(({ id }) => id === remembered.get(level)?.id) ?? tags[0];
    const found = { chosen, tags };
    tags = chosen?.children ?? [];
    return found;
  });
}

const styles = StyleSheet.create({ bar: { position: 'absolute', top: 0 } });
