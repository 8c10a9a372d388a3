import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { Id } from '~/base/address';
import { ShopButtons } from '~/blocks/header/ShopButtons';
import { useAnswer } from '~/blocks/useAnswer';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useAppDispatch } from '~/state/hooks';
import { getUserId } from '~/state/users/creators';
import { useHeader } from '~/ui/header/useHeader';
import { Loader } from '~/ui/layout/Loader';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ThemeColors } from '~/ui/theme';
import { useCloset } from '../shared/closet/useCloset';
import { ClosetPage } from './ClosetPage';
import { useClosetListing } from './useClosetListing';

function Closet({ userId }: { userId: Id }) {
  const navigation = useNavigation();
  const { tab = 'products' } = useParams<'ClosetDetailScreen'>();
  const { closet, publicInfo, failed, retry } = useCloset(userId);
  // It doesn't wait for the closet's record.
  const listing = useClosetListing(userId, tab);
  if (!closet || !publicInfo) return failed ? <RetryNotice onRetry={retry} /> : <Loader />;
  return (
    <ClosetPage
      closet={closet}
      publicInfo={publicInfo}
      tab={tab}
      listing={listing}
      onTab={(next) => navigation.setParams({ tab: next } as never)}
    />
  );
}

/** A link may know the user name alone. */
function NamedCloset({ username }: { username: string }) {
  const dispatch = useAppDispatch();
  const { answer, failed, retry } = useAnswer(username, async (name) => {
    const last = await dispatch(getUserId(name));
    return getUserId.done.match(last) ? last.payload.data.id : undefined;
  });
  if (answer !== undefined) return <Closet key={answer} userId={answer} />;
  return failed ? <RetryNotice onRetry={retry} /> : <Loader />;
}

const toProfile = () => navigate('Perfil');

/** One closet: who she is, what she sells and likes, whom she follows and who follows her. */
export default function ClosetDetailScreen() {
  const { userId, username, fromProfile } = useParams<'ClosetDetailScreen'>();
  useHeader(
    fromProfile ? { title: 'Mi perfil', back: toProfile, swipe: true } : { title: '', right: ShopButtons },
  );
  return (
    <ScreenSafeArea style={styles.page}>
      {userId !== undefined ? (
        <Closet key={userId} userId={userId} />
      ) : (
        username !== undefined && <NamedCloset username={username} />
      )}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: ThemeColors.backgroundColor } });
