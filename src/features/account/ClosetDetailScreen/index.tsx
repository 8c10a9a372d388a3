import { StyleSheet } from 'react-native';
import type { Id } from '~/base/address';
import { ShopButtons } from '~/blocks/header/ShopButtons';
import { useAnswer } from '~/blocks/useAnswer';
import { useTab } from '~/blocks/useTab';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useAppDispatch } from '~/state/hooks';
import { getUserId } from '~/state/users/creators';
import { useHeader } from '~/ui/header/useHeader';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ThemeColors } from '~/ui/theme';
import { useCloset } from '../shared/closet/useCloset';
import { ClosetPage } from './ClosetPage';
import { useClosetListing } from './useClosetListing';

function Closet({ userId }: { userId: Id }) {
  const { tab = 'products', open } = useTab<'ClosetDetailScreen'>();
  const { closet, publicInfo, ...asked } = useCloset(userId);
  // Called here and not in `ClosetPage`, so that the list loads at the same time as the closet's record.
  const listing = useClosetListing(userId, tab);
  return (
    <Ready of={{ ...asked, answer: closet && publicInfo && { closet, publicInfo } }}>
      {(loaded) => <ClosetPage {...loaded} tab={tab} listing={listing} onTab={open} />}
    </Ready>
  );
}

/** For a link that has only the user name: loads the id first. */
function NamedCloset({ username }: { username: string }) {
  const dispatch = useAppDispatch();
  const id = useAnswer(username, async (name) => {
    const last = await dispatch(getUserId(name));
    return getUserId.done.match(last) ? last.payload.data.id : undefined;
  });
  return <Ready of={id}>{(userId) => <Closet key={userId} userId={userId} />}</Ready>;
}

const toProfile = () => navigate('Perfil');

/** A closet: its owner, her products and favourites, whom she follows and who follows her. */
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
