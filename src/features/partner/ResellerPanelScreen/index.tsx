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
import { ProfileTab } from './ProfileTab';
import { ResellerMetrics } from './ResellerMetrics';
import { ResellerSalesTab } from './ResellerSalesTab';
import { SuppliersTab } from './SuppliersTab';
import { tabs, usePanel, type Panel } from './usePanel';

const toHome = () => navigate('Home');

function Content({ panel }: { panel: Panel }) {
  const { supplier } = useParams<'ResellerPanelScreen'>();
  switch (panel.tab) {
    case 'suppliers':
      return <SuppliersTab panel={panel} />;
    case 'metrics':
      return <ResellerMetrics />;
    case 'profile':
      return <ProfileTab />;
    case 'sales':
      return <ResellerSalesTab key={supplier} supplier={supplier} relations={panel.relations} />;
  }
}

/** Where a reseller has her suppliers, her numbers and her sales. */
export default function ResellerPanelScreen() {
  const { backToHome } = useParams<'ResellerPanelScreen'>();
  useHeader({ title: 'ZAR EDU', back: backToHome ? toHome : undefined });
  const panel = usePanel();
  const isMember = usePartnerId() !== undefined;
  return (
    <ScreenSafeArea style={styles.page}>
      <ProgrammeStrip title="MI PANEL" />
      <PanelTabs
        tabs={tabs}
        selected={panel.tab}
        onSelect={panel.setTab}
        pipeStyle={partnerPanelStyles.separatorPipe}
      />
      {isMember ? <Content panel={panel} /> : <MembershipLoader />}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: ThemeColors.backgroundColor } });
