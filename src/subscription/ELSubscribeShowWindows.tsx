import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { enlarged } from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { Image } from '#/common/views/widget/image/Image';
import { Arrow } from '#/common/views/widget/shape/Arrow';
import { fastCick } from '#/learningcard/fastCick';
import { goSubscribedResourcePage } from '#/learningcard/goResourcePage';
import { lookOf } from '#/showwindow/looks';
import type { Arrangement } from '#/showwindow/measure';
import { WindowItems } from '#/showwindow/WindowItems';
import type { SubscribedResource, SubscribedTag } from './api';
import { ELSubscriptionTags } from './ELSubscriptionTags';
import actionIcon from './res/ele_class_icon_action.png';
import { ResourceCell } from './ResourceCell';
import { LangComponent } from './texts';

const LOOK = { ...lookOf('classic'), lineGap: 12 };

/** A longer title is cut to make room for the tags. */
const LONGEST_TITLE = 6;

export interface ELSubscribeShowWindowsProps extends Arrangement {
  items?: readonly SubscribedResource[];
  /** May be empty. */
  title: string;
  tags?: readonly SubscribedTag[];
  /** Shows the tags, and the way to more resources. */
  showMore?: boolean;
  /** By how many seconds the server's clock is ahead. */
  deltaTimeStamp?: number;
  moreClick?: () => void;
  subscribeClick?: () => void;
  itemClick?: (item: SubscribedResource) => void;
}

/** A show window for what is under subscribed tags. */
export function ELSubscribeShowWindows({
  items = [],
  title,
  tags,
  showMore = false,
  deltaTimeStamp = 0,
  moreClick,
  subscribeClick,
  itemClick = openResource,
  ...arrangement
}: ELSubscribeShowWindowsProps) {
  return (
    <View style={styles.window}>
      {showMore || title ? (
        <TopPanel title={title} tags={tags} onMenu={subscribeClick} />
      ) : (
        <View style={styles.noTop} />
      )}
      {items.length > 0 ? (
        <WindowItems
          {...arrangement}
          items={items}
          look={LOOK}
          renderItem={(item, measures) => (
            <ResourceCell
              item={item}
              look={LOOK}
              measures={measures}
              deltaTimeStamp={deltaTimeStamp}
              onPress={() => itemClick(item)}
            />
          )}
        />
      ) : (
        <View style={[styles.foot, styles.note]}>
          <QZText style={styles.footText}>{LangComponent.noSubDatas}</QZText>
        </View>
      )}
      {showMore && items.length > 0 ? (
        <View style={styles.foot}>
          <TouchableOpacity
            accessibilityRole="button"
            hitSlop={10}
            style={styles.more}
            onPress={() => moreClick?.()}
          >
            <QZText style={styles.footText}>{LangComponent.more}</QZText>
            <Arrow />
          </TouchableOpacity>
        </View>
      ) : null}
    </View>
  );
}

function openResource(item: SubscribedResource) {
  if (!fastCick()) goSubscribedResourcePage(item.unit_id, item.type, item);
}

interface TopPanelProps extends Pick<ELSubscribeShowWindowsProps, 'title' | 'tags'> {
  onMenu?: () => void;
}

function TopPanel({ title, tags = [], onMenu }: TopPanelProps) {
  return (
    <View style={styles.top}>
      <QZText
        accessibilityRole="header"
        style={[
          styles.title,
          tags.length > 2 && styles.crowded,
          title.length > LONGEST_TITLE && { width: enlarged(80) },
        ]}
        numberOfLines={1}
      >
        {title}
      </QZText>
      <ELSubscriptionTags tags={tags} />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={LangComponent.cancelSubscription}
        style={styles.menu}
        onPress={() => onMenu?.()}
      >
        <Image source={actionIcon} style={styles.menuIcon} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { backgroundColor: StaticColor.COLOR7 },
  noTop: { height: 10 },
  top: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingStart: 10 },
  title: { marginEnd: 8, fontSize: 17 },
  // Many tags need the rest of the smallest phones.
  crowded: { maxWidth: '29%' },
  menu: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44, marginStart: 'auto' },
  menuIcon: { width: 2, height: 12 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    minHeight: 35,
    paddingHorizontal: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: StaticColor.COLOR8,
  },
  note: { justifyContent: 'center', minHeight: 45 },
  footText: { color: StaticColor.COLOR4, fontSize: 14 },
  more: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
});
