/*
 * Holds the tags, none at first; each successful request replaces the whole list instead of adding
 * to it.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { TagRecord } from '~/base/records/catalogue';
import * as f from './families';

interface TagsState {
  tags: TagRecord[];
}

export const tagsSlice = createReducer<TagsState>({ tags: [] }, (on) => {
  on.addCase(f.getTags.done, (state, { payload }) => {
    state.tags = payload;
  });
});
