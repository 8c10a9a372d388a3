/*
 * Draws the row of buttons under a closet's header. The store tells whether the closet belongs to
 * the signed-in user, and that one flag settles both differences: where "Sobre mí" leads, and
 * whether there is a button to follow.
 */
import { StyleSheet, View } from 'react-native';
import { FollowButton } from '~/blocks/closets/FollowButton';
import { outlined } from '~/blocks/closets/styles';
import { navigate } from '~/navigation/navigation';
import { isOneself } from '~/state/auth/selectors';
import { useAppSelector } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ClosetShareButton } from '../shared/closet/ClosetShareButton';
import { openClosetInfo } from '../shared/closet/openClosetPages';

export function ClosetActionButtons({ closet }: { closet: { id: number } }) {
  const { id } = closet;
  // The own closet opens `editInfo` to change the data, any other one the page that shows it.
  // Nobody is offered to follow herself.
  const isOwn = useAppSelector((state) => isOneself(state, id));
  return (
    <View style={styles.row}>
      <PrimaryButton
        text="Sobre mí"
        onPress={() => (isOwn ? navigate('editInfo', { userId: id }) : openClosetInfo(id))}
        {...outlined}
      />
      <ClosetShareButton closet={closet} {...outlined} />
      {!isOwn && <FollowButton userId={id} {...outlined} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 10, paddingHorizontal: 16, paddingBottom: 16 },
});
