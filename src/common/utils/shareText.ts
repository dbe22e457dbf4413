import { Share } from 'react-native';
import { claim } from '#/host/claim';

/** Shows the phone's share sheet, and tells whether the user has sent the text to somebody. */
export async function shareText(content: { title?: string; message: string }): Promise<boolean> {
  if (!claim('share', content)) return false;
  const { action } = await Share.share(content);
  return action === Share.sharedAction;
}
