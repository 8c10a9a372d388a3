/*
 * Loads the users with the showroom role in pages of 20 and keeps them in the state of the
 * component. `usePages` asks for a page, hands the answer to `take`, and learns from `hasMore`
 * whether to go on. Each caller of the hook has its own list.
 */
import { useState } from 'react';
import { query } from '~/base/address';
import type { ClosetSearch } from '~/base/records/catalogue';
import { usePages } from '~/blocks/pages/usePages';
import { search } from '~/state/core/body';
import { withAnswer } from '~/state/core/paging';
import { ask } from '~/state/core/ask';
import { userService } from '~/state/users/service';

const PAGE = 20;
const pageOf = (page: number) => query({ pageSize: PAGE, page, 'role[]': 'ROLE_SHOWROOM' });

/** Loads the showrooms into its own state, because the list of closets in the store belongs to `BuyClosets`. */
export function useShowrooms() {
  const [found, setFound] = useState<Partial<ClosetSearch>>({});
  const pages = usePages({
    ask: (page) =>
      ask(
        () => userService.getUsers(pageOf(page)),
        (body) => search(body, 'roles', 'products'),
      ),
    // An answer without a body changes nothing, so the showrooms already held stay. The updater
    // form merges into the latest state.
    take: ({ body }, append) => {
      if (body) setFound((held) => withAnswer(held, body, append));
    },
    // A full page means that more may follow: 20 items go on, 13 end the list. An answer without a
    // body counts as no more.
    hasMore: ({ body }) => body?.items.length === PAGE,
    held: found.items?.length ?? 0,
    size: PAGE,
  });
  return { list: found.items, pages };
}
