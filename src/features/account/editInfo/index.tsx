/*
 * Shows the signed-in user her own profile. `EditInfo` reads her two records from the auth state
 * and renders `OwnProfile` once both are there, otherwise `MissingAccount`. `OwnProfile` adds the
 * counts that `useCloset` provides and hands the records to the panels. The edit buttons lead to
 * other pages, while the two switches at the end work on the store by themselves.
 */
import { useRef, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PrivateStatsRecord, UserRecord } from '~/base/records/account';
import { navigate, openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useAppSelector } from '~/state/hooks';
import { IconButton } from '~/ui/buttons/IconButton';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofItalicText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { FavouriteBrandsPanel } from '../shared/about/FavouriteBrandsPanel';
import { InterestCategoriesPanel } from '../shared/about/InterestCategoriesPanel';
import { UserSizesPanel } from '../shared/about/UserSizesPanel';
import { ClosetCounterTabs } from '../shared/closet/ClosetCounterTabs';
import { ClosetHeader } from '../shared/closet/ClosetHeader';
import { closetTabs } from '../shared/closet/closetTabs';
import { useCloset } from '../shared/closet/useCloset';
import { ShortLine } from '../shared/Fact';
import { MissingAccount } from '../shared/MissingAccount';
import { CloseAccountSwitch } from './CloseAccountSwitch';
import { OwnFacts } from './OwnFacts';
import { VacationSwitch } from './VacationSwitch';

/**
 * Serves both the header picture and the description, which are edited on the same page.
 */
const editPicture = () => navigate('profilePicture');
const editInterests = () => navigate('profileSizesBrands');

/**
 * `user` counts as complete because `EditInfo` has checked its id. `stats` stays partial, so each
 * count read from it needs a fallback.
 */
interface OwnProfileProps {
  user: UserRecord;
  stats: Partial<PrivateStatsRecord>;
}

function OwnProfile({ user, stats }: OwnProfileProps) {
  const { closet, publicInfo } = useCloset(user.id);
  const { toSwitches } = useParams<'editInfo'>();
  const page = useRef<ComponentRef<typeof ScrollArea>>(null);
  // With 5 in `closet` and 4 in the user's own record, the tab shows 5; until `closet` arrives it
  // shows 4. The `??` matters, because a loaded 0 must win over an older 3. `favourites` has no
  // fallback and stays undefined until `publicInfo` is there.
  const tabs = closetTabs({
    products: stats.total_products ?? 0,
    followers: stats.total_followers ?? 0,
    // The user may have followed somebody since her own record was loaded.
    following: closet?.following_total ?? user.following_total ?? 0,
    favourites: publicInfo?.total_favourites,
  });
  // With `toSwitches` set, the page jumps to its end again at each change of its height. A single
  // scroll would stop where the page ended at that moment, above the switches once the panels have
  // grown.
  return (
    <ScrollArea
      ref={page}
      // The page grows while its parts are being loaded.
      onContentSizeChange={() => toSwitches && page.current?.scrollToEnd({ animated: false })}
      contentContainerStyle={styles.end}
    >
      <ClosetHeader closet={user} imagePress={editPicture} secondaryShare />
      <ClosetCounterTabs
        tabs={tabs}
        onPress={(tab) => openNew('ClosetDetailScreen', { userId: user.id, tab })}
      />
      <View style={styles.description}>
        <ZofItalicText fontSize={15} style={styles.words}>
          {user.description || 'Ingrese aquí su descripción'}
        </ZofItalicText>
        <IconButton small icon="edit" accessibilityLabel="Editar descripción" onPress={editPicture} />
      </View>
      <ShortLine />
      <OwnFacts user={user} stats={stats} />
      <ShortLine />
      <UserSizesPanel closet={user} onEdit={editInterests} />
      <InterestCategoriesPanel closet={user} onEdit={editInterests} />
      <FavouriteBrandsPanel brands={user.brands} closet={user} onEdit={editInterests} />
      <ShortLine />
      <VacationSwitch />
      <CloseAccountSwitch />
    </ScrollArea>
  );
}

/**
 * The user's profile as others see it, with an edit button on each part, and the switches that pause or close her
 * closet.
 */
export default function EditInfo() {
  useHeader({ title: 'Mi perfil' });
  // These details may be incomplete. The id is taken as the sign that the record has been loaded,
  // and the cast to `UserRecord` below rests on that check.
  const user = useAppSelector(({ auth }) => auth.userDetails);
  const stats = useAppSelector(({ auth }) => auth.statsPrivate);
  return (
    <ScreenSafeArea style={styles.page}>
      {user.id && stats ? <OwnProfile user={user as UserRecord} stats={stats} /> : <MissingAccount />}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: ThemeColors.backgroundColor },
  end: { paddingBottom: 24 },
  description: { flexDirection: 'row', alignItems: 'center', padding: 16 },
  words: { flex: 1 },
});
