import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { hasRole } from '~/base/roles';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { resetTo } from '~/navigation/navigation';
import { userDetails } from '~/state/auth/accountCreators';
import { isServersFault } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { checkTrainingAnswers } from '~/state/partner/trainingCreators';
import { beginInPanel } from '../shared/resellerPanel';

const openResult = () => resetTo({ name: 'Root' }, { name: 'ResellerEvaluationResultScreen' });

/** Sends the answers, and leads to what has come of them. */
export function useEvaluation() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [isSending, setSending] = useState(false);
  const [next, setNext] = useState<{ open: () => void }>();
  const error = useErrorDialog();

  // Who reads something else meanwhile is led on when she comes back.
  useEffect(() => {
    if (isFocused) next?.open();
  }, [isFocused, next]);

  /** An earlier try may have arrived, though its answer never did. */
  const hasPassedAfterAll = async () => {
    const last = await dispatch(userDetails());
    return (
      userDetails.done.match(last) &&
      hasRole(last.userDetails, 'ROLE_RESELLER_PENDING_MATCH', 'ROLE_RESELLER')
    );
  };
  const send = async (answers: number[]) => {
    setSending(true);
    const last = await dispatch(checkTrainingAnswers(answers));
    const isDone = checkTrainingAnswers.done.match(last);
    const hasPassed = !isDone && !isServersFault(last) && (await hasPassedAfterAll());
    setSending(false);
    if (isDone) setNext({ open: openResult });
    else if (hasPassed) setNext({ open: beginInPanel });
    else error.show();
  };
  return { isSending, send, errorDialog: error.dialog };
}
