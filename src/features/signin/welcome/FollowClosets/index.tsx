/*
 * Loads recommended closets once the page is shown and lists them under a banner. The store, not
 * this page, knows whom the user follows, and that decides whether the step counts as filled.
 * Continuing and skipping do the same here: both mark the registration as successful in the store
 * and open `Rewards`.
 */
import { StyleSheet, type ListRenderItemInfo } from 'react-native';
import type { ClosetRecord } from '~/base/records/catalogue';
import { ClosetCard } from '~/blocks/closets/ClosetCard';
import { useAnswer } from '~/blocks/useAnswer';
import { navigate } from '~/navigation/navigation';
import { userRecommend } from '~/state/auth/accountCreators';
import { setRegistrationSuccess } from '~/state/auth/signInFamilies';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { useHeader } from '~/ui/header/useHeader';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { NotYet } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { List } from '~/ui/list/List';
import { Onward } from '../shared/Onward';

/**
 * Needs nothing from the component, so it stands outside and keeps its identity between renders.
 */
const renderItem = ({ item }: ListRenderItemInfo<ClosetRecord>) => <ClosetCard user={item} disabled />;

/** Suggests a few closets to follow. */
export default function FollowClosets() {
  useHeader({ title: 'Seguí vestidores' });
  const dispatch = useAppDispatch();
  const followsSomebody = useAppSelector(({ profile }) => profile.allFollowedUsers.length > 0);
  const asked = useAnswer('closets', async () => {
    const last = await dispatch(userRecommend());
    // Without a `done` action the answer is undefined, which keeps the `NotYet` footer on the page
    // instead of an empty list.
    return userRecommend.done.match(last) ? last.userRecommends : undefined;
  });
  const goOn = () => {
    dispatch(setRegistrationSuccess());
    navigate('Rewards');
  };
  // The footer stands for the missing answer, so the list's own empty state is an empty fragment.
  // An answer without closets is still an array and therefore truthy: the footer goes away and
  // only the banner remains.
  return (
    <ScreenSafeArea>
      <List
        data={asked.answer}
        renderItem={renderItem}
        initialNumToRender={3}
        ListHeaderComponent={
          <InfoHeaderBanner
            height={90}
            title="Te sugerimos estos vestidores para enterarte primera sus novedades:"
            titleStyle={styles.title}
          />
        }
        ListEmptyComponent={<></>}
        ListFooterComponent={asked.answer ? undefined : <NotYet {...asked} partOfPage />}
      />
      <Onward isFilled={followsSomebody} onContinue={goOn} onSkip={goOn} />
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({ title: { fontSize: 20, lineHeight: 24 } });
