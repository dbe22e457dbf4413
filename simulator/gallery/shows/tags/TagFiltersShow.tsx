import { createRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tabColorStyle } from '#/channel/constants/tabColorStyle';
import { geteTagChildren } from '#/channel/api';
import type { Id } from '#/common/utils/isSameId';
import { ItemGroup } from '#/library/item/ItemGroup';
import { ItemOnlyText } from '#/library/listitem/ItemOnlyText';
import { SegmentedControl } from '#/common/views/widget/SegmentedControl';
import * as filters from '#/tag';
import { TAGS } from '../../../../service/samples/catalogue';
import { ShowPage } from '../../ShowPage';

const KINDS = [
  { name: '页面自选', Filter: filters.TagModal },
  { name: '左右两栏', Filter: filters.ElTagModal },
  { name: '左右两栏，可订阅', Filter: filters.ElTagSubscriptionModal },
  { name: '抽屉', Filter: filters.ElTagModalV2 },
  { name: '抽屉，可订阅', Filter: filters.ElTagSubscriptionModalV2 },
  { name: '平板抽屉', Filter: filters.ElTagSubscriptionModalPdV2 },
  { name: '逐级', Filter: filters.ElTagSubscriptionModalV3 },
  { name: 'X 逐级', Filter: filters.XElTagSubscriptionModalV3 },
].map((kind) => ({ ...kind, handle: createRef<filters.TagModalHandle>() }));

const LOOKS = [{ name: '经典' }, { name: 'V', isNewUi: true }, { name: '墨水屏', is_ink: true }];
const TREES = [
  { name: '各组都可选' },
  { name: '只选一组', tagType: 2 },
  { name: '没有标签', tag: { ...TAGS, children: [] } },
];
/** The service keeps subscriptions by app. The page that lists them has those of the phone's own; others begin anew. */
const USERS = [
  { name: '没有订阅', appKey: `new-${Math.random()}` },
  { name: '20 组订阅', appKey: `full-${Math.random()}` },
  { name: '这部手机', appKey: 'sample-key' },
];
const CHOICES = [LOOKS, TREES, USERS];

/** Each kind of filter over the sample tags, opened with what was chosen last, in whichever of them. */
export function TagFiltersShow() {
  const [picked, setPicked] = useState(CHOICES.map(() => 0));
  const [ids, setIds] = useState<readonly Id[] | null>(null);
  const [look, tree, user] = [LOOKS[picked[0] ?? 0], TREES[picked[1] ?? 0], USERS[picked[2] ?? 0]];
  return (
    <ShowPage>
      {(tell) => (
        <>
          <View style={styles.choices}>
            {CHOICES.map((choices, at) => (
              <SegmentedControl
                key={at}
                values={choices.map(({ name }) => name)}
                selectedIndex={picked[at]}
                onValueChange={(index) => setPicked(picked.with(at, index))}
              />
            ))}
          </View>
          <ItemGroup>
            {KINDS.map(({ name, handle }) => (
              <ItemOnlyText key={name} title={name} onItemClick={() => handle.current?.show(ids)} />
            ))}
          </ItemGroup>
          {KINDS.map(({ name, Filter, handle }) => (
            <Filter
              key={name}
              ref={handle}
              tag={TAGS}
              {...tabColorStyle}
              tabColor={tabColorStyle}
              isTagShowSub
              subscribeSup
              geteTagChildren={geteTagChildren}
              channelItem={CHANNEL}
              onSelectTagChanged={(...result) => {
                setIds(result[0]);
                tell('onSelectTagChanged')(...result);
              }}
              {...look}
              {...tree}
              {...user}
            />
          ))}
        </>
      )}
    </ShowPage>
  );
}
TagFiltersShow.screenName = '标签选择';
TagFiltersShow.qzNavigationOptions = { title: '标签选择' };

const CHANNEL = { id: 'course' };

const styles = StyleSheet.create({ choices: { alignItems: 'flex-start', gap: 8, padding: 10 } });
