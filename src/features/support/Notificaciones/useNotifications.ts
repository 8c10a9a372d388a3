import { useEffect, useEffectEvent, useState } from 'react';
import type { NotificationRecord } from '~/base/records/notifications';
import { usePages } from '~/blocks/pages/usePages';
import { useInView } from '~/platform/inView';
import { ask, type Asked } from '~/state/core/ask';
import { places } from '~/state/core/body';
import { useAppSelector } from '~/state/hooks';
import { notificationService, type NotificationAudience } from '~/state/notification/service';
import { groupNotificationsBySection, isShown, type NotificationItem } from './sections';

const PAGE = 20;

interface NotificationPage {
  notifications: (NotificationRecord | null)[];
  /** The offset of the next page, if there is one. */
  next?: number;
}

/** Tells the server the newest notification that was seen. It marks all older ones as seen too. */
function markAsSeen(notifications: NotificationPage['notifications']) {
  const first = notifications.find((notification) => notification !== null);
  if (first && !first.seen) void ask(() => notificationService.markAsSeen(first.id));
}

/** Loads the page at `offset`. If the app shows none of its notifications, it loads the following page instead. */
async function loadNotificationsPage(
  audience: NotificationAudience,
  offset: number,
): Promise<Asked<NotificationPage>> {
  const last = await ask(
    () => notificationService.getNotifications(audience, offset, PAGE),
    (body) => places(body, 'id'),
    200,
  );
  const { body: notifications } = last;
  if (!notifications) return last;
  markAsSeen(notifications);
  const next = notifications.length === PAGE ? offset + PAGE : undefined;
  return next && !notifications.some(isShown)
    ? loadNotificationsPage(audience, next)
    : { body: { notifications, next } };
}

/** Loads the notifications page by page, and again when there are new ones while the tab has the focus. */
export function useNotifications(audience: NotificationAudience) {
  const [items, setItems] = useState<NotificationItem[]>([]);
  const [next, setNext] = useState<number>();
  const pages = usePages({
    ask: (_, append) => loadNotificationsPage(audience, (append && next) || 0),
    take: ({ body }, append) => {
      if (!body) return;
      setItems((held) => groupNotificationsBySection(append ? held : [], body.notifications));
      setNext(body.next);
    },
    hasMore: ({ body }) => body?.next !== undefined,
    held: items.length,
    size: PAGE,
  });

  const isInView = useInView();
  const news = useAppSelector(({ auth }) => Number(auth.statsPrivate?.notifications_count ?? 0));
  const loadNews = useEffectEvent(() => {
    if (pages.running !== 'opening') void pages.refresh();
  });
  useEffect(() => {
    if (isInView && news > 0) loadNews();
  }, [isInView, news]);

  return { items, pages };
}
