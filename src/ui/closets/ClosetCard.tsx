/*
 * Draws the card of a seller: a band with her name and counts, her photo over its left end, a
 * follow button, an optional promotion picture and a strip of her products. Band and photo are one
 * press target that opens the closet. The follow button and the strip lie outside it, so they keep
 * their own presses, also when `disabled` turns the header off.
 */
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { ClosetRecord } from '../../base/records/catalogue';
import { isSignedIn } from '../../state/auth/selectors';
import { useAppSelector } from '../../state/hooks';
import { softShadow } from '../layout/shadow';
import { openCloset } from '../openPage';
import { Picture } from '../Picture';
import { Press } from '../press';
import { getProductPromotion } from '../products/promotions';
import { ZofMediumText } from '../text';
import { ThemeColors } from '../theme';
import { UserPhoto } from '../UserPhoto';
import { ClosetStrip } from './ClosetStrip';
import { ClosetTypeBadge } from './ClosetTypeBadge';
import { ClosetTypeGradient } from './ClosetTypeGradient';
import { FollowButton } from './FollowButton';
import { FollowersCount } from './FollowersCount';

export interface ClosetCardProps {
  user: ClosetRecord;
  /**
   * A new object on each render defeats `memo`, so callers in a list do better with a constant
   * style.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** The header leads nowhere. */
  disabled?: boolean;
  /** A narrow card with three products that stand still. */
  scrollDisabled?: boolean;
}

/** A seller in a list: her closet's kind, how many follow her, what she sells. */
export const ClosetCard = memo(function ClosetCard(props: ClosetCardProps) {
  const { user, containerStyle, disabled, scrollDisabled } = props;
  // The selector gives a boolean, so a change in the store draws the card again only if this
  // answer changes. Without a signed-in user it is false, and the follow button is shown.
  const isOwn = useAppSelector((state) => isSignedIn(state) && state.auth.user === user.id);
  // A closet without a promotion passes `undefined` here, and the result is still destructured, so
  // `getProductPromotion` has to return an object for it too.
  const { icon } = getProductPromotion(user.promotion?.type);
  return (
    <View style={[styles.card, containerStyle]}>
      <Press label={`Vestidor de ${user.username}`} disabled={disabled} onPress={() => openCloset(user.id)}>
        <ClosetTypeGradient closetType={user.type} style={styles.band}>
          <ZofMediumText fontSize={15} numberOfLines={1} style={styles.username}>
            {user.username}
          </ZofMediumText>
          <View style={styles.counts}>
            <FollowersCount followers_total={user.followers_total} />
            {user.roles.length > 0 && <ClosetTypeBadge closetType={user.type} />}
          </View>
        </ClosetTypeGradient>
        <View style={styles.photo}>
          <UserPhoto media={user.media} size={80} />
        </View>
      </Press>
      <View style={styles.follow}>{!isOwn && <FollowButton userId={user.id} />}</View>
      {icon && <Picture name={icon} size={58} style={styles.promotion} />}
      <ClosetStrip closet={user} compact={scrollDisabled} />
    </View>
  );
});

/**
 * The photo starts at 12 and has size 80, so it ends at 92 and this leaves a gap of 13.
 */
const BESIDE_PHOTO = 105;

/**
 * The photo and the promotion take no room in the layout, so the heights have to leave space for
 * them. The photo reaches from 10 to 90 and the promotion from 42 to 100, while the strip starts
 * at 60 + 10 + 43 + 10 = 123.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 10, backgroundColor: ThemeColors.white, boxShadow: softShadow },
  band: { height: 60, paddingLeft: BESIDE_PHOTO, paddingRight: 10, justifyContent: 'center' },
  username: { textTransform: 'uppercase' },
  counts: { height: 24, flexDirection: 'row', alignItems: 'center' },
  photo: { position: 'absolute', top: 10, left: 12 },
  // As high as its button, which is missing on one's own card.
  follow: { height: 43, marginVertical: 10, marginLeft: BESIDE_PHOTO, alignItems: 'flex-start' },
  promotion: { position: 'absolute', top: 42, right: 10 },
});
