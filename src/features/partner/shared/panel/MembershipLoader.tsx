import { useAnswer } from '~/blocks/useAnswer';
import { useReplace } from '~/navigation/useReplace';
import { userDetails } from '~/state/auth/accountCreators';
import { useAppDispatch } from '~/state/hooks';
import { NotYet } from '~/ui/layout/Ready';

/**
 * Shown instead of a panel until the user's membership is loaded. If she has none, for example because she has just left
 * the programme, the page where she can join it replaces the panel.
 */
export function MembershipLoader() {
  const dispatch = useAppDispatch();
  const replaceWith = useReplace();
  const asked = useAnswer('own', async () => {
    const last = await dispatch(userDetails());
    if (!userDetails.done.match(last)) return undefined;
    if (!last.userDetails.partner) replaceWith('ResellerHowTo');
    return true;
  });
  return <NotYet {...asked} />;
}
