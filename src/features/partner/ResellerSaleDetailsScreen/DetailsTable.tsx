/*
 * Lays out the sale as a table with one row per product, a closing row of totals and a button that
 * goes back. Each row shows the title, what the supplier earns and what the reseller earns, in the
 * order of the titles in `SaleHead`, so a new column has to be added to the head, the product rows
 * and the total row alike. Tapping a title opens that product.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { ResellerSaleDetailsRecord } from '~/base/records/partner';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { openProduct } from '~/navigation/openPage';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { pesos, SaleColumn, SaleHead, SaleRow } from '../shared/panel/SaleTable';

/**
 * Expects details that are already loaded. With an empty list of products the head, the totals and
 * the button are still drawn.
 */
export function DetailsTable({ details }: { details: ResellerSaleDetailsRecord }) {
  // `totals` comes with the record and is not added up from `products`, so a change to the rows
  // here does not change the last line. The rows are keyed by their index, which lets the same
  // product appear twice without clashing keys.
  const { products, totals } = details;
  const navigation = useNavigation();
  return (
    <ScrollArea contentContainerStyle={styles.content}>
      <SaleHead titles={['Producto', 'Vendedor', 'Para vos']} />
      {products.map((product, index) => (
        <SaleRow key={index}>
          <SaleColumn first onPress={() => openProduct(product.product_id)}>
            <ZofText fontSize={13} style={styles.link}>
              {product.title}
            </ZofText>
          </SaleColumn>
          <SaleColumn ground={ThemeColors.mediumGray}>
            <ZofText fontSize={14}>{pesos(product.revenue_supplier)}</ZofText>
          </SaleColumn>
          <SaleColumn>
            <ZofText fontSize={14}>{pesos(product.revenue_reseller)}</ZofText>
          </SaleColumn>
        </SaleRow>
      ))}
      <SaleRow>
        <SaleColumn first>
          <ZofBoldText fontSize={14} style={styles.total}>
            TOTAL
          </ZofBoldText>
        </SaleColumn>
        <SaleColumn ground={ThemeColors.mediumGray}>
          <ZofText fontSize={14}>{pesos(totals.revenue_supplier)}</ZofText>
        </SaleColumn>
        <SaleColumn>
          <ZofBoldText fontSize={14} style={styles.total}>
            {pesos(totals.revenue_reseller)}
          </ZofBoldText>
        </SaleColumn>
      </SaleRow>
      <PrimaryButton text="Aceptar" onPress={() => navigation.goBack()} style={styles.accept} />
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 8, paddingBottom: 24 },
  link: { textDecorationLine: 'underline' },
  total: { color: ThemeColors.zofResellersReceiver },
  accept: {
    width: 200,
    marginTop: 24,
    alignSelf: 'center',
    backgroundColor: ThemeColors.zofResellersReceiver,
  },
});
