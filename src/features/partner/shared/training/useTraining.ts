import type { TrainingProgressRecord } from '~/base/records/partner';
import { useAnswer } from '~/blocks/useAnswer';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getTrainingVideos } from '~/state/partner/trainingCreators';

/** The videos and how far she has come. Each visit asks anew; until the answer is there, what is known stands. */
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
