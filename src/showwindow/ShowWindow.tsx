import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import isEqualWith from 'lodash/isEqualWith';
import * as StaticColor from '#/common/views/base/StaticColor';
import type { TabColor } from '#/common/views/base/TabColor';
import { SectionTitle } from '#/common/views/widget/SectionTitle';
import { goResourcePage } from '#/learningcard/goResourcePage';
import type { ResourceItem } from '#/learningcard/records';
import type { DefaultCovers } from './items';
import { lookOf, type LookName } from './looks';
import { MoreBar } from './MoreBar';
import {
  DISPLAY_TYPE_MULTI,
  DISPLAY_TYPE_ROW,
  DISPLAY_TYPE_SINGLE,
  type Arrangement,
  type Measures,
} from './measure';
import { TitleRow } from './TitleRow';
import { WindowCell } from './WindowCell';
import { WindowItems } from './WindowItems';

export interface ShowWindowProps<Item extends ResourceItem> extends Arrangement, DefaultCovers {
  items?: readonly Item[];
  /** May be empty. */
  title: string;
  displayType?: 'horizontal' | 'vertical';
  /** Announces its items: each says when it begins and who teaches it. */
  isPreview?: boolean;
  isPad?: boolean;
  isNewUi?: boolean;
  tabColor?: TabColor;
  showMore?: boolean;
  moreClick?: () => void;
  /** Opens an item in place of the window. A strip also hands back its `sectionItemType`. */
  itemClick?: (item: Item, sectionItemType?: number) => void;
  sectionItemType?: number;
}

/** Shows some learning resources under a title, in a strip that scrolls sideways or in a grid. */
export abstract class ShowWindow<Item extends ResourceItem> extends Component<ShowWindowProps<Item>> {
  static readonly DISPLAY_TYPE_ROW = DISPLAY_TYPE_ROW;
  static readonly DISPLAY_TYPE_MULTI = DISPLAY_TYPE_MULTI;
  static readonly DISPLAY_TYPE_SINGLE = DISPLAY_TYPE_SINGLE;

  abstract readonly lookName: LookName;

  /** Pages make new callbacks each time they draw. These are read when a tap comes, and change nothing to be seen. */
  override shouldComponentUpdate(next: typeof this.props) {
    const areCallbacks = (before: unknown, after: unknown) =>
      typeof before === 'function' && typeof after === 'function' ? true : undefined;
    return !isEqualWith(this.props, next, areCallbacks);
  }

  override render() {
    const { title, isPad, isNewUi, isPreview, tabColor, showMore } = this.props;
    const look = lookOf(this.lookName, isPad, isNewUi);
    const isPhone = look.frame === 'phone';
    const onMore = showMore ? this.actionClick : undefined;
    const phoneTitle = title ? (
      <SectionTitle title={title} style={styles.title} />
    ) : (
      <View style={styles.noTitle} />
    );
    return (
      <View style={styles.window}>
        {isPhone ? phoneTitle : <TitleRow isX={look.frame === 'x'} title={title} onMore={onMore} />}
        <WindowItems
          {...this.props}
          look={look}
          renderItem={(item, measures) => (
            <WindowCell
              item={item}
              look={look}
              measures={measures}
              covers={this.props}
              tabColor={tabColor}
              isPreview={isPreview}
              onPress={() => this.open(item, measures)}
            />
          )}
        />
        {isPhone && onMore ? (
          <MoreBar
            pressedColor={isNewUi ? tabColor?.moreButtonSelectColor || '#3478f6' : undefined}
            onPress={onMore}
          />
        ) : null}
      </View>
    );
  }

  actionClick = () => this.props.moreClick?.();

  private open(item: Item, { displayType }: Measures) {
    const { itemClick, sectionItemType } = this.props;
    if (!itemClick) goResourcePage(item.unit_id, item.type, item);
    else if (displayType === DISPLAY_TYPE_ROW) itemClick(item, sectionItemType);
    else itemClick(item);
  }
}

const styles = StyleSheet.create({
  window: { backgroundColor: StaticColor.COLOR7 },
  title: { maxWidth: '100%', paddingTop: 20, paddingBottom: 12, paddingHorizontal: 10 },
  noTitle: { height: 10 },
});
