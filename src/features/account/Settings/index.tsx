/*
 * Draws the settings menu, a fixed list of rows that each open a page by its route name; it keeps
 * no state.
 */
import { navigate } from '~/navigation/navigation';
import { useHeader } from '~/ui/header/useHeader';
import { MenuPage } from '../shared/MenuPage';
import { ProfileMenuRow } from '../shared/ProfileMenuRow';

/** The menu of what the user can change in her account. */
export default function Settings() {
  useHeader({ title: 'Configuración' });
  // No row passes params. So PaymentMethods opens with `fromSellingFlow` false: it shows no way on
  // to publishing, and a change of account there has to be confirmed with a PIN.
  return (
    <MenuPage>
      <ProfileMenuRow icon="user" label="Mi perfil" onPress={() => navigate('editInfo')} />
      <ProfileMenuRow icon="file-text" label="Datos personales" onPress={() => navigate('profileInfo')} />
      <ProfileMenuRow icon="bell" label="Notificaciones" onPress={() => navigate('Alerts')} />
      <ProfileMenuRow icon="truck" label="Medios de envío" onPress={() => navigate('ShippingMethods')} />
      <ProfileMenuRow icon="dollar-sign" label="Medios de cobro" onPress={() => navigate('PaymentMethods')} />
      <ProfileMenuRow icon="invoice" label="Mis Facturas" onPress={() => navigate('Bills')} />
      <ProfileMenuRow icon="globe" label="País" onPress={() => navigate('Countries')} />
    </MenuPage>
  );
}
