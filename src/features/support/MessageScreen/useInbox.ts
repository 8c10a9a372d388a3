import { useRef, useState } from 'react';
import type { MessageThreadRecord } from '~/base/records/comment';
import { usePages } from '~/blocks/pages/usePages';
import { commentService, type MessagePage } from '~/state/comments/service';
import { ask } from '~/state/core/ask';
import { items, lists, type Raw } from '~/state/core/body';
import { withPage } from '~/state/core/paging';

const PAGE = 10;

export type InboxTab = 'unseen' | 'seen';

function pageIn(body: Raw<MessagePage>): MessagePage {
  const page = lists(body, 'comments');
  items(page.comments, 'id', 'author', 'product');
  return page;
}

interface Inbox {
  user: number;
  isSeller: boolean;
  /** Called when the user has chosen the other tab, so that the list scrolls to its start. */
  onNewTab: () => void;
}

/**
 * Loads the questions to a seller or those of a buyer. The first tab has the ones that wait for the user. A tab is
 * loaded again each time the page gets the focus, because a question that she has answered or read moves to the other
 * tab.
 */
export function useInbox({ user, isSeller, onNewTab }: Inbox) {
  const [tab, setTab] = useState<InboxTab>('unseen');
  const wanted = useRef(tab);
  const [threads, setThreads] = useState<MessageThreadRecord[]>([]);
  const [totals, setTotals] = useState<MessagePage['totals']>();
  const getMessages = isSeller ? commentService.getSellerMessages : commentService.getBuyerMessages;
  const pages = usePages({
    ask: (page, _, rows) => ask(() => getMessages(user, wanted.current, (page - 1) * PAGE, rows), pageIn),
    take: ({ body }, append) => {
      if (!body) return;
      setThreads((held) => withPage(held, body.comments, append));
      setTotals(body.totals ?? {});
    },
    hasMore: ({ body }, rows) => body?.comments.length === rows,
    held: threads.length,
    size: PAGE,
    reload: 'visits',
  });
  const choose = (next: InboxTab) => {
    if (next === tab || pages.running === 'more') return;
    wanted.current = next;
    setTab(next);
    setThreads([]);
    onNewTab();
    void pages.open();
  };
  return { tab, choose, threads, totals, pages };
}
