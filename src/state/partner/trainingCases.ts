import type { SliceCases } from '../core/sliceOf';
import type { PartnerState } from './state';
import * as f from './trainingFamilies';

export const training: SliceCases<PartnerState> = {
  cases: (on) => {
    for (const { done } of [f.getTrainingVideos, f.trainingVideoProgress]) {
      on.addCase(done, (state, { payload }) => {
        state.videoData = payload;
      });
    }
    on.addCase(f.checkTrainingAnswers.done, (state, { payload }) => {
      state.evaluation = payload;
      // After a failed evaluation the reseller starts again with the first video, so her progress is out of date.
      if (!payload.approved) state.videoData = {};
    });
    on.addCase(f.cleanApprovedTraining, (state) => {
      state.evaluation = null;
    });
  },
};
