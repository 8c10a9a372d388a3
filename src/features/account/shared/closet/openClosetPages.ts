import type { Id } from '~/base/address';
import { currentRoute, openNew } from '~/navigation/navigation';

/**
 * Opens a seller's "Sobre mí" as a new page, also if one of another seller is open below. Does nothing if it is
 * already the present page.
 */
export const openClosetInfo = (userId: Id): void => {
  if (currentRoute()?.name !== 'ClosetInfo') openNew('ClosetInfo', { userId });
};
