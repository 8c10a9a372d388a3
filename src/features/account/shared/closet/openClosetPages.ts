import type { Id } from '~/base/address';
import { currentRoute, openNew } from '~/navigation/navigation';

/** What a seller tells about herself, over whatever closets lie open. Not once more over itself. */
export const openClosetInfo = (userId: Id): void => {
  if (currentRoute()?.name !== 'ClosetInfo') openNew('ClosetInfo', { userId });
};
