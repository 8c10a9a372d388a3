import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { inTime } from '~/base/inTime';
import { useAnswer } from '~/blocks/useAnswer';
import type { RouteName } from '~/navigation/routes';
import { useParams } from '~/navigation/useParams';
import { useReplace } from '~/navigation/useReplace';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { NotYet } from '~/ui/layout/Ready';
import { stageOf } from './stage';

/** How long a member whose roles are known waits for the server, in milliseconds. */
const PATIENCE = 5000;

/** Replaces itself with the page for the member's stage in the programme. */
export default function ZarEduExternalRouterScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { key } = useRoute();
  const replaceWith = useReplace();
  const backToHome = useParams<'ZarEduExternalRouterScreen'>().params?.backToHome;
  const known = useAppSelector(({ auth }) => auth.roles);
  // Loads the roles again, because the staff may have decided about the member's request.
  const { answer, failed, retry } = useAnswer('roles', async () => {
    const answered = dispatch(callStatsPrivate());
    const last = await (known.length ? inTime(answered, PATIENCE).catch(() => undefined) : answered);
    return last && callStatsPrivate.done.match(last) ? (last.statsPrivate.roles ?? []) : undefined;
  });

  const isLost = failed && known.length === 0;
  const roles = failed && !isLost ? known : answer;
  useEffect(() => {
    if (!roles) return;
    // If it has opened over a page, the arrow leads back to that page, where the member may have been writing.
    const isOverPage = navigation.getState()!.routes.findIndex((route) => route.key === key) > 1;
    const { page, params } = stageOf(roles, backToHome && !isOverPage);
    replaceWith<RouteName>(page, params);
  }, [navigation, key, replaceWith, roles, backToHome]);
  // The header is shown only with the error, so that the member can go back.
  useEffect(() => navigation.setOptions({ headerShown: isLost }), [navigation, isLost]);

  return <NotYet failed={isLost} retry={retry} />;
}
