import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { promotionOf } from '~/base/purchase/promotions';
import type { ClosetRecord } from '~/base/records/catalogue';
import { softShadow } from '~/ui/layout/shadow';
import { Picture } from '~/ui/Picture';
import { getProductPromotion } from '../products/promotions';
import { ThemeColors } from '~/ui/theme';
import { besidePhoto, ClosetBand } from './ClosetBand';
import { ClosetStrip } from './ClosetStrip';
import { ClosetTypeBadge } from './ClosetTypeBadge';
import { FollowButton } from './FollowButton';
import { FollowersCount } from './FollowersCount';

interface ClosetCardProps {
  user: ClosetRecord;
  containerStyle?: StyleProp<ViewStyle>;
  /** Pressing the header doesn't open the closet. */
  disabled?: boolean;
  /** For a narrow card: shows only three products, which don't scroll. */
  scrollDisabled?: boolean;
}

/** A seller in a list: the kind of her closet, the number of her followers, her products. */
export const ClosetCard = memo(function ClosetCard(props: ClosetCardProps) {
  const { user, containerStyle, disabled, scrollDisabled } = props;
  const { icon } = getProductPromotion(promotionOf(user)?.type);
  return (
    <View style={[styles.card, containerStyle]}>
      <ClosetBand user={user} photoSize={PHOTO} disabled={disabled} style={styles.band}>
        <FollowersCount followers_total={user.followers_total} />
        {user.roles.length > 0 && <ClosetTypeBadge closetType={user.type} />}
      </ClosetBand>
      <View style={styles.follow}>
        <FollowButton userId={user.id} />
      </View>
      {icon && <Picture name={icon} size={58} style={styles.promotion} />}
      <ClosetStrip closet={user} compact={scrollDisabled} />
    </View>
  );
});

const PHOTO = 80;

const styles = StyleSheet.create({
  card: { marginBottom: 10, backgroundColor: ThemeColors.white, boxShadow: softShadow },
  band: { height: 60 },
  // Has the height of the button, because the user's own card has none.
  follow: { height: 44, marginVertical: 10, marginLeft: besidePhoto(PHOTO), alignItems: 'flex-start' },
  promotion: { position: 'absolute', top: 42, right: 10 },
});
