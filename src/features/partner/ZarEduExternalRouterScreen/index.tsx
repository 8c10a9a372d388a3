import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { inTime } from '~/base/inTime';
import { useAnswer } from '~/blocks/useAnswer';
import { useParams } from '~/navigation/useParams';
import { useReplace } from '~/navigation/useReplace';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { NotYet } from '~/ui/layout/Ready';
import { stageOf } from './stage';

/** So long (ms) nobody waits whose roles are known from before. */
const PATIENCE = 5000;

/** Gives its place to the page where the member left off. */
export default function ZarEduExternalRouterScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const replaceWith = useReplace();
  const backToHome = useParams<'ZarEduExternalRouterScreen'>().params?.backToHome;
  const known = useAppSelector(({ auth }) => auth.roles);
  // The staff may have decided about her since.
  const { answer, failed, retry } = useAnswer('roles', async () => {
    const answered = dispatch(callStatsPrivate());
    const last = await (known.length ? inTime(answered, PATIENCE).catch(() => undefined) : answered);
    return last && callStatsPrivate.done.match(last) ? (last.statsPrivate.roles ?? []) : undefined;
  });

  const isLost = failed && known.length === 0;
  const roles = failed && !isLost ? known : answer;
  useEffect(() => {
    if (!roles) return;
    const { page, params } = stageOf(roles, backToHome);
    replaceWith(page, params);
  }, [replaceWith, roles, backToHome]);
  // The way back.
  useEffect(() => navigation.setOptions({ headerShown: isLost }), [navigation, isLost]);

  return <NotYet failed={isLost} retry={retry} />;
}
