import { hasRole } from '~/base/roles';
import { navigate } from '~/navigation/navigation';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { setStateActiveTab } from '~/state/profile/ownProductCreators';
import { useHeader } from '~/ui/header/useHeader';
import { above0, offeredProductsCount, pendingSalesCount, unseenSellerMessages } from '../shared/counters';
import { MenuPage } from '../shared/MenuPage';
import { ProfileMenuRow } from '../shared/ProfileMenuRow';

/** The menu of what the user does as a seller. */
export default function Vendiendo() {
  useHeader({ title: 'Vendiendo' });
  const dispatch = useAppDispatch();
  const stats = useAppSelector(({ auth }) => auth.statsPrivate);
  const openProducts = () => {
    navigate('MyProducts');
    // The store keeps the tab that was open last, but from this menu the page opens with the products on sale.
    dispatch(setStateActiveTab('sellingProducts'));
  };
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
        onPress={openProducts}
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
