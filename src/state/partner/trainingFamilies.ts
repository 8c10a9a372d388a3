/*
 * Declares the actions of the training requests, with three types in each family for the start,
 * the success and the failure. The payload type of a family is what the creator built on it
 * returns from `done`. `cleanApprovedTraining` belongs to no request.
 */
import type { TrainingEvaluationRecord, TrainingProgressRecord } from '~/base/records/partner';
import { action, family } from '../core/family';

export const getTrainingVideos = family<{ payload: TrainingProgressRecord }>()(
  'GET_TRAINING_VIDEOS_REQUESTED',
  'GET_TRAINING_VIDEOS_SUCCESSFUL',
  'GET_TRAINING_VIDEOS_ERRORED',
);
export const trainingVideoProgress = family<{ payload: TrainingProgressRecord }>()(
  'TRAINING_VIDEOS_PROGRESS_REQUESTED',
  'TRAINING_VIDEOS_PROGRESS_SUCCESSFUL',
  'TRAINING_VIDEOS_PROGRESS_ERRORED',
);
export const checkTrainingAnswers = family<{ payload: TrainingEvaluationRecord }>()(
  'CHECK_TRAINING_ANSWERS_REQUESTED',
  'CHECK_TRAINING_ANSWERS_SUCCESSFUL',
  'CHECK_TRAINING_ANSWERS_ERRORED',
);
/** Removes the result of the evaluation from the store. */
export const cleanApprovedTraining = action()('CLEAN_APPROVED_TRAINING');
