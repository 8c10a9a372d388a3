import { StyleSheet, View } from 'react-native';
import type { PrivateStatsRecord } from '~/base/records/account';
import { ClosetTypeBadge } from '~/blocks/closets/ClosetTypeBadge';
import { ClosetTypeGradient } from '~/blocks/closets/ClosetTypeGradient';
import { navigate } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { StarRating } from '~/ui/inputs/StarRating';
import { fontSizeFor } from '~/ui/fontSizeFor';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { UserPhoto } from '~/ui/UserPhoto';

/** The user's photo, name and stars, and the link to her closet. */
export function Header({ stats }: { stats: Partial<PrivateStatsRecord> }) {
  const { user, username, userDetails } = useAppSelector(({ auth }) => auth);
  return (
    <ClosetTypeGradient closetType={stats.type} style={styles.band}>
      <View>
        <UserPhoto media={userDetails.media} size={106} />
        <ClosetTypeBadge closetType={stats.type} style={styles.badge} />
      </View>
      <View style={styles.words}>
        <ZofMediumText fontSize={fontSizeFor(username, 18, 18)} numberOfLines={1}>
          {username?.toUpperCase()}
        </ZofMediumText>
        {/* Red stars would be hard to see on the colours of some closet types. */}
        <StarRating count={stats.stars} size={20} tint={ThemeColors.darkGrey} />
        <UnderlinedLinkButton
          text="Ver mi vestidor"
          onPress={() => navigate('ClosetDetailScreen', { userId: user ?? undefined, fromProfile: true })}
          textStyle={styles.link}
        />
      </View>
    </ClosetTypeGradient>
  );
}

const styles = StyleSheet.create({
  // The button below overlaps the lower edge, so the content has a padding there.
  band: {
    height: 210,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 20,
    paddingHorizontal: 24,
    paddingBottom: 38,
  },
  badge: { position: 'absolute', top: -2, right: -4, width: 35, height: 35 },
  words: { flex: 1, alignItems: 'flex-start', rowGap: 8 },
  link: { fontSize: 15, color: ThemeColors.darkGrey },
});
