import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { sendAnalytics } from '#/host/analytics';
import { listen } from '#/host/eventCenter';
import { fastCick } from '../fastCick';
import { openPage } from '../openPage';
import type { BlockProps } from '../pages/Page';
import { usePageDispatch, usePageSelector } from '../store/configureStore';
import { messages as loadMessages } from '../store/messagesActions';
import { setDefaultCover } from '../views/setDefaultCover';
import { MessageView, type ShownMessage } from './MessageView';

/** The news of each kind that the section lists. After the user has read some, they are counted anew. */
export function MessagesBlock({ page, section }: BlockProps) {
  const { host, appKey, communityId: bizType, variant } = page;
  const kinds = section.setting?.data?.items;
  const messages = usePageSelector((state) => state.channelmessage.channelMessage);
  const dispatch = usePageDispatch();

  const hasClickMessage = useRef(false);
  useEffect(
    () =>
      listen('EVENTS_ASSIST_ON_READY_RESUME', () => {
        if (!hasClickMessage.current) return;
        hasClickMessage.current = false;
        const types = kinds?.map(({ message_type }) => message_type) ?? [];
        void dispatch(loadMessages({ host, appKey, bizType }, types));
      }),
    [dispatch, kinds, host, appKey, bizType],
  );

  const messageOnclick = ({ message_type, msetting }: ShownMessage) => {
    if (fastCick() || !msetting) return;
    const { message_cmp, message_title_back: name } = msetting;
    const tap = { op_time: Date.now(), resourcesId: message_cmp, message_type, name };
    sendAnalytics('CHANNEL_VIEWPERMESSAGE_CLICKANDLOAD', tap);
    if (!message_cmp) return;
    hasClickMessage.current = true;
    openPage(message_cmp);
  };
  return (
    <>
      {messages?.map((message, index) => {
        const msetting = kinds?.find(({ message_type }) => message_type === message.message_type);
        return (
          <MessageView
            key={index}
            messagedata={{ ...setDefaultCover(message), msetting }}
            onPress={messageOnclick}
          />
        );
      })}
      <View style={variant.band} />
    </>
  );
}
