import { useEffect, useState } from 'react';
import { useSending } from '~/blocks/sending/useSending';
import { resetTo } from '~/navigation/navigation';
import { useInView } from '~/platform/inView';
import { checkTrainingAnswers } from '~/state/partner/trainingCreators';

/** Sends the answers, then opens the page with the result. */
export function useEvaluation() {
  const isInView = useInView();
  const { isSending, send } = useSending();
  const [isDone, setDone] = useState(false);

  // If the user has opened another page meanwhile, the result opens when she comes back.
  useEffect(() => {
    if (isInView && isDone) resetTo({ name: 'Root' }, { name: 'ResellerEvaluationResultScreen' });
  }, [isInView, isDone]);

  const submit = async (answers: number[]) => {
    const then = { news: 'Ya está el resultado de tu evaluación' };
    setDone(await send('enviar tus respuestas', checkTrainingAnswers(answers), then));
  };
  return { isSending, send: submit };
}
