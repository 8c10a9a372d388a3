import { createAction } from '@reduxjs/toolkit';

/** What the user can search for. Each has its own tab and recent searches. */
export type SearchTab = 'products' | 'closets';

export const saveSearch = createAction('SEARCHES::SAVE_SEARCH', (search: string, location: SearchTab) => ({
  payload: { search, location },
}));
export const saveTab = createAction('SEARCHES::SAVE_TAB', (tab: SearchTab) => ({ payload: { tab } }));
export const saveSearchText = createAction('SEARCHES::SAVE_SEARCH_TEXT', (searchText: string | null) => ({
  payload: { searchText },
}));
