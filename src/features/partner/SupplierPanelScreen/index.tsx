/*
 * Puts the supplier's panel together: header, strip, tabs and the content of the chosen tab. The
 * panel itself is mounted only when the partner id is known; until then `MembershipLoader` takes
 * its place. `useSupplierPanel` holds the tab, the list and the agreements above the tabs, so they
 * outlive a change of tab.
 */
import { StyleSheet } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ThemeColors } from '~/ui/theme';
import { MembershipLoader } from '../shared/panel/MembershipLoader';
import { PanelTabs } from '../shared/panel/PanelTabs';
import { ProgrammeStrip } from '../shared/ProgrammeStrip';
import { usePartnerId } from '../shared/usePartnerId';
import { SupplierProfileTab } from './SupplierProfileTab';
import { ResellersTab } from './ResellersTab';
import { SupplierSalesList } from './SupplierSalesList';
import { tabs, useSupplierPanel } from './useSupplierPanel';

const toHome = () => navigate('Home');

function Panel({ partnerId }: { partnerId: number }) {
  const panel = useSupplierPanel(partnerId);
  // Functions rather than elements, keyed like `tabs`: only the selected one is called, so the
  // other tabs aren't mounted and lose their own local state, such as an open message.
  const content = {
    resellers: () => <ResellersTab panel={panel} />,
    profile: () => <SupplierProfileTab panel={panel} />,
    sales: () => <SupplierSalesList partnerId={partnerId} />,
  };
  return (
    <>
      <PanelTabs tabs={tabs} selected={panel.tab} onSelect={panel.setTab} />
      {content[panel.tab]()}
    </>
  );
}

/** The panel of a supplier, with tabs for her resellers, profile and sales. */
export default function SupplierPanelScreen() {
  const { backToHome } = useParams<'SupplierPanelScreen'>();
  useHeader({ title: 'ZAR EDU', back: backToHome ? toHome : undefined });
  const partnerId = usePartnerId();
  // The key mounts a new panel when the partner id changes, so that the tab and list chosen for
  // one membership don't carry over to another.
  return (
    <ScreenSafeArea style={styles.page}>
      <ProgrammeStrip title="MI PANEL" />
      {partnerId === undefined ? <MembershipLoader /> : <Panel key={partnerId} partnerId={partnerId} />}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: ThemeColors.backgroundColor } });
