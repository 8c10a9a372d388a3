import { useAnswer } from '~/blocks/useAnswer';
import { callStatsPrivate, userDetails } from '~/state/auth/accountCreators';
import { useAppDispatch } from '~/state/hooks';
import { NotYet } from '~/ui/layout/Ready';

/** In place of a page about the user herself, until her record and her numbers are there. */
export function MissingAccount() {
  const dispatch = useAppDispatch();
  const asked = useAnswer('own', async () => {
    await Promise.all([dispatch(callStatsPrivate()), dispatch(userDetails())]);
    // Had the answers brought what was missing, the page would stand here by now.
    return undefined;
  });
  return <NotYet {...asked} />;
}
