/*
 * Lists the pages for a buyer as rows of a menu, each of which leads to another screen. Purchases
 * and messages also carry a count, taken from the private statistics in the store, so the numbers
 * follow when those change.
 */
import { navigate } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import { useHeader } from '~/ui/header/useHeader';
import { above0, pendingPurchasesCount, unseenBuyerMessages } from '../shared/counters';
import { MenuPage } from '../shared/MenuPage';
import { ProfileMenuRow } from '../shared/ProfileMenuRow';

/** The menu of what the user does as a buyer. */
export default function Comprando() {
  useHeader({ title: 'Comprando' });
  // Both counts come from this one object and pass through `above0` before they reach their row.
  // Offers and alerts have no count.
  const stats = useAppSelector(({ auth }) => auth.statsPrivate);
  return (
    <MenuPage>
      <ProfileMenuRow
        icon="shopping-cart"
        label="Mis compras"
        notificationCount={above0(pendingPurchasesCount(stats))}
        onPress={() => navigate('MyPurchases')}
      />
      <ProfileMenuRow
        icon="message-circle"
        label="Mensajes"
        notificationCount={above0(unseenBuyerMessages(stats))}
        onPress={() => navigate('MessageScreen', { userType: 'buyer' })}
      />
      <ProfileMenuRow icon="martillo" label="Mis Ofertas" onPress={() => navigate('Offers')} />
      <ProfileMenuRow icon="bell" label="Mis Alertas" onPress={() => navigate('AlertClothes')} />
    </MenuPage>
  );
}
