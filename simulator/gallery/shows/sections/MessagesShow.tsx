import { SECTION_TYPE_MESSAGE } from '#/channel/constants/Constants';
import { DashSecondLine } from '#/channel/sections/DashSecondLine';
import { MessageView } from '#/channel/sections/MessageView';
import { setDefaultCover } from '#/channel/views/setDefaultCover';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Kind, ShowPage } from '../../ShowPage';
import { messages, sectionOf } from './samples';

const KINDS = sectionOf(SECTION_TYPE_MESSAGE)?.setting?.data?.items;

const shown = messages.map((message) => ({
  ...setDefaultCover(message),
  msetting: KINDS?.find(({ message_type }) => message_type === message.message_type),
}));

/** What a channel tells a person. */
export function MessagesShow() {
  return (
    <ShowPage>
      {(tell) => (
        <>
          <Kind name="MessageView">
            {shown.map((message) => (
              <MessageView
                key={message.message_type}
                messagedata={message}
                onPress={({ msetting }) => tell('onPress')(msetting?.message_cmp)}
              />
            ))}
          </Kind>
          <Kind name="DashSecondLine">
            <DashSecondLine len={8} width={60} backgroundColor={StaticColor.COLOR14} />
          </Kind>
        </>
      )}
    </ShowPage>
  );
}
MessagesShow.screenName = '频道消息';
MessagesShow.qzNavigationOptions = { title: '频道消息' };
