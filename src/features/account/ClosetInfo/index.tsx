/*
 * Shows what is known about a seller on one scrolling page: header, buttons, counters,
 * description, facts, preferences and reviews. The screen takes the user id from the route,
 * `Content` loads the record and the public counts, and `About` is drawn once both are there. The
 * id is also the key of `Content`, so another user starts with fresh state. The reviews load
 * separately in their own panel, so a failure there leaves the rest of the page in place.
 */
import { StyleSheet, View } from 'react-native';
import type { Id } from '~/base/address';
import type { PublicStatsRecord, UserRecord } from '~/base/records/account';
import { FollowButton } from '~/blocks/closets/FollowButton';
import { outlined } from '~/blocks/closets/styles';
import { ShopButtons } from '~/blocks/header/ShopButtons';
import { backTo } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useHeader } from '~/ui/header/useHeader';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofItalicText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { FavouriteBrandsPanel } from '../shared/about/FavouriteBrandsPanel';
import { InterestCategoriesPanel } from '../shared/about/InterestCategoriesPanel';
import { UserSizesPanel } from '../shared/about/UserSizesPanel';
import { ClosetCounterTabs } from '../shared/closet/ClosetCounterTabs';
import { ClosetHeader } from '../shared/closet/ClosetHeader';
import { ClosetShareButton } from '../shared/closet/ClosetShareButton';
import { closetLinks, countsOf } from '../shared/closet/closetTabs';
import { useCloset } from '../shared/closet/useCloset';
import { Facts } from './Facts';
import { LatestReviewsPanel } from './LatestReviewsPanel';

/**
 * The number of reviews that each press on "Ver más" asks for, as well as the first load.
 */
const REVIEWS = 3;

/**
 * Gets both records complete, so it needs no loading or error state. Fields inside the record can
 * still be missing, and the panels that depend on them are then left out.
 */
function About({ closet, publicInfo }: { closet: UserRecord; publicInfo: PublicStatsRecord }) {
  const { id, description, brands, user_profiles } = closet;
  // The counters look like the tabs of the closet page but select nothing here. A press goes back
  // to that page with the tab as a parameter.
  const tabs = closetLinks(countsOf(closet, publicInfo));
  // Either source is enough: with an empty `brands` and one profile entry of the class `Brand`,
  // the panel is shown. A missing `brands` compares as false and leaves the decision to the
  // profile entries.
  const likesBrands = brands?.length > 0 || user_profiles?.some((entry) => entry.related_class === 'Brand');
  return (
    <ScrollArea>
      <ClosetHeader closet={closet} publicInfo={publicInfo} />
      <View style={styles.buttons}>
        <ClosetShareButton closet={closet} {...outlined} />
        <FollowButton userId={id} buttonStyle={{ flex: 1 }} />
      </View>
      <ClosetCounterTabs tabs={tabs} onPress={(tab) => backTo('ClosetDetailScreen', { tab })} />
      {!!description && (
        <ZofItalicText fontSize={15} style={styles.description}>
          {description}
        </ZofItalicText>
      )}
      <Facts closet={closet} />
      <UserSizesPanel closet={closet} />
      {user_profiles && <InterestCategoriesPanel closet={closet} />}
      {likesBrands && <FavouriteBrandsPanel brands={brands} closet={closet} />}
      <LatestReviewsPanel userId={id} pageSize={REVIEWS} />
    </ScrollArea>
  );
}

/**
 * The answer stays empty until both the closet and its public counts have arrived, so the page
 * never appears with half of its data.
 */
function Content({ userId }: { userId: Id }) {
  const { closet, publicInfo, ...asked } = useCloset(userId, { asHeld: true });
  return (
    <Ready of={{ ...asked, answer: closet && publicInfo && { closet, publicInfo } }}>
      {(loaded) => <About {...loaded} />}
    </Ready>
  );
}

/** What a seller tells about herself, and what her buyers say. */
export default function ClosetInfo() {
  const { userId } = useParams<'ClosetInfo'>();
  useHeader({ title: '', right: ShopButtons });
  return (
    <ScreenSafeArea style={styles.page}>
      <Content key={userId} userId={userId} />
    </ScreenSafeArea>
  );
}

/**
 * The share and follow buttons stand side by side in the row `buttons`, where the follow button
 * takes the width that is left.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: ThemeColors.backgroundColor },
  buttons: { flexDirection: 'row', columnGap: 10, paddingHorizontal: 16, paddingBottom: 8 },
  description: { margin: 16, textAlign: 'center' },
});
