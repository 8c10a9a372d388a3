import { createAction } from '@reduxjs/toolkit';

/** The screen that opened the current search. */
export type SearchOrigin = 'Home' | 'productCategories' | 'BuyClosets' | 'BuyProducts';

export const saveFrom = createAction('SEARCHES::SAVE_FROM', (pageFrom: SearchOrigin | null) => ({
  payload: { pageFrom },
}));
