/*
 * Shows the user's main menu and lets her sign out. The private statistics in the auth state feed
 * the header, the balance and the marks on "Vendiendo" and "Comprando". "Salir" only opens a
 * dialog; its text is built on each render from the uploads and the unsent texts, so it changes
 * even while the dialog is open. Logging out starts when she confirms.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import { useUnsent } from '~/blocks/sending/unsent';
import { navigate } from '~/navigation/navigation';
import { userDetails } from '~/state/auth/accountCreators';
import { logout } from '~/state/auth/logout';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import type { Upload } from '~/state/sell/state';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { SpokenTitle } from '~/ui/layout/SpokenTitle';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ThemeColors } from '~/ui/theme';
import {
  above0,
  offeredProductsCount,
  pendingPurchasesCount,
  pendingSalesCount,
  unseenBuyerMessages,
  unseenSellerMessages,
} from '../shared/counters';
import { ProfileMenuRow } from '../shared/ProfileMenuRow';
import { Header } from './Header';

/** What the user reads before she signs out while something isn't published or sent. */
function warning(uploads: Upload[], hasUnsent: boolean): string {
  // Uploads go first: if there are also unsent texts, only the upload is mentioned. Each warning
  // ends with a space because the question follows it directly, and the empty string leaves the
  // question alone.
  if (!uploads.length)
    return hasUnsent ? 'Hay cosas que escribiste y no enviaste. Si salís ahora, se pierden. ' : '';
  // The milder text needs every upload to be in doubt. With one `unknown` and one in another
  // state, the second text is used. An empty list, for which `every` would be true, has already
  // returned above.
  return uploads.every(({ state }) => state === 'unknown')
    ? 'Todavía no sabemos si tu producto se publicó. Si salís ahora, no te lo vamos a poder avisar, y si no llegó, se pierde. '
    : 'Tenés un producto que todavía no se publicó. Si salís ahora, se puede perder. ';
}

/** The menu of everything that belongs to the user. */
export default function Perfil() {
  const dispatch = useAppDispatch();
  // This is null after a logout. Without statistics the header is left out, and the publish button
  // drops the negative margin that would pull it upwards.
  const stats = useAppSelector(({ auth }) => auth.statsPrivate);
  const uploads = useAppSelector(({ sell }) => sell.uploads);
  // One work with something typed is enough. An entry may be undefined, hence the `?.`.
  const hasUnsent = useUnsent(({ works }) => Object.values(works).some((work) => work?.typed));
  const [isLeaving, setLeaving] = useState(false);
  // `void` makes the effect return undefined. React would take a returned promise for a clean-up
  // function and complain.
  useEffect(() => void dispatch(userDetails()), [dispatch]);

  // The menu shows only whether there is news, not how much: counts of 0, 2 and 0 mark "Vendiendo"
  // because one of them is above zero. The numbers themselves appear on the rows of the next page.
  const selling = [pendingSalesCount(stats), offeredProductsCount(stats), unseenSellerMessages(stats)];
  const buying = [pendingPurchasesCount(stats), unseenBuyerMessages(stats)];
  // The dialog is closed before the logout is dispatched, so it isn't left open over the page that
  // follows.
  const leave = () => {
    setLeaving(false);
    dispatch(logout());
  };

  return (
    <ScreenSafeArea style={styles.behindClock}>
      <View style={styles.page}>
        <SpokenTitle>Perfil</SpokenTitle>
        {stats && <Header stats={stats} />}
        <PrimaryButton
          text="PUBLICÁ GRATIS"
          onPress={() => navigate('Sell')}
          style={[styles.publish, !!stats && styles.overHeader]}
          textStyle={styles.publishText}
        />
        <ScrollArea>
          <ProfileMenuRow
            mainList
            icon="dollar-sign"
            label="Mi cuenta"
            amount={formatCurrency(stats?.account_total_balance)}
            onPress={() => navigate('MyAccount')}
          />
          <ProfileMenuRow
            mainList
            icon="tag"
            label="Vendiendo"
            notificationOne={selling.some(above0)}
            onPress={() => navigate('Vendiendo')}
          />
          <ProfileMenuRow
            mainList
            icon="shopping-cart"
            label="Comprando"
            notificationTwo={buying.some(above0)}
            onPress={() => navigate('Comprando')}
          />
          <ProfileMenuRow
            mainList
            icon="cycle"
            label="ZAR EDU"
            badge
            badgeText="NUEVO"
            onPress={() => navigate('ZarEduExternalRouterScreen')}
          />
          <ProfileMenuRow mainList icon="heart" label="Favoritos" onPress={() => navigate('Favourites')} />
          <ProfileMenuRow mainList icon="thumbs-up" label="Social" onPress={() => navigate('Social')} />
          <ProfileMenuRow
            mainList
            icon="settings"
            label="Configuración"
            onPress={() => navigate('Settings')}
          />
          <ProfileMenuRow
            mainList
            icon="help-circle"
            label="Ayuda"
            onPress={() => navigate('HelpMainMenu')}
          />
          <ProfileMenuRow mainList icon="log-out" label="Salir" onPress={() => setLeaving(true)} />
        </ScrollArea>
      </View>
      <ConfirmModal
        visible={isLeaving}
        title="Salir"
        message={`${warning(uploads, hasUnsent)}Estás segura que querés salir?`}
        confirmText="SALIR"
        cancelText="Cancelar"
        onConfirm={leave}
        onCancel={() => setLeaving(false)}
      />
    </ScreenSafeArea>
  );
}

/**
 * The -38 of `overHeader` equals the bottom padding of the band in Header, so the button covers
 * just that padding. Change both together. It replaces only the top part of `marginVertical`; the
 * 12 below the button stay.
 */
const styles = StyleSheet.create({
  // The texts of the status bar are white.
  behindClock: { backgroundColor: ThemeColors.black },
  page: { flex: 1, backgroundColor: ThemeColors.backgroundColor },
  publish: { width: '90%', alignSelf: 'center', marginVertical: 12 },
  overHeader: { marginTop: -38 },
  publishText: { fontFamily: 'Montserrat-Bold', fontSize: 16, color: ThemeColors.white },
});
