import { createAction } from '@reduxjs/toolkit';

/** What is searched for; each has a tab and recent searches of its own. */
export type SearchTab = 'products' | 'closets';

export const saveSearch = createAction('SEARCHES::SAVE_SEARCH', (search: string, location: SearchTab) => ({
  payload: { search, location },
}));
export const saveTab = createAction('SEARCHES::SAVE_TAB', (tab: SearchTab) => ({ payload: { tab } }));
export const saveSearchText = createAction('SEARCHES::SAVE_SEARCH_TEXT', (searchText: string | null) => ({
  payload: { searchText },
}));
