import { DebugLog } from '#/common/utils/DebugLog';
import { encodeLink } from '#/common/utils/encode';
import { shareText } from '#/common/utils/shareText';
import type { AppDescription } from '../records';
import sharePicture from '../res/share.png';
import { LangComponent } from '../texts';
import { PictureButton } from './PictureButton';

export interface ShareButtonProps {
  app: AppDescription;
  /** Where the app's package is, once that is known. */
  link?: string;
}

/** Offers to send others an app. */
export function ShareButton({ app: { title = 'App', preview }, link }: ShareButtonProps) {
  const press = async () => {
    // Android sends nothing but the message.
    const message = link ? `${title} ${encodeLink(link)}` : title;
    try {
      await shareText({ title, message });
    } catch (error) {
      DebugLog.log('The app was not shared', error);
    }
  };
  return (
    <PictureButton
      picture={sharePicture}
      label={LangComponent.share}
      disabled={!preview}
      onPress={() => void press()}
    />
  );
}
