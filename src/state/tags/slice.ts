import type { TagRecord } from '~/base/records/catalogue';
import { sliceOf } from '../core/sliceOf';
import * as f from './families';

export interface TagsState {
  status?: string;
  tags: TagRecord[];
}

export const tagsSlice = sliceOf<TagsState>({ tags: [] }, [
  {
    cases: (on) => {
      on.addCase(f.getTags.done, (state, { payload }) => {
        state.tags = payload;
      });
    },
    named: [f.getTags],
  },
]);
