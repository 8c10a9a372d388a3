/*
 * Decides what a reseller in training sees from two sources: the `evaluation` route parameter and
 * the answer of `useTraining`. Without acceptance she sees the review notice. With it, `Ready`
 * hands the loaded training on, which leads to the videos or, once it is completed, to the closing
 * page. The header and the strip are worked out from the same two values.
 */
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useHeader } from '~/ui/header/useHeader';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ProgrammeStrip } from '../shared/ProgrammeStrip';
import { LeaveLink } from '../shared/training/LeaveLink';
import { useTraining } from '../shared/training/useTraining';
import { Completed } from './Completed';
import { UnderReview } from './UnderReview';
import { Watching } from './Watching';

/**
 * The training to become a reseller. When the staff have accepted the user's request, she watches the videos, then
 * answers questions about them.
 */
export default function ResellerTrainingScreen() {
  const { evaluation: isAccepted } = useParams<'ResellerTrainingScreen'>();
  const asked = useTraining();
  const training = asked.answer;
  // True only between the first counted video and completion. With an empty `progress` or an
  // unanswered training it is false, so back leads to Home.
  const isUnderWay = isAccepted && !!training?.progress.length && !training.completed;
  useHeader({ title: 'Capacitación', back: isUnderWay ? undefined : () => navigate('Home') });

  const content = () => {
    if (!isAccepted) return <UnderReview />;
    return (
      <Ready of={asked}>
        {(known) => (known.completed ? <Completed /> : <Watching training={known} loading={asked.loading} />)}
      </Ready>
    );
  };
  return (
    <ScreenSafeArea>
      {!(isAccepted && training?.completed) && <ProgrammeStrip title="Capacitación" />}
      {content()}
      {isAccepted && <LeaveLink />}
    </ScreenSafeArea>
  );
}
