/*
 * Requests for the reseller training: the videos with the progress, a step through them, the
 * questions and the check of the answers. Loading the videos and taking a step both end in
 * `readProgress`, so they hand on the same checked payload. The two requests that change something
 * also have a `deed`, whose `find` reads the present state from the server and returns either the
 * result of the change or false.
 */
import type { TrainingProgressRecord } from '~/base/records/partner';
import { hasRole } from '~/base/roles';
import { accountNow } from '../auth/now';
import { ask } from '../core/ask';
import { items, list, lists, record, type Raw } from '../core/body';
import { creator } from '../core/request';
import { partnerService, type TrainingStep } from './service';
import * as f from './trainingFamilies';

function readProgress(body: Raw<TrainingProgressRecord>) {
  record(body, 'videos');
  const progress = lists(body, 'progress');
  items(progress.videos.videos, 'idPortrait');
  return { payload: progress };
}

export const getTrainingVideos = creator(f.getTrainingVideos, () => ({
  call: partnerService.getTrainingVideos,
  expect: 200,
  done: readProgress,
}));

export const trainingVideoProgress = creator(f.trainingVideoProgress, (step: TrainingStep) => ({
  call: () => partnerService.trainingVideoProgress(step),
  deed: () => ({
    find: async () => {
      const { payload: training } = readProgress((await partnerService.getTrainingVideos()).data);
      // With index 2, a 'next' step counts as done when `progress` has 3 entries, and any other
      // `advance` when it has 2. A different length makes `find` return false.
      return training.progress.length === step.index + (step.advance === 'next' ? 1 : 0) && training;
    },
  }),
  expect: 200,
  done: readProgress,
}));

export const getTrainingQuestions = () =>
  ask(partnerService.getTrainingQuestions, (body) => list(body, 'question', 'options'), 200);

/** `answers` has the index of the chosen option for each question. */
export const checkTrainingAnswers = creator(f.checkTrainingAnswers, (answers: number[]) => ({
  call: () => partnerService.checkTrainingAnswers(answers),
  deed: ({ dispatch }) => ({
    find: async () => {
      const account = await dispatch(accountNow());
      // The roles come first: if they match, the videos needn't be loaded.
      if (hasRole(account, 'ROLE_RESELLER_PENDING_MATCH', 'ROLE_RESELLER'))
        return { approved: true, hasMatches: true };
      // A reseller who has failed has to watch all videos again, so her training is no longer completed.
      const { payload: training } = readProgress((await partnerService.getTrainingVideos()).data);
      // A training that is still completed, without a matching role, proves neither a pass nor a
      // failure, so the result is false.
      return !training.completed && { approved: false, hasMatches: false };
    },
  }),
  expect: 200,
  done: (body) => ({ payload: record(body, 'approved') }),
}));

export const { cleanApprovedTraining } = f;
