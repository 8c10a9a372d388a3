/*
 * Lists the people who follow the user, page by page, or invites her to share her closet when
 * there are none. The request fills the store, the list is read from there, and People combines it
 * with the state of the paging.
 */
import { StyleSheet, View } from 'react-native';
import { usePages } from '~/blocks/pages/usePages';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getFollowerUsers } from '~/state/profile/creators';
import { IconButton } from '~/ui/buttons/IconButton';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { shareCloset } from '../shared/closet/ClosetShareButton';
import { PAGE, People } from './People';
import { Tip } from './Tip';

/** Shown while nobody follows the user. */
function Invitation() {
  // May be empty, in which case pressing the share button does nothing.
  const user = useAppSelector(({ auth }) => auth.user);
  return (
    <View>
      <Tip lines={['Cuantas más seguidoras,', 'más chances de vender!']} />
      <View style={styles.share}>
        <ZofText fontSize={16} style={styles.text}>
          {'Compartí tu vestidor\npara ganar seguidoras:'}
        </ZofText>
        <IconButton
          icon="share"
          accessibilityLabel="Compartir vestidor"
          onPress={() => user && shareCloset(user)}
          style={styles.round}
        />
      </View>
    </View>
  );
}

export function Followers() {
  const dispatch = useAppDispatch();
  const followers = useAppSelector(({ profile }) => profile.followerUsers);
  const pages = usePages({
    ask: (page) => dispatch(getFollowerUsers(page, PAGE)),
    // A full page suggests that more follow: 20 users lead to another request, 10 end the list.
    // With exactly 20 followers the second page comes back empty. A failed request never counts as
    // having more.
    hasMore: (last) => getFollowerUsers.done.match(last) && last.payload.users.length === PAGE,
    held: followers.length,
    size: PAGE,
  });
  return <People pages={pages} closets={followers} nobody={<Invitation />} />;
}

/**
 * The radius of 32 is half of the button's 64, which makes it a circle.
 */
const styles = StyleSheet.create({
  share: { alignItems: 'center', rowGap: 16, padding: 20 },
  text: { textAlign: 'center' },
  round: { width: 64, height: 64, borderRadius: 32, backgroundColor: ThemeColors.mediumGray },
});
