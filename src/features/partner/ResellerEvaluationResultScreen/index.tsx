/*
 * Tells the result that the store holds and leads on from it: to the panel after a pass, otherwise
 * to the training. On arrival it also loads what the result calls for, which is the training
 * videos after a failure, or the user's account and info after a pass.
 */
import { useEffect } from 'react';
import { useReplace } from '~/navigation/useReplace';
import { userDetails } from '~/state/auth/accountCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { cleanApprovedTraining, getTrainingVideos } from '~/state/partner/trainingCreators';
import { getUserInfo } from '~/state/users/creators';
import { useHeader } from '~/ui/header/useHeader';
import { ProgrammeNotice } from '../shared/ProgrammeNotice';
import { beginInPanel } from '../shared/resellerPanel';
import { textsOf } from './texts';

/** Tells the user whether she has passed the evaluation. */
export default function ResellerEvaluationResultScreen() {
  const dispatch = useAppDispatch();
  const replaceWith = useReplace();
  const user = useAppSelector(({ auth }) => auth.user);
  const evaluation = useAppSelector(({ partner }) => partner.evaluation);
  // Undefined as long as there is no evaluation. The effect therefore compares with `false`, so
  // that a missing result isn't treated as a failed one.
  const hasPassed = evaluation?.approved;
  useHeader({ title: 'Resultados' });

  useEffect(() => {
    if (hasPassed === false) void dispatch(getTrainingVideos());
    if (!hasPassed || user === null) return;
    // Passing the evaluation has changed her roles.
    void dispatch(userDetails());
    void dispatch(getUserInfo(user));
  }, [dispatch, hasPassed, user]);

  const goOn = () => {
    if (hasPassed) beginInPanel();
    else replaceWith('ResellerTrainingScreen', { evaluation: true });
    dispatch(cleanApprovedTraining());
  };
  // Without an evaluation both texts are empty, and the button reads "Aceptar" and leads to the
  // training.
  const { title, text } = textsOf(evaluation);
  return (
    <ProgrammeNotice title={title} action={hasPassed ? 'Ir a mi panel de ZAR EDU' : 'Aceptar'} onPress={goOn}>
      {text}
    </ProgrammeNotice>
  );
}
