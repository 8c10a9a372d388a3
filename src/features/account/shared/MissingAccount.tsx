import { useAnswer } from '~/blocks/useAnswer';
import { callStatsPrivate, userDetails } from '~/state/auth/accountCreators';
import { useAppDispatch } from '~/state/hooks';
import { NotYet } from '~/ui/layout/Ready';

/**
 * Loads the user's own record and private statistics. A page that needs them renders this until the store has
 * them.
 */
export function MissingAccount() {
  const dispatch = useAppDispatch();
  const asked = useAnswer('own', async () => {
    await Promise.all([dispatch(callStatsPrivate()), dispatch(userDetails())]);
    // If both requests had succeeded, the page would be rendered by now instead of this component. Undefined
    // means that the loading failed.
    return undefined;
  });
  return <NotYet {...asked} />;
}
