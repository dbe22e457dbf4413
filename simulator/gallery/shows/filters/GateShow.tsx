import { useRef } from 'react';
import { ElLimitLoading, type GateHandle } from '#/channel/gate/ElLimitLoading';
import { ItemGroup } from '#/library/item/ItemGroup';
import { ItemOnlyText } from '#/library/listitem/ItemOnlyText';
import { ShowPage } from '../../ShowPage';

const ADDRESSES = {
  随时可进: 'cmp://com.qz.sample.course/detail?id=1',
  五秒后再问: 'cmp://com.qz.short/index',
  太多人在用: 'react://com.qz.busy/index',
  没有说明原因: 'react://com.qz.mute/index',
  服务出错: 'cmp://com.qz.broken/index',
  网址: 'https://example.com/',
};

/** Pages that open, or not, as the gate before them decides. */
export function GateShow() {
  const gate = useRef<GateHandle>(null);
  return (
    <ShowPage>
      {(tell) => (
        <>
          <ItemGroup>
            {Object.entries(ADDRESSES).map(([name, address]) => (
              <ItemOnlyText key={name} title={name} onItemClick={() => gate.current?.show(address)} />
            ))}
          </ItemGroup>
          <ElLimitLoading ref={gate} gopageClick={tell('gopageClick')} />
        </>
      )}
    </ShowPage>
  );
}
GateShow.screenName = '忙时入口';
GateShow.qzNavigationOptions = { title: '忙时入口' };
