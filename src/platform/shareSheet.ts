import { Share, type ShareContent } from 'react-native';
import { inTurn } from './modalTurn';

/**
 * Opens the system's share sheet. Resolves to whether the user has shared the content; Android doesn't report that, so
 * there it is always true.
 */
export async function openShareSheet(content: ShareContent): Promise<boolean> {
  // On an iPhone the sheet never answers if the user chooses to print and then cancels.
  const closed = { action: Share.dismissedAction };
  const { action } = await inTurn(() => Share.share(content, { dialogTitle: content.title }), false, closed);
  return action === Share.sharedAction;
}
