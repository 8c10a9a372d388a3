import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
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

export interface ClosetCardProps {
  user: ClosetRecord;
  containerStyle?: StyleProp<ViewStyle>;
  /** The header leads nowhere. */
  disabled?: boolean;
  /** A narrow card with three products that stand still. */
  scrollDisabled?: boolean;
}

/** A seller in a list: her closet's kind, how many follow her, what she sells. */
export const ClosetCard = memo(function ClosetCard(props: ClosetCardProps) {
  const { user, containerStyle, disabled, scrollDisabled } = props;
  const { icon } = getProductPromotion(user.promotion?.type);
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
  // As high as its button, which is missing on one's own card.
  follow: { height: 44, marginVertical: 10, marginLeft: besidePhoto(PHOTO), alignItems: 'flex-start' },
  promotion: { position: 'absolute', top: 42, right: 10 },
});
