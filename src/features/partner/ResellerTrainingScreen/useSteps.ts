import { useState } from 'react';
import type { TrainingProgressRecord } from '~/base/records/partner';
import { useSending } from '~/blocks/sending/useSending';
import { trainingVideoProgress } from '~/state/partner/trainingCreators';

/**
 * Goes from video to video. The user has to watch each one to its end, unless she repeats the training after a
 * failed evaluation.
 */
export function useSteps({ videos: { videos }, progress, trainingFailed }: TrainingProgressRecord) {
  const [hasEnded, setHasEnded] = useState(false);
  const { isSending, send } = useSending();

  // The last video stays open if the server has counted it as watched, but not completed the training.
  const step = Math.min(progress.length, videos.length - 1);
  const go = async (index: number, advance: 'next' | 'back') => {
    if (await send('guardar tu avance', trainingVideoProgress({ index, advance }))) setHasEnded(false);
  };
  return {
    step,
    mayGoOn: hasEnded || trainingFailed || progress.length > step,
    onEnd: () => setHasEnded(true),
    next: () => go(step, 'next'),
    back: () => go(step - 1, 'back'),
    isSending,
  };
}
