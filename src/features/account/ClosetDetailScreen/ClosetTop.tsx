/*
 * Puts together what stands above a closet's list: header, buttons, promotion, tabs and, while
 * there is a list, a bar with its title. It keeps no state of its own. The chosen tab and the
 * flags come from the page, and a press on a tab goes back up through `onTab`. The filter button
 * opens a page of its own, which learns from the parameters whose products it is about.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { ClosetTab } from '~/base/labels/closets';
import { promotionOf } from '~/base/purchase/promotions';
import type { PublicStatsRecord, UserRecord } from '~/base/records/account';
import { navigate, openNew } from '~/navigation/navigation';
import { isOneself } from '~/state/auth/selectors';
import { useAppSelector } from '~/state/hooks';
import { FilterButton } from '~/ui/pickers/FilterButton';
import { ZofMediumText } from '~/ui/text';
import { ClosetCounterTabs } from '../shared/closet/ClosetCounterTabs';
import { ClosetHeader } from '../shared/closet/ClosetHeader';
import { closetTabs, countsOf } from '../shared/closet/closetTabs';
import { ClosetActionButtons } from './ClosetActionButtons';
import { ClosetPromotionBanner } from './ClosetPromotionBanner';

interface ClosetTopProps {
  closet: UserRecord;
  publicInfo: PublicStatsRecord;
  tab: ClosetTab;
  onTab: (tab: ClosetTab) => void;
  /**
   * Worked out by the page, which knows the session's roles. It also hides the promotion, since
   * nothing can be bought meanwhile.
   */
  onHoliday: boolean;
  /** False while a notice is shown instead of the list. Then the title and the filter button are hidden. */
  hasList: boolean;
}

/** The part of a closet's page above the list. */
export function ClosetTop({ closet, publicInfo, tab, onTab, onHoliday, hasList }: ClosetTopProps) {
  const { id } = closet;
  const promotion = promotionOf(closet);
  // React Navigation gives each route in the stack its own key. Two closets on top of each other
  // therefore pass different values to the filter page, even if both belong to the same user.
  const { key } = useRoute();
  // Needed just for the picture in the header, which can be pressed in the own closet and not in
  // others.
  const isOwn = useAppSelector((state) => isOneself(state, id));
  // Used twice: for the tabs themselves and for the title in the bar, which is the name of the tab
  // whose id equals `tab`.
  const tabs = closetTabs(countsOf(closet, publicInfo));
  return (
    <>
      <ClosetHeader
        closet={closet}
        publicInfo={publicInfo}
        imagePress={isOwn ? () => navigate('profilePicture') : undefined}
      />
      <ClosetActionButtons closet={closet} />
      {promotion && !onHoliday && <ClosetPromotionBanner promotion={promotion} />}
      <ClosetCounterTabs tabs={tabs} activeTab={tab} onPress={onTab} />
      {hasList && (
        <View style={styles.bar}>
          <ZofMediumText fontSize={17} accessibilityRole="header" style={styles.title}>
            {tabs.find((one) => one.id === tab)?.name}
          </ZofMediumText>
          {tab === 'products' && (
            <View style={styles.filter}>
              <FilterButton
                title="Filtrar"
                onPress={() => openNew('ClosetProductFilterBy', { userId: id, listing: key })}
              />
            </View>
          )}
        </View>
      )}
    </>
  );
}

/**
 * Title and filter share the width equally. On tabs without a filter the title gets the whole bar.
 */
const styles = StyleSheet.create({
  bar: { minHeight: 66, flexDirection: 'row', alignItems: 'center', columnGap: 10, padding: 10 },
  title: { flex: 1, textTransform: 'uppercase' },
  filter: { flex: 1 },
});
