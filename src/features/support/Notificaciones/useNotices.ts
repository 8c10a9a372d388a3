import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { NotificationRecord } from '~/base/records/notices';
import { usePages } from '~/blocks/pages/usePages';
import { ask, type Asked } from '~/state/core/ask';
import { places } from '~/state/core/body';
import { useAppSelector } from '~/state/hooks';
import { notificationService, type NotificationAudience } from '~/state/notification/service';
import { groupNotificationsBySection, isShown, type NoticeItem } from './sections';

const PAGE = 20;

interface NoticePage {
  notices: (NotificationRecord | null)[];
  /** Where the next page begins, if there is one. */
  next?: number;
}

/** Seen are the first notice of a page and all older ones. */
function markAsSeen(notices: NoticePage['notices']) {
  const first = notices.find((notice) => notice !== null);
  if (first && !first.seen) void ask(() => notificationService.markAsSeen(first.id));
}

/** The page that begins there, or the first after it that has something to show. */
async function loadNotificationsPage(
  audience: NotificationAudience,
  offset: number,
): Promise<Asked<NoticePage>> {
  const last = await ask(
    () => notificationService.getNotifications(audience, offset, PAGE),
    (body) => places(body, 'id'),
    200,
  );
  const { body: notices } = last;
  if (!notices) return last;
  markAsSeen(notices);
  const next = notices.length === PAGE ? offset + PAGE : undefined;
  return next && !notices.some(isShown) ? loadNotificationsPage(audience, next) : { body: { notices, next } };
}

/** What the user is told, page by page. It is loaded again when something new is there, or was when she comes back. */
export function useNotices(audience: NotificationAudience) {
  const [items, setItems] = useState<NoticeItem[]>([]);
  const [next, setNext] = useState<number>();
  const pages = usePages({
    ask: (_, append) => loadNotificationsPage(audience, (append && next) || 0),
    take: ({ body }, append) => {
      if (!body) return;
      setItems((held) => groupNotificationsBySection(append ? held : [], body.notices));
      setNext(body.next);
    },
    hasMore: ({ body }) => body?.next !== undefined,
    held: items.length,
    size: PAGE,
  });

  const isFocused = useIsFocused();
  const news = useAppSelector(({ auth }) => Number(auth.statsPrivate?.notifications_count ?? 0));
  const loadNews = useEffectEvent(() => {
    if (pages.running !== 'opening') void pages.refresh();
  });
  useEffect(() => {
    if (isFocused && news > 0) loadNews();
  }, [isFocused, news]);

  return { items, pages };
}
