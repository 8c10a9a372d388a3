/*
 * Shows the account's movements as a list with the columns concept, amount and balance.
 * useMovements supplies the rows and the state of the paging, and PagedList draws them through
 * renderItem. A row can report that its detail isn't available yet, which opens one dialog that
 * the screen holds for all rows. The supplier role is read from the store here and handed down to
 * the rows.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View, type ListRenderItemInfo } from 'react-native';
import { hasRole } from '~/base/roles';
import { PagedList } from '~/blocks/pages/PagedList';
import { useAppSelector } from '~/state/hooks';
import type { AccountMovement } from '~/state/myAccount/movements';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';
import { useHeader } from '~/ui/header/useHeader';
import { Divider } from '~/ui/layout/Divider';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { AccountRecordRow } from './AccountRecordRow';
import { columns } from './columns';
import { useMovements } from './useMovements';

/**
 * Defined outside the screen, because a component created during a render would be a new type each
 * time, and its dividers would be mounted anew.
 */
const RowDivider = () => <Divider style={styles.between} />;

/** The movements of the user's account, with the balance after each one. */
export default function MyAccountRecords() {
  useHeader({ title: 'Movimientos de cuenta' });
  const { movements, pages } = useMovements();
  const isSupplier = useAppSelector(({ auth }) =>
    hasRole(auth.statsPrivate, 'ROLE_SUPPLIER', 'ROLE_SUPPLIER_PENDING'),
  );
  const [isSoon, setSoon] = useState(false);
  // Stays the same function until isSupplier changes, so opening or closing the dialog doesn't
  // hand the list a new renderItem. setSoon can be left out of the dependencies, because React
  // keeps a state setter the same.
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<AccountMovement>) => (
      <AccountRecordRow item={item} isSupplier={isSupplier} onComingSoon={() => setSoon(true)} />
    ),
    [isSupplier],
  );
  const close = () => setSoon(false);
  return (
    <ScreenSafeArea>
      <View style={styles.head}>
        <ZofMediumText fontSize={21} style={columns.concept}>
          Concepto
        </ZofMediumText>
        <ZofMediumText fontSize={21} style={[columns.amount, styles.grey]}>
          Monto
        </ZofMediumText>
        <ZofMediumText fontSize={21} style={[columns.amount, styles.cream]}>
          Saldo
        </ZofMediumText>
      </View>
      <Divider />
      <PagedList
        pages={pages}
        data={movements}
        renderItem={renderItem}
        ItemSeparatorComponent={RowDivider}
        onEndReachedThreshold={0.5}
      />
      <ConfirmModal
        visible={isSoon}
        title="Coming soon"
        message="Próximamente vas a poder ver el detalle de una venta ZAR EDU"
        confirmText="Ok"
        onConfirm={close}
        onCancel={close}
        hideSecondary
      />
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  head: { height: 60, flexDirection: 'row', alignItems: 'center' },
  grey: { color: ThemeColors.fontColorGray, textAlign: 'center' },
  cream: { color: 'rgb(230, 200, 177)', textAlign: 'center' },
  between: { width: 'auto', marginHorizontal: 20 },
});
