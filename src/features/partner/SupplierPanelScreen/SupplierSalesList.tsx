/*
 * Shows the supplier's sales page by page. `usePages` dispatches the requests, the sales are read
 * from the partner state, and `PagedList` brings the two together. Pressing a sale's share opens
 * one message that is the same for each row.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View, type ListRenderItemInfo } from 'react-native';
import type { SupplierSaleRecord } from '~/base/records/partner';
import { PagedList } from '~/blocks/pages/PagedList';
import { usePages } from '~/blocks/pages/usePages';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getSupplierSales } from '~/state/partner/salesCreators';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';
import { AccountButton } from '../shared/panel/AccountButton';
import { SaleHead } from '../shared/panel/SaleTable';
import { SupplierSaleRow } from './SupplierSaleRow';

/**
 * Has to match the number of sales that the server sends per page, because a shorter page is taken
 * for the last one.
 */
const PAGE = 10;

/** The supplier's garments that resellers have sold, and whether she can use the money yet. */
export function SupplierSalesList({ partnerId }: { partnerId: number }) {
  const dispatch = useAppDispatch();
  const sales = useAppSelector(({ partner }) => partner.supplierSales);
  const [isTold, setTold] = useState(false);
  const pages = usePages({
    ask: (page) => dispatch(getSupplierSales(partnerId, page)),
    // A full page means that there may be more. After 10 sales the next page is asked for, after 7
    // it isn't. If the total is exactly 20, a third, empty page ends the list. A failed request
    // has no payload to count, so it is never taken for a full page.
    hasMore: (last) => getSupplierSales.done.match(last) && last.payload.length === PAGE,
    held: sales.length,
    size: PAGE,
  });
  // Needs no dependencies, because React keeps `setTold` the same. The rows therefore get an
  // unchanged `renderItem` when the message opens or closes.
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<SupplierSaleRecord>) => (
      <SupplierSaleRow sale={item} onDetail={() => setTold(true)} />
    ),
    [],
  );
  return (
    <View style={styles.area}>
      <AccountButton style={styles.account} />
      <PagedList
        pages={pages}
        data={sales}
        keyExtractor={(_, index) => String(index)}
        renderItem={renderItem}
        ListHeaderComponent={<SaleHead titles={['Concepto', 'Para vos', 'Estado']} />}
        onEndReachedThreshold={0.5}
      />
      <ConfirmModal
        visible={isTold}
        title="Coming soon"
        message="Próximamente vas a poder ver el detalle de una venta ZAR EDU"
        confirmText="Ok"
        hideSecondary
        onConfirm={() => setTold(false)}
        onCancel={() => setTold(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, paddingHorizontal: 8 },
  account: { alignSelf: 'flex-end', width: 150, marginVertical: 10 },
});
