import { memo, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { encodeText, encodeValue } from '#/common/utils/encode';
import { goPage } from '#/host/kitestack';
import type { TagSubscribeGroup } from './api';
import { ELSubscribeShowWindows } from './ELSubscribeShowWindows';

const MOST_RESOURCES = 8;
/** As many as show at first. The others are drawn after them. */
const FIRST_RESOURCES = 3;

interface GroupRowProps {
  group: TagSubscribeGroup;
  deltaTimeStamp: number;
  onMenu: (group: TagSubscribeGroup) => void;
}

/** A subscription in the list of all. */
export const GroupRow = memo(function GroupRow({ group, deltaTimeStamp, onMenu }: GroupRowProps) {
  const { channel_name = '', tags, resources } = group;
  return (
    <View style={styles.row}>
      <ELSubscribeShowWindows
        title={channel_name}
        tags={tags}
        items={resources?.items}
        displayNum={useDeferredValue(MOST_RESOURCES, FIRST_RESOURCES)}
        deltaTimeStamp={deltaTimeStamp}
        showMore
        moreClick={() => switchChannel(group)}
        subscribeClick={() => onMenu(group)}
      />
    </View>
  );
});

/** Opens the channel with all that is under these tags. */
function switchChannel({ channel_id = '', channel_name, tags = [] }: TagSubscribeGroup) {
  const ids = tags.map(({ id }) => id).filter(Boolean);
  const title = channel_name ? `&title=${encodeText(channel_name)}` : '';
  goPage(
    `react://com.qz.tov.component.ele-channel/resources?channel_id=${channel_id}` +
      `&tags_id=${encodeValue(JSON.stringify(ids))}${title}`,
  );
}

const styles = StyleSheet.create({ row: { marginBottom: 11 } });
