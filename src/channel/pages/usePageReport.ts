import { sendAnalytics } from '#/host/analytics';
import { lookOf } from '../readPageParams';
import { useLoadReport } from '../useLoadReport';
import type { ChannelPageProps } from './ChannelPageProps';

/** Reports once that the user looks at this channel. V pages leave out its title. */
export function usePageReport(page: ChannelPageProps, hasEnded: boolean) {
  useLoadReport(hasEnded, () => {
    const { id: channel_id, title: channel_title } = page.channelItem;
    const name = lookOf(page) === 'v' ? null : { channel_title };
    sendAnalytics('CHANNEL_APP001001', { op_time: Date.now(), channel_id, ...name });
  });
}
