/*
 * Builds the seller's menu as a column of rows, each of which navigates to a screen when pressed.
 * The private stats in the auth state feed both the counters and the role checks, so the menu
 * renders again when those stats change. Three rows carry a counter, and the last two appear only
 * if `hasRole` accepts the user's stats.
 */
import { hasRole } from '~/base/roles';
import { navigate } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import { useHeader } from '~/ui/header/useHeader';
import { above0, offeredProductsCount, pendingSalesCount, unseenSellerMessages } from '../shared/counters';
import { MenuPage } from '../shared/MenuPage';
import { ProfileMenuRow } from '../shared/ProfileMenuRow';

/** The menu of what the user does as a seller. */
export default function Vendiendo() {
  useHeader({ title: 'Vendiendo' });
  // One selection serves the counters and `hasRole` alike. It is passed on without a check, so
  // those helpers receive whatever the state holds, even before the stats are loaded.
  const stats = useAppSelector(({ auth }) => auth.statsPrivate);
  return (
    <MenuPage>
      <ProfileMenuRow
        icon="package"
        label="Mis ventas"
        notificationCount={above0(pendingSalesCount(stats))}
        onPress={() => navigate('Sales')}
      />
      <ProfileMenuRow
        icon="tag"
        label="Mis productos"
        notificationCount={above0(offeredProductsCount(stats))}
        onPress={() => navigate('MyProducts', { tab: 'sellingProducts' })}
      />
      <ProfileMenuRow icon="zap" label="Promociones" onPress={() => navigate('Promotions')} />
      <ProfileMenuRow
        icon="message-circle"
        label="Mensajes"
        notificationCount={above0(unseenSellerMessages(stats))}
        onPress={() => navigate('MessageScreen', { userType: 'seller' })}
      />
      <ProfileMenuRow icon="truck" label="Medios de envío" onPress={() => navigate('ShippingMethods')} />
      <ProfileMenuRow icon="dollar-sign" label="Medios de cobro" onPress={() => navigate('PaymentMethods')} />
      {hasRole(stats, 'ROLE_RESELLER', 'ROLE_RESELLER_PENDING_MATCH') && (
        <ProfileMenuRow
          icon="dollar-sign"
          label="Revendé"
          onPress={() =>
            navigate('ResellerPanelScreen', { initActive: true, initPending: false, initFinished: false })
          }
        />
      )}
      {hasRole(stats, 'ROLE_SUPPLIER') && (
        <ProfileMenuRow icon="dollar-sign" label="Vendé" onPress={() => navigate('SupplierPanelScreen')} />
      )}
    </MenuPage>
  );
}
