/*
 * Draws the top of a closet's page: the strip with its type, the photo, the name, the stars and
 * the sales. What else appears depends on who is looking, which is read from the store, and on the
 * optional props. Visitors get the link to the reviews, signed-in visitors also the block control,
 * and the owner may get a link to share. The counts come from `publicInfo`, apart from the average
 * of the stars, which is in the closet's record.
 */
import { StyleSheet, View } from 'react-native';
import type { PublicStatsRecord, UserRecord } from '~/base/records/account';
import { isOneself, isSignedIn } from '~/state/auth/selectors';
import { useAppSelector } from '~/state/hooks';
import { StarRating } from '~/ui/inputs/StarRating';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { fontSizeFor } from '~/ui/fontSizeFor';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { UserPhoto } from '~/ui/UserPhoto';
import { ClosetBlockControl } from './ClosetBlockControl';
import { ClosetKindStrip } from './ClosetKindStrip';
import { openClosetInfo } from './openClosetPages';
import { shareCloset } from './ClosetShareButton';

interface ClosetHeaderProps {
  closet: UserRecord;
  /** Missing on the user's own profile, which shows neither sales nor reviews. */
  publicInfo?: PublicStatsRecord;
  /** Called when the photo is pressed. The photo then has an edit icon. */
  imagePress?: () => unknown;
  /** Shows the owner a link to share her closet, for a page that has no button for it. */
  secondaryShare?: boolean;
}

/**
 * Both forms of the photo use this size, so the layout is the same with and without the edit icon.
 */
const PHOTO = 100;

/**
 * Only a photo that can be changed is wrapped in a button. Otherwise a screen reader would
 * announce an action that doesn't exist.
 */
const Photo = ({ closet, imagePress }: Pick<ClosetHeaderProps, 'closet' | 'imagePress'>) =>
  imagePress ? (
    <Press label="Cambiar la foto de perfil" onPress={imagePress}>
      <UserPhoto media={closet.media} size={PHOTO} />
      <View style={styles.pencil}>
        <Picture name="edit" size={14} />
      </View>
    </Press>
  ) : (
    <UserPhoto media={closet.media} size={PHOTO} />
  );

/** The owner of a closet, with her stars and the number of her sales. */
export function ClosetHeader({ closet, publicInfo, imagePress, secondaryShare }: ClosetHeaderProps) {
  const { id, username, average_review_stars } = closet;
  // Decides between the actions of a visitor and those of the owner. With `secondaryShare`, a
  // visitor sees neither the block control nor the share link.
  const isOwn = useAppSelector((state) => isOneself(state, id));
  const isMember = useAppSelector(isSignedIn);
  // Without `publicInfo` both are undefined and the line of the sales is left out. A total of 0 is
  // still shown, as "0 VENTAS", because the check is against null. `Number` lets a total that
  // comes as text, such as '1', get the singular too.
  const { total_reviews, total_sales } = publicInfo ?? {};
  // The `key` on the block control gives each closet its own instance. If the header is reused for
  // another closet, an open question or the blocked state of the previous one doesn't carry over.
  return (
    <View>
      <ClosetKindStrip type={closet.type} sub_types={closet.sub_types} />
      <View style={styles.row}>
        <Photo closet={closet} imagePress={imagePress} />
        <View style={styles.about}>
          <ZofBoldText
            fontSize={fontSizeFor(username, 17, 18)}
            numberOfLines={1}
            accessibilityRole="header"
            style={styles.name}
          >
            {username}
          </ZofBoldText>
          <View style={styles.line}>
            <StarRating count={average_review_stars ?? 0} style={styles.stars} />
            {publicInfo && !isOwn && (
              <Press
                label={`Calificaciones: ${total_reviews || 0}`}
                hitSlop={14}
                onPress={() => openClosetInfo(id)}
                style={styles.link}
              >
                <ZofText fontSize={13}>({total_reviews || 0})</ZofText>
                <Picture name="chevron-right" size={16} />
              </Press>
            )}
          </View>
          {total_sales != null && (
            <ZofText fontSize={13}>
              <ZofBoldText fontSize={15}>{total_sales}</ZofBoldText>{' '}
              {Number(total_sales) === 1 ? 'VENTA' : 'VENTAS'}
            </ZofText>
          )}
          {!secondaryShare && isMember && !isOwn && <ClosetBlockControl key={id} closetId={id} />}
          {secondaryShare && isOwn && (
            <Press hitSlop={14} onPress={() => shareCloset(id)} style={styles.link}>
              <ZofText fontSize={13}>Compartir</ZofText>
              <Picture name="chevron-right" size={16} />
            </Press>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * `pencil` is positioned absolutely, so it lies over the lower right corner of the photo and takes
 * no space. Its radius of 14 is half of its 28, which makes it a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 18, padding: 16 },
  about: { flex: 1, rowGap: 8 },
  name: { textTransform: 'uppercase' },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  stars: { columnGap: 4 },
  link: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  pencil: {
    position: 'absolute',
    right: 0,
    bottom: 2,
    width: 28,
    height: 28,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: ThemeColors.mediumGray,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemeColors.white,
  },
});
