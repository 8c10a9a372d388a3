/*
 * Puts the reseller's panel together: the header, the programme strip, the tab bar and the content
 * of the selected tab. The screen waits for a partner id and shows a loader until then. After that
 * `Panel` calls useResellerPanel once and passes its state down, so the tabs for suppliers and
 * sales work on the same agreements.
 */
import { StyleSheet } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ThemeColors } from '~/ui/theme';
import { MembershipLoader } from '../shared/panel/MembershipLoader';
import { PanelTabs } from '../shared/panel/PanelTabs';
import { partnerPanelStyles } from '../shared/partnerPanelStyles';
import { ProgrammeStrip } from '../shared/ProgrammeStrip';
import { usePartnerId } from '../shared/usePartnerId';
import { ResellerProfileTab } from './ResellerProfileTab';
import { ResellerMetrics } from './ResellerMetrics';
import { ResellerSalesTab } from './ResellerSalesTab';
import { SuppliersTab } from './SuppliersTab';
import { tabs, useResellerPanel } from './useResellerPanel';

const toHome = () => navigate('Home');

/**
 * A component of its own, because the hook needs a partner id that is already known. The screen
 * uses the id as the key, so another partner starts with fresh state.
 */
function Panel({ partnerId }: { partnerId: number }) {
  const panel = useResellerPanel(partnerId);
  // These are functions so that just the selected tab's element is created. Leaving a tab unmounts
  // it and drops its local state, such as the sales filter. The key on the sales tab makes a
  // supplier that arrives by navigation replace the one in the filter.
  const content = {
    suppliers: () => <SuppliersTab panel={panel} />,
    metrics: () => <ResellerMetrics />,
    profile: () => <ResellerProfileTab />,
    sales: () => (
      <ResellerSalesTab key={panel.supplier} supplier={panel.supplier} relations={panel.relations} />
    ),
  };
  return (
    <>
      <PanelTabs
        tabs={tabs}
        selected={panel.tab}
        onSelect={panel.setTab}
        pipeStyle={partnerPanelStyles.separatorPipe}
      />
      {content[panel.tab]()}
    </>
  );
}

/** The panel of a reseller, with tabs for her suppliers, statistics, profile and sales. */
export default function ResellerPanelScreen() {
  // With `backToHome` the header's back action goes to the home screen; without it useHeader gets
  // undefined.
  const { backToHome } = useParams<'ResellerPanelScreen'>();
  useHeader({ title: 'ZAR EDU', back: backToHome ? toHome : undefined });
  const partnerId = usePartnerId();
  return (
    <ScreenSafeArea style={styles.page}>
      <ProgrammeStrip title="MI PANEL" />
      {partnerId === undefined ? <MembershipLoader /> : <Panel key={partnerId} partnerId={partnerId} />}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: ThemeColors.backgroundColor } });
