import { createReducer } from '@reduxjs/toolkit';
import type { TagRecord } from '~/base/records/catalogue';
import { track } from '../core/track';
import * as f from './families';

export interface TagsState {
  status?: string;
  tags: TagRecord[];
}

export const tagsSlice = createReducer<TagsState>({ tags: [] }, (on) => {
  on.addCase(f.getTags.done, (state, { payload }) => {
    state.tags = payload;
  });
  track(on, {}, Object.values(f.getTags));
});
