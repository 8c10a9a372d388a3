/*
 * Draws one sale as a row of three columns: the garment, the supplier's share with the order
 * number, and the state of the money. The first column opens the product and the second calls
 * `onDetail`, so the list decides what a detail is. The third can't be pressed.
 */
import { StyleSheet } from 'react-native';
import type { SupplierSaleRecord } from '~/base/records/partner';
import { openProduct } from '~/navigation/openPage';
import { ZofMediumText, ZofText } from '~/ui/text';
import { pesos, SaleColumn, SaleRow } from '../shared/panel/SaleTable';

/** What the supplier can do with the money of a sale. */
const states: Partial<Record<string, { text: string; color: string }>> = {
  PENDING: { text: 'A liberar', color: '#016ae3' },
  COOLDOWN: { text: 'Sólo para comprar', color: '#ff9d00' },
  READY: { text: 'Disponible', color: '#55b97c' },
};
/**
 * Stands in for a status that `states` doesn't list, so that the row can still be drawn.
 */
const unknown = { text: 'N/A', color: '#000' };

interface SupplierSaleRowProps {
  sale: SupplierSaleRecord;
  /**
   * Called without the sale: the caller has to bind it if it needs to know which row was pressed.
   */
  onDetail: () => void;
}

export function SupplierSaleRow({ sale, onDetail }: SupplierSaleRowProps) {
  // The record is partial, so a lookup may give undefined. READY becomes "Disponible" in green,
  // while a status without an entry becomes "N/A" in black.
  const { text, color } = states[sale.financial_status] ?? unknown;
  return (
    <SaleRow>
      <SaleColumn first onPress={() => openProduct(sale.product_id)}>
        <ZofText fontSize={13}>{sale.sku}</ZofText>
        <ZofText fontSize={13} style={styles.link}>
          {sale.product_title}
        </ZofText>
      </SaleColumn>
      <SaleColumn ground="#F7F5F6" onPress={onDetail}>
        <ZofMediumText fontSize={14}>{pesos(sale.supplier_share)}</ZofMediumText>
        <ZofText fontSize={12} style={styles.order}>
          N pedido: <ZofText style={styles.link}>{sale.order_id}</ZofText>
        </ZofText>
      </SaleColumn>
      <SaleColumn>
        <ZofMediumText fontSize={13} style={[styles.centred, { color }]}>
          {text}
        </ZofMediumText>
      </SaleColumn>
    </SaleRow>
  );
}

const styles = StyleSheet.create({
  link: { textDecorationLine: 'underline' },
  order: { marginTop: 4, textAlign: 'center' },
  centred: { textAlign: 'center' },
});
