import { useAnswer } from '~/blocks/useAnswer';
import { userDetails } from '~/state/auth/accountCreators';
import { useAppDispatch } from '~/state/hooks';
import { NotYet } from '~/ui/layout/Ready';

/** Shown instead of a panel until the user's membership is loaded. */
export function MembershipLoader() {
  const dispatch = useAppDispatch();
  const asked = useAnswer('own', async () => {
    await dispatch(userDetails());
    // If the response had a membership, the panel has replaced this component by now. Otherwise undefined makes
    // `NotYet` show "Reintentar".
    return undefined;
  });
  return <NotYet {...asked} />;
}
