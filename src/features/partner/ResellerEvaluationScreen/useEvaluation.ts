import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { resetTo } from '~/navigation/navigation';
import { useAppDispatch } from '~/state/hooks';
import { checkTrainingAnswers } from '~/state/partner/trainingCreators';

/** Sends the answers, then opens the page with the result. */
export function useEvaluation() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [isSending, setSending] = useState(false);
  const [isDone, setDone] = useState(false);
  const error = useErrorDialog();

  // If the user has opened another page meanwhile, the result opens when she comes back.
  useEffect(() => {
    if (isFocused && isDone) resetTo({ name: 'Root' }, { name: 'ResellerEvaluationResultScreen' });
  }, [isFocused, isDone]);

  const send = async (answers: number[]) => {
    setSending(true);
    const last = await dispatch(checkTrainingAnswers(answers));
    setSending(false);
    if (checkTrainingAnswers.done.match(last)) setDone(true);
    else error.tell(last);
  };
  return { isSending, send, errorDialog: error.dialog };
}
