import { useState } from 'react';
import type { TrainingProgressRecord } from '~/base/records/partner';
import { trainingVideoProgress } from '~/state/partner/trainingCreators';
import { useSending } from '../shared/useSending';

/** Goes from video to video. Each has to be watched to its end, but by who has seen them all before. */
export function useSteps({ videos: { videos }, progress, trainingFailed }: TrainingProgressRecord) {
  const [hasEnded, setHasEnded] = useState(false);
  const { isSending, send, errorDialog } = useSending();

  // The server may count the last one as watched and wait for something else: then she stays with it.
  const step = Math.min(progress.length, videos.length - 1);
  const go = async (index: number, advance: 'next' | 'back') => {
    if (await send(trainingVideoProgress({ index, advance }))) setHasEnded(false);
  };
  return {
    step,
    mayGoOn: hasEnded || trainingFailed || progress.length > step,
    onEnd: () => setHasEnded(true),
    next: () => go(step, 'next'),
    back: () => go(step - 1, 'back'),
    isSending,
    errorDialog,
  };
}
