import { useEffect, useRef, useState, type ComponentProps, type RefObject } from 'react';
import { StyleSheet, useWindowDimensions, type View } from 'react-native';
import { useTimers } from '#/common/utils/useTimers';
import { SHOW_NO_TAG, SHOW_TAG_FIRST, SHOW_TAG_SECOND, SHOW_TAG_THIRD } from '../constants/ResourceQueryVo';
import { chosenOf } from '../store/tagLevels';
import type { FilterPress } from './FilterButtons';
import type { FiltersProps } from './FiltersProps';
import { ResourceCount } from './ResourceCount';
import { TagLevelButtons } from './TagLevelButtons';
import { shiftOf } from './useDropDown';
import { useTagLevels } from './useTagLevels';
import { XElGuideTip, type GuideTipHandle } from './XElGuideTip';
import { XQueryTagSelectModal } from './XQueryTagSelectModal';
import { XTagSelectModalV1, type TagPanelHandle } from './XTagSelectModalV1';

/** So long after a jump of its list a phone knows where a view is. */
const JUMP = 50;
/** Lower down a tip would not fit below its button. */
const TIP_ROOM = 105;

/** The filters of X pages: one tag on each level of their tree. The next visit begins with the same ones. */
export function TagLevelFilters(props: FiltersProps) {
  const { page, data, bar, scrollToFilters, children } = props;
  const { topDistance } = page;
  const { data: { title = '' } = {}, display = {} } = data.section?.setting ?? {};
  const { levels, maxLevel, hasTags, choose } = useTagLevels(props);

  const [isTagQuery, settagLevel] = useState(SHOW_NO_TAG);
  const opening = useRef(SHOW_NO_TAG);
  const panel = useRef<TagPanelHandle>(null);
  const later = useTimers();
  const open = (level: number, anchor: View | null) => {
    const { chosen, tags } = levels[level] ?? {};
    opening.current = level;
    panel.current?._showAndSetDistance(anchor, 40, undefined, '', chosen, level, maxLevel, tags);
  };
  const buttons = (press: (level: number) => FilterPress) => ({
    is_title_show: display.is_title_show,
    title,
    isTagQuery,
    firstTitle: levels[SHOW_TAG_FIRST]?.chosen?.title,
    secondTitle: levels[SHOW_TAG_SECOND]?.chosen?.title,
    thirdTitle: levels[SHOW_TAG_THIRD]?.chosen?.title,
    onFirstPress: press(SHOW_TAG_FIRST),
    onSecondPress: press(SHOW_TAG_SECOND),
    onThirdPress: press(SHOW_TAG_THIRD),
  });

  const hasRow =
    hasTags &&
    (display.is_tag_show || display.is_catalog_show || display.is_filter_enabled || display.is_sort_enabled);
  const isTitled = display.is_title_show && title !== '';
  const second = useRef<View>(null);
  return (
    <>
      {children(
        hasRow ? (
          <>
            <TagLevelButtons
              {...buttons(
                (level) => (anchor) =>
                  page.uiManagerFuc(() => {
                    scrollToFilters();
                    later(() => open(level, anchor), JUMP);
                  }),
              )}
              secondRef={second}
            />
            {isTitled ? null : <ResourceCount look="x" data={data} />}
          </>
        ) : null,
      )}
      {hasRow ? (
        <XQueryTagSelectModal
          ref={bar}
          {...buttons((level) => (anchor) => page.uiManagerFuc(() => open(level, anchor)))}
          style={styles.bar}
        />
      ) : null}
      <XTagSelectModalV1
        ref={panel}
        topDistance={topDistance}
        getSeletTag={() => chosenOf(levels)}
        onTimeStatusChanged={(_id, tag, catalog, _tagId, level) => {
          if (level < maxLevel) settagLevel(level + 1);
          choose(tag, level, catalog);
        }}
        onModalWillShow={() => settagLevel(opening.current)}
        onModalWillHide={() => settagLevel(SHOW_NO_TAG)}
      />
      <FirstTip
        anchor={second}
        title={isTitled ? levels[SHOW_TAG_SECOND]?.chosen?.title : undefined}
        topDistance={topDistance}
      />
    </>
  );
}

interface FirstTipProps extends Pick<ComponentProps<typeof XElGuideTip>, 'topDistance'> {
  anchor: RefObject<View | null>;
  /** None as long as there is nothing to point at. */
  title: string | undefined;
}

/** Points at a button as soon as it is there, if it is in view then. */
function FirstTip({ anchor, title, topDistance }: FirstTipProps) {
  const tip = useRef<GuideTipHandle>(null);
  const hasLooked = useRef(false);
  const window = useWindowDimensions();
  useEffect(() => {
    if (!title || hasLooked.current) return undefined;
    const timer = setTimeout(() => {
      hasLooked.current = true;
      anchor.current?.measureInWindow((x, y, width) => {
        // The user may have gone to another tab, or further down the list.
        const isInView = x >= 0 && x < window.width && y >= 0;
        const hasRoom = y < window.height - TIP_ROOM - shiftOf(topDistance);
        if (isInView && hasRoom) tip.current?._showAndSetDistance(anchor.current, 40, width, title);
      });
    }, 300);
    return () => clearTimeout(timer);
  }, [anchor, title, topDistance, window]);
  return <XElGuideTip ref={tip} topDistance={topDistance} />;
}

const styles = StyleSheet.create({ bar: { position: 'absolute', top: 0 } });
