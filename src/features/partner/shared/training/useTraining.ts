import type { TrainingProgressRecord } from '~/base/records/partner';
import { useAnswer } from '~/blocks/useAnswer';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getTrainingVideos } from '~/state/partner/trainingCreators';

/**
 * Loads the training videos and the user's progress at each visit. Until the response arrives, returns what the
 * store has.
 */
export function useTraining() {
  const dispatch = useAppDispatch();
  const known = useAppSelector(({ partner }) => partner.videoData);
  const asked = useAnswer('training', async () => {
    const last = await dispatch(getTrainingVideos());
    return getTrainingVideos.done.match(last) || undefined;
  });
  const training = known.videos?.videos.length ? (known as TrainingProgressRecord) : undefined;
  return { ...asked, answer: training, failed: !asked.loading && !training };
}
