import { useAnswer } from '~/blocks/useAnswer';
import { userDetails } from '~/state/auth/accountCreators';
import { useAppDispatch } from '~/state/hooks';
import { NotYet } from '~/ui/layout/Ready';

/** In place of a panel, until the own membership is known. */
export function MembershipLoader() {
  const dispatch = useAppDispatch();
  const asked = useAnswer('own', async () => {
    await dispatch(userDetails());
    // Had the answer brought it, the panel would stand here by now.
    return undefined;
  });
  return <NotYet {...asked} />;
}
