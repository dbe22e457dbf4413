import { Share } from 'react-native';
import { isRepeated } from '#/host/isRepeated';

/** Shows the phone's share sheet, and tells whether the user has sent the text to somebody. */
export async function shareText(content: { title?: string; message: string }): Promise<boolean> {
  if (isRepeated('share', content)) return false;
  const { action } = await Share.share(content);
  return action === Share.sharedAction;
}
